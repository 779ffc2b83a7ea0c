/// <summary>What the player touches in a battle, apart from the buttons: the battlefield itself, and the joystick.</summary>
public static class BattleControls
{
    public static void BuildInput(SceneObject o) => o.Add(new AbilityManager { DefaultSpot = AimMarks.Spot });

    /// <remarks>The joystick comes to wherever the field is pressed. Turrets and buttons get the pointer before it.</remarks>
    public static void Build(SceneObject o)
    {
        o.Add(new Canvas { IsBehindScene = true });
        SceneObject surface = o.Group("Surface");
        surface.Add(new Image { CatchesPointer = true });
        surface.Add(new TouchHandlerRouter());
        o.Group("Crosshair").At(Side.BottomLeft, 0, 0, 0, 0).Add(new Crosshair { Field = surface });
        o.Group("Joystick").Add(new Joystick());
    }
}
