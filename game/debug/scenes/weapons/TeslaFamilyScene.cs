public sealed class TeslaFamilyScene : FamilyScene
{
    protected override int Family => 7;
    protected override float Distance => 30;
    protected override float SkillTime => 0.65f;

    public override IEnumerable<View> Views =>
    [
        new View("shot", 1.72f, HoldBackTheBall),
        .. base.Views.Skip(1),
        new View("charge", 1.3f),
        Skill("ball", 0.35f),
    ];

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.Seconds(1.35f);
        Check(Struck(0) + Struck(1) == 0, "The coils charge for 1.4 s.");
        Check(Struck(2) > 4, "The storm coil's ball shocks an area.");
        yield return Wait.Until(() => Struck(0) > 0);
        Check(Struck(0) == 1 && Crowds[0][0].Lost() > 0, "The first strike is at the nearest.");
        yield return Wait.Seconds(0.12f);
        Check(Struck(0) == 2, "The second follows 0.1 s later.");

        yield return Wait.Seconds(0.8f);
        Check((Struck(0), Struck(1)) == (7, 10), "The coil strikes seven, the chain coil ten.");
        for (int form = 0; form < 2; form++)
            Check(Crowds[form].All(enemy => MathF.Abs(enemy.Lost() - (enemy.IsHeld() ? Guns[form].damage : 0)) < 0.1f), "Each is struck once, and twitches.");
        yield return Wait.Seconds(0.8f);
        Check(!Crowds[0].Any(enemy => enemy.IsHeld()), "They twitch for 1 s.");

        Guns[0].AutoFire(false);
        TurretRange.Cast(Guns[0], AimOf(0));
        yield return Wait.Seconds(3);
        Check(Crowds[0].All(enemy => enemy.IsHeld() && enemy.Lost() > 0), "The great ball holds the whole crowd for 3 s.");
    }

    /// <summary>Delays the ball of the third turret, so that it is in the air when the lightning of the others strikes.</summary>
    private void HoldBackTheBall()
    {
        Guns[2].AutoFire(false);
        Guns[2].Invoke(1.25f, () => Guns[2].AutoFire(true));
    }

    private int Struck(int form) => Crowds[form].Count(enemy => enemy.Lost() > 0);
}
