/// <summary>Input of a battle apart from buttons: the battlefield and the joystick.</summary>
public static class BattleControls
{
    public static void BuildInput(SceneObject o) => o.Add(new AbilityManager { DefaultSpot = AimMarks.Spot, AimSfx = SignalSounds.AimStarted, CancelSfx = SignalSounds.AimCancelled });

    /// <remarks>The joystick appears wherever the field is pressed. Turrets and buttons receive the pointer first.</remarks>
    public static void Build(SceneObject o)
    {
        o.Add(new Canvas { IsBehindScene = true });
        SceneObject surface = o.Group("Surface");
        surface.Add(new Image { CatchesPointer = true });
        surface.Add(new TouchHandlerRouter());
        o.Group("Crosshair").At(Side.BottomLeft, 0, 0, 0, 0).Add(new Crosshair { Field = surface });
        o.Group("Joystick").Add(new Joystick { Center = new Vector2(-560, -320) });       // low on the left, where it hides few enemies
    }
}
