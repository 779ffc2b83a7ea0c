/// <summary>Reward at the end of the wave track. It collects the gold of every fifth wave after the last item or gift that a wave unlocks.</summary>
public static class LastWaveProgressReward
{
    /// <summary>Crystals that are added to the gold of every fifth wave.</summary>
    public const int CrystalsBonus = 10;

    public const int WavesPerBonus = 5;

    /// <summary>Adds the gold of a battle if it was a fifth wave. Call it after each battle, before a won wave is counted.</summary>
    public static void LevelCompleted(int victoryLevelGold)
    {
        ProgressManager progress = ProgressManager.Instance;
        GameProgress saved = progress.StorageContainer.GameProgress;
        int won = saved.CurrentWave.Value - 1;
        if ((won - LastWaveToUnlock(progress.PrefabsProvider)) % WavesPerBonus != WavesPerBonus - 1)
            return;
        LastWaveProgressItem item = saved.WaveProgress.LastItem;
        item.ItsNewItem.Value = true;
        item.StoredResources[CurrencyType.Gold].Amount.Value += victoryLevelGold;
        item.StoredResources[CurrencyType.Crystal].Amount.Value += CrystalsBonus;
    }

    private static int LastWaveToUnlock(PrefabsProvider catalogue) => SaveKeys.ItemsWithWaveProgress(catalogue).Select(item => item.ShopData.MinWaveToUnlock.Value)
        .Concat(catalogue.WavesProgressReward.Select(reward => reward.MinWaveToUnlock)).Append(0).Max();
}
