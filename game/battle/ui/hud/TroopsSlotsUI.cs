/// <summary>The bar of the troops. It is empty until there are troops.</summary>
public sealed class TroopsSlotsUI : SceneSingleton<TroopsSlotsUI>;
