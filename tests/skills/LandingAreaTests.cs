namespace Tests.Skills;

public class LandingAreaTests
{
    /// <summary>The base stands at the right edge of the screen.</summary>
    [Theory]
    [InlineData(1024, 768)]
    [InlineData(1280, 800)]
    [InlineData(1280, 720)]
    [InlineData(1680, 720)]
    public void Skills_can_land_everywhere_on_the_field_except_on_the_turrets(int width, int height)
    {
        using var battle = new Battle.RunningBattle(() => Game.Current.Window.Resize(width, height));
        Bounds allowed = RectPointer.RectToBounds(LandedSkills.Bunker.Sample.Get<Skill_Bunker>()!.BeginCast().Rect);
        float leftmostTurret = TurretSlot.Instances.Min(slot => slot.Transform.Position.X);
        Vector3 corner = ScreenManager.Instance!.BotLeft();
        Assert.InRange(leftmostTurret - allowed.Max.X, 6.5f, 8);            // half a turret and half a bunker
        Assert.InRange(allowed.Min.X - corner.X, 5, 6);
        Assert.InRange(allowed.Min.Z - corner.Z, 5, 6);
    }
}
