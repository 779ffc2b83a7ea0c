/// <summary>What the player touches in a battle, apart from the buttons: the battlefield itself, and the joystick.</summary>
public static class BattleControls
{
    public static void Build(SceneObject o)
    {
        o.AddChild("Battlefield", surface =>
        {
            surface.Add(new Canvas { IsBehindScene = true });
            surface.Part("Surface").Fill().Add(new Image { CatchesPointer = true }).Object.Add(new TouchHandlerRouter());
        });
        o.AddChild("Controls", controls =>
        {
            controls.Add(new Canvas());
            controls.Part("Joystick").At(Side.BottomLeft, 0, 220, 620, 620).Add(new Joystick());
        });
    }
}
