/// <summary>Panel of an owned turret.</summary>
public sealed class CannonEquipPanel : Component
{
    public static void Build(SceneObject o)
    {
        o.TitleBar("", () => { });
        o.Add(new CannonEquipPanel());
    }

    public void Init(int id, int equippedID, bool preview) { }
}
