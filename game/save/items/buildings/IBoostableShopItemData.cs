/// <summary>An item that does more for a while, for crystals.</summary>
public interface IBoostableShopItemData
{
    bool IsBoostActive { get; }

    /// <summary>In seconds. Negative once the boost is over.</summary>
    int RemainingBoostLifetime { get; }

    int ActivationPrice { get; }

    string BoostDescription { get; }

    /// <summary>In crystals.</summary>
    int ActivationCost { get; }

    TimeSpan ActivationDuration { get; }

    /// <param name="useCurrency">False when the player has earned the boost in another way.</param>
    bool TryActivateBoost(bool useCurrency);
}
