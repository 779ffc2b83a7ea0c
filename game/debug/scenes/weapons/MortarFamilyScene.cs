public sealed class MortarFamilyScene : FamilyScene
{
    protected override int Family => 5;
    protected override float ShotTime => 0.6f;
    protected override float SkillTime => 1.75f;

    public override IEnumerable<View> Views => [.. base.Views, new View("hit", 1.15f), Skill("strike", 2.55f)];

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.Seconds(1.05f);
        for (int form = 0; form < 3; form++)
        {
            Check(MathF.Abs(Crowds[form][0].Lost() - Guns[form].damage) < 0.1f && Crowds[form][1].Lost() > 0, $"A shell of {Guns[form]} hurts its target once, and his neighbours.");
            Guns[form].AutoFire(form == 2);
        }

        // The first tube has fired. Each of the others is on top when it fires.
        Gun drum = Guns[2];
        foreach (int tube in new[] { 1, 2, 0, 1 })
        {
            yield return Wait.Until(() => All<Fireball>().Length == 0);
            Vector3 top = drum.firePoints.MaxBy(point => point.Transform.Position.Y)!.Transform.Position, own = drum.firePoints[tube].Transform.Position;
            yield return Wait.Until(() => All<Fireball>().Length > 0);
            Check(own == top && Vector3.Distance(All<Fireball>()[0].Transform.Position, top) < 0.01f, $"It is the turn of tube {tube}, and that is on top.");
        }
        drum.AutoFire(false);
        yield return Wait.Seconds(2);

        float before = Crowds[2][3].Lost();
        TurretRange.Cast(drum, AimOf(2));
        yield return Wait.Seconds(1.95f);
        MortarSkillProjectile2[] rings = All<MortarSkillProjectile2>();
        Check(rings.Length == 3 && rings.All(ring => ring.Object.Children.Count == 8 && ring.Transform.Position.WithY(0) == AimOf(2).WithY(0)),
            "Three rings of eight fall on the point.");
        yield return Wait.Seconds(2);
        Check(MathF.Abs(Crowds[2][3].Lost() - before - (3 * drum.skillDamage)) < 0.1f, "Each of them hurts once.");
    }
}
