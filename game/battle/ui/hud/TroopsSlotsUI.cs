/// <summary>Buttons of the equipped troops.</summary>
public sealed class TroopsSlotsUI : SceneSingleton<TroopsSlotsUI>
{
    public required IReadOnlyList<EquippedTroopButton> Slots { get; init; }
}
