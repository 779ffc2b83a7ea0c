using Orvane.Duskmere.Gameplay;

public sealed class CrossbowFamilyScene : FamilyScene
{
    public override IEnumerable<View> Views => [.. base.Views, Skill("fan", 0.7f), Skill("beam", 1.2f), Skill("burst", 2.05f)];

    protected override int Family => 3;
    protected override float Distance => 40;
    protected override float ShotTime => 0.2f;
    protected override float SkillTime => 0.33f;

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.Seconds(0.5f);
        CheckHits(0, Guns[0].damage, "1 0 0 0", "A bolt stops in the first");
        CheckHits(1, Guns[1].damage, "1 0 0 0", "A barbed bolt stops in the first");
        CheckHits(2, Guns[2].damage, "3 3 3 3", "Three bolts go through all");

        // Closer than the muzzle.
        CeaseFire();
        TurretRange.Cast(Guns[0], Guns[0].Position - Vector3.UnitX);
        yield return Wait.Seconds(1);
        CheckHits(0, Guns[0].skillDamage, "1 1 1 1", "The great bolt goes through all");

        List<float> angles = [];
        Template fanned = ((Crossbow2)Guns[1]).skillProjectile;
        ProjectileFactory.Instance.GetProjectile(fanned).Release();
        ObjectPools.Pools[fanned].Got += (_, bolt) => bolt.Get<Bullet>()!.Shot += shot => angles.Add(float.RadiansToDegrees(MathF.Asin(-shot.Transform.Forward.Z)));
        TurretRange.Cast(Guns[1], AimOf(1));
        yield return Wait.Seconds(0.68f);
        Check(Guns[1].skillActive, "The skill lasts until the last bolt has left.");
        yield return Wait.Seconds(0.12f);
        Check(!Guns[1].skillActive && angles.Select(angle => (int)MathF.Round(angle)).Distinct().SequenceEqual(Enumerable.Range(-10, 21).Select(i => i * 2)),
            $"21 bolts fan out over 40 degrees, not {string.Join(" ", angles)}.");
        yield return Wait.Seconds(2);

        for (int cast = 0; cast < 2; cast++)
        {
            yield return Wait.Until(Guns[2].SkillReady);
            CeaseFire();
            TurretRange.Cast(Guns[2], AimOf(2));
            yield return Wait.Seconds(0.95f);
            CheckHits(2, Guns[2].skillDamage, "0 0 0 0", "It charges first");
            yield return Wait.Seconds(0.55f);
            Check(Guns[2].skillActive, "It rests after its beam.");
            yield return Wait.Seconds(1);
            CheckHits(2, Guns[2].skillDamage, "3 3 3 3", "The beam strikes all as it grows, twice while it stands, and is gone");
        }
    }
}
