/// <summary>The bar of the skills. It is empty until there are skills.</summary>
public sealed class SkillsSlotsUI : SceneSingleton<SkillsSlotsUI>;
