/// <summary>A full head-up display over the staged battlefield.</summary>
public sealed class HudScene : FieldScene
{
    protected override void Build(Scene scene)
    {
        base.Build(scene);
        scene.Add("Hud", SampleHud.Build);
    }
}
