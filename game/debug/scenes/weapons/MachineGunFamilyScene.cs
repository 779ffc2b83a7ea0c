public sealed class MachineGunFamilyScene : FamilyScene
{
    protected override int Family => 1;
    protected override float ShotTime => 0.32f;
    protected override float SkillTime => 1;

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.NextFrame;
        var gun = (MachineGun1)Guns[1];
        (gun.minBulletsPerBurst, gun.maxBulletsPerBurst) = (3, 3);
        yield return Wait.Seconds(0.5f);
        int bullets = 0;
        gun.Shot += (_, _) => bullets++;
        yield return Wait.Seconds(0.8f);
        Check(bullets == 6, $"A burst of three salvos from two barrels is six bullets, not {bullets}.");

        // Beyond the normal range.
        foreach (Enemy enemy in Crowds.SelectMany(crowd => crowd))
            enemy.Kill();
        Enemy far = TurretRange.AddDummy(Battlefield.At(-40, 10));
        (float Radius, float Delay, float TurnSpeed) before = (gun.shootRadius, gun.shootDelay, gun.rotateSpeed);
        TurretRange.Cast(gun, default);
        bullets = 0;
        yield return Wait.Seconds(gun.skillDuration + 1);
        Check(far.Lost() > 0 && bullets == 0, "The skill sprays the whole field, and fires no bursts meanwhile.");
        Check((gun.shootRadius, gun.shootDelay, gun.rotateSpeed) == before && !gun.skillActive, "After the skill it is as before.");
        Check(!gun.mySlot!.selectedParticle.IsEnabled && !gun.skillVFX.Any(effect => effect.IsPlaying), "After the skill neither slot nor barrels glow.");
    }
}
