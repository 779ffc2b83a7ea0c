public sealed class PoisonFamilyScene : FamilyScene
{
    protected override int Family => 9;
    protected override float Distance => 26;
    protected override float ShotTime => 0.5f;
    protected override float SkillTime => 1.15f;

    public override IEnumerable<View> Views => [.. base.Views, new View("burst", 0.95f), Skill("pool", 2.6f)];

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.Seconds(0.1f);
        foreach (Gun gun in Guns)
            gun.AutoFire(false);
        yield return Wait.Seconds(1);
        Check(Crowds.All(crowd => crowd[0].Effects.IsPoisoned && crowd[^1].Lost() == 0), "A drop poisons those around its target.");
        Check(Pools() == 1, "Only the acid gun's drop leaves a pool.");
        yield return Wait.Seconds(7);

        TurretRange.Cast(Guns[0], AimOf(0));
        yield return Wait.Seconds(0.45f);
        Check(Guns[0].skillActive, "The skill is pumped up for 0.5 s.");
        yield return Wait.Seconds(1.2f);
        Check(!Guns[0].skillActive && Pools() == 1, "Then its drop leaves a pool.");

        var sprayer = (Poison3)Guns[2];
        Enemy ahead = Crowds[2][0], aside = TurretRange.AddDummy(Battlefield.At(sprayer.Position.X - 12, sprayer.Position.Z - 10));
        float before = ahead.Lost();
        TurretRange.Cast(sprayer, AimOf(2));
        yield return Wait.Seconds(sprayer.skillDuration + 0.4f);
        Check(sprayer.skillActive, "The spray lasts its whole duration.");
        yield return Wait.Seconds(1);
        float hits = MathF.Round((ahead.Lost() - before) / sprayer.skillDamage), expected = 1 + MathF.Floor(sprayer.skillDuration / sprayer.skillTickDelay);
        Check(!sprayer.skillActive && hits == expected && aside.Lost() == 0, $"It hits those in its cone {expected} times, not {hits}, and nobody beside it.");
    }

    private static int Pools() => Game.Current.Scenes.Active.Roots.ToArray().Count(root => root.Get<PoisonPool>() is { poisoning: true });
}
