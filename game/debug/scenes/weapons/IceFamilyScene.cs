public sealed class IceFamilyScene : FamilyScene
{
    protected override int Family => 6;
    protected override float ShotTime => 0.25f;
    protected override float SkillTime => 0.38f;

    public override IEnumerable<View> Views => [.. base.Views, base.Views.Last() with { Name = "frozen", Seconds = 1.15f }];

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.Seconds(1.3f);
        Check(Crowds[1].Sum(enemy => Hits(enemy, Guns[1].damage)) is >= 13 and <= 15 && Crowds[1].Count(enemy => enemy.Lost() > 0) >= 3, "Fifteen splinters spread over the first rows.");
        Check(Crowds[2].Where((_, i) => i % 3 == 0).All(enemy => Hits(enemy, Guns[2].damage) == 1), "The wave runs through a whole file, and strikes each one once.");

        Enemy target = Crowds[0][0];
        while (Hits(target, Guns[0].damage) < 3)
        {
            Check(!target.Dot.IsActive && Clock.Now < 5, "Three hits come, and the first two do not freeze.");
            yield return Wait.NextFrame;
        }
        foreach (Gun gun in Guns)
            gun.AutoFire(false);
        yield return Wait.Seconds(Guns[0].projectilePrefab!.Sample.Get<ProjEx_FrozenHit>()!.Duration - 0.1f);
        Check(target.Dot.IsActive, "The third hit freezes for its whole duration.");
        yield return Wait.Seconds(0.2f);
        Check(!target.Dot.IsActive, "Then he thaws.");

        float before = target.Lost();
        for (int form = 0; form < 3; form++)
            TurretRange.Cast(Guns[form], AimOf(form));
        yield return Wait.Seconds(1.4f);
        Check(MathF.Abs(target.Lost() - before - Guns[0].skillDamage) < 0.1f, "The bomb deals the damage of the skill, once.");
        int[] frozen = [.. Crowds.Select(crowd => crowd.Count(enemy => enemy.Dot.IsActive))];
        Check(frozen is [>= 9, >= 1, 12], $"The bomb freezes most of a crowd, the fan its front, the wall all of it; not {string.Join(", ", frozen)}.");
    }

    private static Clock Clock => Game.Current.Clock;

    private static int Hits(Enemy enemy, float damage) => (int)MathF.Round(enemy.Lost() / damage);
}
