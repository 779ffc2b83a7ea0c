/// <summary>Item with a temporary boost that costs crystals.</summary>
public interface IBoostableShopItemData
{
    bool IsBoostActive { get; }

    /// <summary>Remaining seconds. Negative after the end of the boost.</summary>
    int RemainingBoostLifetime { get; }

    int ActivationPrice { get; }

    string BoostDescription { get; }

    /// <summary>Price in crystals.</summary>
    int ActivationCost { get; }

    TimeSpan ActivationDuration { get; }

    /// <param name="useCurrency">False: activates the boost without payment.</param>
    bool TryActivateBoost(bool useCurrency);
}
