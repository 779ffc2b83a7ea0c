/// <summary>Buttons of the equipped skills.</summary>
public sealed class SkillsSlotsUI : SceneSingleton<SkillsSlotsUI>
{
    public required IReadOnlyList<EquippedSkillButton> Slots { get; init; }
}
