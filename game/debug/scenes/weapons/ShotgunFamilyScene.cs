public sealed class ShotgunFamilyScene : FamilyScene
{
    protected override int Family => 2;
    protected override float Distance => 30;
    protected override float ShotTime => 0.18f;
    protected override float SkillTime => 0.22f;

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.Seconds(1);
        Vector3[] muzzles = [.. Guns.SelectMany(gun => gun.firePoints).Select(muzzle => muzzle.Transform.Position)];
        Guns.ForEach(gun => gun.AutoFire(false));
        int pellets = 0;
        ObjectPools.Pools[TurretBullets.Pellet].Got += (_, _) => pellets++;
        foreach ((int form, int expected) in new[] { (0, 31), (1, 2 * 41), (2, 4 * 31) })
        {
            pellets = 0;
            TurretRange.Cast(Guns[form], AimOf(form));
            yield return Wait.Until(() => !Guns[form].skillActive);
            Check(pellets == expected, $"The skill of {Guns[form]} is {expected} pellets, not {pellets}.");
        }

        for (int shot = 0; shot < 50; shot++)
        {
            Guns.ForEach(gun => gun.Object.Get<GunBody>()!.Fire());
            yield return Wait.Seconds(0.07f);
        }
        yield return Wait.Seconds(1);
        Check(Guns.SelectMany(gun => gun.firePoints).Zip(muzzles).All(pair => Vector3.Distance(pair.First.Transform.Position, pair.Second) < 0.05f),
            "Recoils that overlap leave the muzzles where they were.");
    }
}
