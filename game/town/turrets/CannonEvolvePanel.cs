/// <summary>Panel of one evolution of a turret.</summary>
public sealed class CannonEvolvePanel : Component
{
    public static void Build(SceneObject o)
    {
        o.TitleBar("", () => { });
        o.Add(new CannonEvolvePanel());
    }

    public void Init(int weaponID, int promotionID) { }
}
