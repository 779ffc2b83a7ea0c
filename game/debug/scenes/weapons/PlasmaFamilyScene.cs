public sealed class PlasmaFamilyScene : FamilyScene
{
    public override IEnumerable<View> Views => [.. base.Views, Skill("lasting", 3)];

    protected override int Family => 11;
    protected override float Distance => 40;
    protected override float ShotTime => 0.23f;
    protected override float SkillTime => 0.12f;

    public override IEnumerator<Wait> Steps()
    {
        foreach (int form in (int[])[2, 1, 0])          // In the order in which their shots arrive.
        {
            yield return Wait.Until(() => Crowds[form][0].Lost() > 0);
            CheckHits(form, Guns[form].damage, "1 0 0 0", "A shot hurts its target once");
        }

        CeaseFire();
        yield return Wait.Seconds(0.5f);            // until the last shots have arrived
        CeaseFire();
        Enemy gone = TurretRange.AddDummy(Guns[2].Position - new Vector3(15, 0, 0));
        Guns[2].PreviewShot(gone);
        gone.Object.Destroy();
        yield return Wait.Seconds(0.3f);
        Check(!IsAnyBeam(), "No beam goes to somebody who has left meanwhile.");

        var first = (Plasma1)Guns[0];
        first.mySlot!.Press();
        Check(first.chargeVFX.All(effect => effect.IsPlaying), "It glows from the tap on.");
        first.mySlot.Press();
        yield return Wait.Seconds(0.1f);
        Check(!first.chargeVFX.Any(effect => effect.IsPlaying), "A cancelled aim ends the glow.");

        float turnSpeed = Guns[2].rotateSpeed;
        for (int form = 0; form < 3; form++)
            TurretRange.Cast(Guns[form], AimOf(form));
        Check(Game.Current.Clock.Scale == 1, "The projector needs no aim.");
        yield return Wait.Seconds(1.9f);
        CheckHits(0, Guns[0].skillDamage, "1 0 0 0", "The ram stops at the first");
        CheckHits(1, Guns[1].skillDamage, "1 1 1 1", "The lance goes through all");
        CheckHits(2, Guns[2].skillDamage, "0 0 0 0", "The projector charges for two seconds");
        yield return Wait.Seconds(Guns[2].skillDuration + 0.5f);
        float hits = MathF.Ceiling(5 * Guns[2].skillDuration);
        CheckHits(2, Guns[2].skillDamage, $"{hits} {hits} {hits} {hits}", "Its beam hurts five times a second");
        Check(!Guns[2].skillActive && Guns[2].rotateSpeed == turnSpeed, "Afterwards it turns as fast as before.");

        yield return Wait.Until(Guns[2].SkillReady);
        Guns[2].mySlot!.Press();
        yield return Wait.Seconds(2.5f);
        Enemy aside = TurretRange.AddDummy(Guns[2].Position + new Vector3(-12, 0, 12));
        yield return Wait.Seconds(0.6f);
        Check(aside.Lost() > 0, "The beam is dragged to whoever is nearest.");
        Guns[2].Demolish();
        yield return Wait.Seconds(0.1f);
        Check(!IsAnyBeam(), "The beam falls with its turret.");
    }

    private static bool IsAnyBeam() => Game.Current.Scenes.Active.Roots.Any(root => root.Get<Beam>() is not null);
}
