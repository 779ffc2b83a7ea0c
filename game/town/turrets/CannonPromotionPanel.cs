/// <summary>Lets the player choose one of a turret's two evolutions.</summary>
public sealed class CannonPromotionPanel : Component
{
    public static void Build(SceneObject o)
    {
        o.TitleBar("", () => { });
        o.Add(new CannonPromotionPanel());
    }

    public void Init(int id) { }
}
