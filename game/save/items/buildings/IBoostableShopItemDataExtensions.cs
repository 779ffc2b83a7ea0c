public static class IBoostableShopItemDataExtensions
{
    static IBoostableShopItemDataExtensions() => Statics.ResetWith(() => ExtraDurationInSeconds.Clear());

    /// <summary>Additional seconds for every boost that starts from now on.</summary>
    public static ExtraValuesCollection ExtraDurationInSeconds { get; } = new();

    /// <summary>Activates the boost. Returns false if it is already active, and does not extend it.</summary>
    public static bool TryActivateBoost(this IBoostableShopItemData data, IObservableProperty<DateTime> boosterExpirationTime, bool useCurrency)
    {
        if (data.IsBoostActive)
            return false;
        CurrenciesContainer wallet = ProgressManager.Instance.StorageContainer.Wallet;
        if (useCurrency && !wallet.TrySpendCurrencyWithSignal(new CurrencyAmount(CurrencyType.Crystal, data.ActivationCost)))
            return false;
        boosterExpirationTime.Value = EndOfBoost(data.ActivationDuration);
        return true;
    }

    /// <summary>Returns the length of a boost that starts now, with the additional seconds.</summary>
    internal static TimeSpan LengthOfBoost(TimeSpan duration) => duration + TimeSpan.FromSeconds(ExtraDurationInSeconds.Adder);

    /// <summary>Returns the end of a boost that starts now.</summary>
    internal static DateTime EndOfBoost(TimeSpan duration) => Game.Current.Clock.LocalDate + LengthOfBoost(duration);
}
