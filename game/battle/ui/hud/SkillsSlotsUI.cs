/// <summary>The bar of the skills. It is empty until there are skills.</summary>
public sealed class SkillsSlotsUI : Component
{
    static SkillsSlotsUI() => Statics.ResetWith(() => Instance = null);

    public static SkillsSlotsUI? Instance { get; private set; }

    protected override void OnCreated() => Instance = this;
}
