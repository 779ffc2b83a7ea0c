using System.Globalization;
using Orvane.IngameDebug;

namespace Orvane.Duskmere.IngameDebug;

/// <summary>Sets a wave and shows it in the menu.</summary>
internal abstract class WaveCommand(string name) : InputDebugCommand(name)
{
    public override string Hint => "Enter\nwave number";

    /// <summary>Decimals are ignored. Text that is not a number has no effect.</summary>
    protected sealed override void Execute(string? value)
    {
        if (double.TryParse(value, NumberStyles.Number, CultureInfo.CurrentCulture, out double wave))
            Save((int)wave);
        if (MainMenu.Instance.Exists())
            MainMenu.Instance.InitWaveInfo();
    }

    protected abstract void Save(int wave);
}

internal sealed class SetCurrentWaveCommand() : WaveCommand("Current wave")
{
    protected override void Save(int wave) => ProgressManager.Instance.SetCurrentWave(wave);
}

internal sealed class SetDebugWaveCommand() : WaveCommand("Debug wave")
{
    protected override void Save(int wave) => ProgressManager.Instance.SetDebugWave(wave);
}

internal sealed class WinCommand() : DebugCombandBase("Win")
{
    public override void Execute()
    {
        if (EnemySpawner.Instance.Exists())
            EnemySpawner.Instance.Win();
        else if (TutorialFirstScene.Instance.Exists())
            TutorialFirstScene.Instance.Win();
        else if (TutorialLevel.Instance.Exists())
            TutorialLevel.Instance.Win();
        if (EnemyManager.Instance.Exists())
            EnemyManager.Instance.KillAllEnemies();
    }
}

internal sealed class ManaCostsCommand(Settings settings) : ToggleObservableProperty("MP costs", settings.manaCosts);

internal sealed class EnergyCostsCommand(Settings settings) : ToggleObservableProperty("EP costs", settings.energyCost);

internal sealed class EnableUnlockConditionsCommand(Settings settings) : ToggleObservableProperty("Unlock conditions", settings.unlockItems);

internal sealed class EnableGodModeCommand(Settings settings) : ToggleObservableProperty("Godmode", settings.godMode)
{
    protected override void OnValueChanged(bool isOn)
    {
        base.OnValueChanged(isOn);
        if (MainBuilding.Instance.Exists())
            MainBuilding.Instance.GodMode(isOn);
    }
}

internal sealed class ResetDailyRewardCommand() : DebugCombandBase("Reset DR")
{
    public override void Execute()
    {
        ProgressManager.Instance.ResetDailyReward();
        WindowManager.Utility.GetWindowIfOpened(WindowHandlers.DailyRewards)?.InitDailyRewards();
    }
}

internal sealed class FillMinesCommand() : DebugCombandBase("Fill Mines")
{
    public override void Execute()
    {
        foreach (ShopBuildingMineBase mine in ProgressManager.Buildings.OfType<ShopBuildingMineBase>())
            mine.FillMine();
    }
}

internal sealed class FillWavesBonusCommand(GameProgress progress) : DebugCombandBase("Fill Waves Bonus")
{
    private const int Bonus = 100;

    public override void Execute()
    {
        LastWaveProgressItem item = progress.WaveProgress.LastItem;
        foreach (Currency currency in item.StoredResources.Items)
            currency.Amount.Value += Bonus;
        item.ItsNewItem.Value = true;
    }
}

internal sealed class FillConquerBases(GameProgress progress) : DebugCombandBase("Fill Conquer Bases")
{
    /// <summary>The gold of an outpost grows with the time since its last collection.</summary>
    public override void Execute()
    {
        foreach (Zone zone in progress.Planets.Items.SelectMany(planet => planet.Items))
            zone.LastSeen.Value = DateTime.MinValue;
    }
}

/// <summary>Selects the ground by its number, starting at 1.</summary>
internal sealed class Background : InputDebugCommand
{
    private readonly Settings _settings;
    private int? _max;

    public Background(Settings settings) : base("Background [loading...]")
    {
        _settings = settings;
        CountMaps().Forget();
    }

    public override string Hint => "map number";

    protected override void Execute(string? value)
    {
        if (_max is not { } max || !int.TryParse(value, CultureInfo.CurrentCulture, out int number))
            return;
        _settings.chosenMap.Value = InitManager.IndexOfMap(number, max);
        SettingsManager.SpawnChosenMap();
    }

    private async Task CountMaps()
    {
        while (!SettingsManager.Instance.Exists())
            await Task.Yield();
        _max = SettingsManager.Instance.GetMapsCount();
        Name = $"Background [1..{_max}]";
    }
}
