using static Window_WaveProgress;

/// <summary>Shows the amount of a gift in its cell, and lets the player claim it.</summary>
public sealed class Window_WaveProgress_RewardPresenter : Component
{
    private static readonly Color s_taken = Color.Rgb(0x8C97A8);

    public required Window_WaveProgress_ItemPresenter _presenter { get; init; }

    /// <summary>Shown while the gift can be claimed.</summary>
    public required SceneObject _selection { get; init; }

    /// <summary>Shown after the gift has been claimed.</summary>
    public required SceneObject _collectedIndicator { get; init; }

    /// <summary>Images that become grey after the gift has been claimed.</summary>
    public required Image[] _grayscaleGraphics { get; init; }

    public required Label _rewardLabel { get; init; }

    /// <summary>Icons of the currencies, indexed by <see cref="CurrencyType"/>.</summary>
    public required Picture[] _currencyIconsAssets { get; init; }

    private WaveItemData _data;

    /// <summary>True while a gift is shown that is not paid yet.</summary>
    private bool _isClaiming;

    /// <summary>Claims a gift if possible.</summary>
    /// <returns>True if there was nothing to claim.</returns>
    public bool ValidateClick()
    {
        if (_data is not { IsUnlocked: true, InventoryData.Claimed.Value: false })
            return true;
        OpenRewardWindowAsync().Forget(this);
        return false;
    }

    /// <remarks>The gift counts as claimed in the frame of its payment, so that a save contains both or neither.</remarks>
    public async Task OpenRewardWindowAsync()
    {
        if (_isClaiming)
            return;
        _isClaiming = true;
        WaveItemData data = _data;
        CurrencyAmount reward = ((WaveProgressReward)data.CustomData!).Currency;
        await RewardPanel.Give((ItemReward.RewardType)reward.Currency, reward.Amount, canDouble: true, onPaid: () =>
        {
            _isClaiming = false;
            data.InventoryData!.Claimed.Value = true;
            if (this.Exists())
                Present(_data);
        });
    }

    public void Present(WaveItemData data)
    {
        _data = data;
        CurrencyAmount reward = ((WaveProgressReward)data.CustomData!).Currency;
        bool isTaken = data.IsUnlocked && data.InventoryData!.Claimed.Value;
        Picture picture = _currencyIconsAssets[(int)reward.Currency];
        _presenter._icon.Picture = picture;
        _rewardLabel.SetCurrency(reward.Currency);
        _rewardLabel.Text = $"<sprite=0>{((ItemReward.RewardType)reward.Currency).FormatAmount(reward.Amount)}";
        _rewardLabel.Color = isTaken ? s_taken : Color.White;
        foreach (Image graphic in _grayscaleGraphics)
            graphic.Style = graphic.Style with { Grey = isTaken ? 1 : 0 };
        bool canBeTaken = data.IsUnlocked && !isTaken;
        _selection.SetActive(canBeTaken);
        _presenter._type.Text = canBeTaken ? "Click to take" : data.TypeDisplayString ?? "";
        _collectedIndicator.SetActive(isTaken);
    }

    protected override void OnCreated()
    {
        _presenter.Presented += Present;
        _presenter.ClickValidation += ValidateClick;
    }
}
