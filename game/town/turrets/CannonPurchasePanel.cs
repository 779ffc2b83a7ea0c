/// <summary>Panel of a turret that is not owned.</summary>
public sealed class CannonPurchasePanel : Component
{
    public static void Build(SceneObject o)
    {
        o.TitleBar("", () => { });
        o.Add(new CannonPurchasePanel());
    }

    public void Init(int id) { }
}
