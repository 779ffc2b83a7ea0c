/// <summary>Offers to turn an evolved turret back into its first form.</summary>
public sealed class CannonResetPanel : Component
{
    public static void Build(SceneObject o)
    {
        o.TitleBar("", () => { });
        o.Add(new CannonResetPanel());
    }

    public void Init(int id) { }
}
