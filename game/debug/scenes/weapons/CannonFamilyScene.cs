public sealed class CannonFamilyScene : FamilyScene
{
    protected override int Family => 0;
    protected override float ShotTime => 0.2f;

    protected override float SkillTime => 0.3f;

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.Seconds(1);
        for (int form = 0; form < 3; form++)
            Check(MathF.Abs(Crowds[form][0].Lost() - Guns[form].damage) < 0.1f && Crowds[form][1].Lost() > 0, $"A shell of {Guns[form]} hurts its target once, and his neighbours.");

        // Five targets in a row, with distances at which only the last explosion also hits the neighbours.
        Gun gun = Guns[0];
        gun.AutoFire(false);
        Enemy[] row = [.. new[] { 14f, 24, 34, 42, 60 }.Select(away => TurretRange.AddDummy(Battlefield.At(gun.Position.X - away, gun.Position.Z + 13)))];
        gun.Transform.Position += new Vector3(0, 0, 13);
        TurretRange.Cast(gun, row[0].Position);
        yield return Wait.Seconds(1.5f);
        string hits = string.Join(" ", row.Select(enemy => MathF.Round(enemy.Lost() / gun.skillDamage)));
        Check(hits == "1 2 1 1 0", $"The ball bursts small at two, large at the third, and is gone. It hit {hits} times.");
    }
}
