/// <summary>What the player touches in a battle, apart from the buttons: the battlefield itself, and the joystick.</summary>
public static class BattleControls
{
    /// <remarks>The joystick comes to wherever the field is pressed. Turrets and buttons get the pointer before it.</remarks>
    public static void Build(SceneObject o)
    {
        o.Add(new Canvas { IsBehindScene = true });
        o.Part("Surface").Add(new Image { CatchesPointer = true }).Object.Add(new TouchHandlerRouter());
        o.Part("Joystick").Add(new Joystick());
    }
}
