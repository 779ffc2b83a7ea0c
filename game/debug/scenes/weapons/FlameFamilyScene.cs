public sealed class FlameFamilyScene : FamilyScene
{
    protected override int Family => 4;
    protected override float Distance => 30;

    /// <summary>The skill needs no target position.</summary>
    public override IEnumerable<View> Views => [new View("shot", 1.2f), Skill("skill", 1.2f)];

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.Seconds(1);
        var gun = (FlameThrower1)Guns[0];
        Enemy near = Crowds[0][0];
        float before = near.Lost();
        yield return Wait.Seconds(2);
        Check(Hits() == 10 && Crowds[0][^1].Lost() == 0, "The flame hits five times a second, as far as it reaches.");

        TurretRange.Cast(gun, default);
        Check(gun.skillActive && Game.Current.Clock.Scale == 1, "Its skill burns at the tap.");
        (float min, float max) = (0, 0);
        while (gun.skillActive)
        {
            (min, max) = (MathF.Min(min, gun.turret.Transform.Forward.Z), MathF.Max(max, gun.turret.Transform.Forward.Z));
            yield return Wait.NextFrame;
        }
        Check(min < -0.69f && max > 0.69f && Crowds[0][^1].Lost() > 0, "It sweeps 45° to both sides, and reaches farther.");

        yield return Wait.Seconds(1.5f);
        before = near.Lost();
        yield return Wait.Seconds(2);
        Check(Hits() == 10 && gun.flames[0].IsPlaying, "Afterwards it burns as before.");

        EnemyManager.Instance!.KillAllEnemies();
        yield return Wait.Seconds(0.3f);
        Check(!gun.flames[0].IsPlaying, "It goes out when nobody is left.");

        float Hits() => MathF.Round((near.Lost() - before) / gun.damage);
    }
}
