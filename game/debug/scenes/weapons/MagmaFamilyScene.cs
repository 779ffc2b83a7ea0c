public sealed class MagmaFamilyScene : FamilyScene
{
    protected override int Family => 10;
    protected override float ShotTime => 0.55f;
    protected override float SkillTime => 1.7f;

    public override IEnumerable<View> Views => [.. base.Views, new View("hit", 0.98f), new View("lava", 2.2f), Skill("rain", 5.2f)];

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.Seconds(1.5f);
        CeaseFire();
        Check(Crowds.All(crowd => crowd[0].IsBurning()), "Whoever is hit burns.");
        Check(All<LavaArea>().Length == 2, "Cannon and volcano leave lava, the cinder cannon none.");
        yield return Wait.Seconds(5);

        int[] bursts = [10, 12, 14];
        for (int form = 0; form < 3; form++)
        {
            Gun gun = Guns[form];
            if (form < 2)
                TurretRange.Cast(gun, AimOf(form));
            else
                gun.mySlot!.Press();        // This skill needs no target position.
            Check(Game.Current.Clock.Scale == 1, "The game runs at its full speed.");
            gun.AutoFire(true);

            // Until it fires automatically again.
            HashSet<MagmaCannonFireball> lumps = [];
            double lastLump = 0;
            while (!All<MagmaCannonFireball>().Any(lump => lump.Damage == gun.damage))
            {
                if (All<MagmaCannonFireball>().Any(lumps.Add))
                    lastLump = Game.Current.Clock.Now;
                yield return Wait.NextFrame;
            }
            gun.AutoFire(false);
            Check(lumps.Count == bursts[form], $"{gun} throws {bursts[form]} lumps, not {lumps.Count}.");
            Check(Game.Current.Clock.Now - lastLump - gun.shootDelay is > 0 and < 0.4, "It fires again one delay after its burst.");
            yield return Wait.Seconds(8);
            Check(All<MagmaCannonFireball>().Length + All<LavaArea>().Length == 0, "All lumps come down, and all lava cools.");
        }
    }
}
