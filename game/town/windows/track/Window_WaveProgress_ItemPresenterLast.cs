using static Window_WaveProgress;

/// <summary>Shows and pays the reward at the end of the track, which collects the gold of every fifth wave.</summary>
public sealed class Window_WaveProgress_ItemPresenterLast : Window_WaveProgress_ItemPresenterBase
{
    private const float FadeDuration = 0.2f;

    public required Button _button { get; init; }

    /// <summary>Filled part of the bar.</summary>
    public required Image _slider { get; init; }

    public required SceneObject Bar { get; init; }

    /// <summary>Shown while there is a reward to claim.</summary>
    public required SceneObject _selectionIndicator { get; init; }

    /// <summary>Shown after the player has reached this entry.</summary>
    public required SceneObject _unlockedIndicator { get; init; }

    /// <summary>Number of the next wave that adds to the reward.</summary>
    public required Label NextWaveLabel { get; init; }

    /// <summary>Marker of the player's current wave on the bar.</summary>
    public required Area CurrentWaveHolder { get; init; }

    public required Label CurrentWaveLabel { get; init; }

    /// <summary>Labels of the reward, indexed by <see cref="CurrencyType"/>.</summary>
    public required Label[] _rewardLabels { get; init; }

    private bool _isCollecting;

    private static CurrenciesContainer Stored => ProgressManager.Instance.StorageContainer.GameProgress.WaveProgress.LastItem.StoredResources;

    protected override void OnCreated() => _button.Clicked += () => Collect().Forget(this);

    protected override void PresentInternal(WaveItemData data)
    {
        decimal gold = Stored[CurrencyType.Gold].Amount.Value, crystals = Stored[CurrencyType.Crystal].Amount.Value;
        _rewardLabels[0].Text = gold > 0 ? $"<sprite=0>{FormattingNumbers.FormatCompactExtended(gold).DisplayValue}" : "<sprite=0>???";
        _rewardLabels[1].Text = $"<sprite=0>{(crystals > 0 ? crystals : CrystalsBonus):0}";
        _selectionIndicator.SetActive(gold > 0 || crystals > 0);
        Bar.SetActive(data.IsActive);
        _unlockedIndicator.SetActive(data.IsActive);
        _slider.Fill = MathF.Max(0, data.Progress);
        NextWaveLabel.Set(data.WaveToUnlock);
        ShowCurrentWave(CurrentWaveHolder, CurrentWaveLabel, data, data.IsActive && data.Progress > 0);
    }

    /// <summary>Pays the whole collected reward, even if the window closes meanwhile.</summary>
    private async Task Collect()
    {
        if (_isCollecting || !Stored.Items.Any(currency => currency.Amount.Value > 0))
            return;
        _isCollecting = true;
        Data.InventoryData!.ItsNewItem.Value = false;
        await PlayerResources.RevealAsync(nameof(Window_WaveProgress), FadeDuration);

        var flights = new List<Task>();
        CurrenciesContainer wallet = ProgressManager.Instance.StorageContainer.Wallet;
        foreach (Currency currency in Stored.Items)
        {
            decimal amount = currency.Amount.Value;
            currency.Amount.Value = 0;
            wallet[currency.CurrencyType].Amount.Value += amount;
            if (this.Exists())
                flights.Add(PlayerResources.DoFlyAnimaition(amount, currency.CurrencyType, _rewardLabels[(int)currency.CurrencyType].Transform.Position));
        }
        AnalyticsEvents.Other.bonus_reward_collect();
        if (this.Exists())
            Present(Data);
        await Task.WhenAll(flights);
        await PlayerResources.RestoreRevealAsync(nameof(Window_WaveProgress), FadeDuration);
        _isCollecting = false;
    }
}
