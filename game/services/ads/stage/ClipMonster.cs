/// <summary>Monster of a clip, which falls after a few hits or in an explosion. Not registered as an enemy.</summary>
public sealed class ClipMonster : Enemy
{
    private const float MinPower = 1.6f, MaxPower = 3, FlashTime = 0.07f;

    /// <summary>Units per second.</summary>
    public float Speed { get; set; } = 4;

    /// <summary>Bullets until it falls.</summary>
    public int HitsLeft { get; set; } = 1;

    public bool HasFallen { get; private set; }

    public override void TakeDamage(float damage, Vector3 hitPos, Vector3 dir, float power, bool explosion)
    {
        if (HasFallen)
            return;
        HitsLeft--;
        if (HitsLeft > 0 && !explosion)
        {
            mesh!.Appearance = UnitAppearances.HitFlash(0.35f);
            Game.Current.Tweens.Call(this, FlashTime, () => mesh.Appearance = HasFallen ? deadColorMat : Appearance.Plain);
            return;
        }
        HasFallen = true;
        deathSounds?.Play();
        DeathRegdoll(hitPos, dir, Math.Clamp(power, MinPower, MaxPower), explosion);
        mesh!.Appearance = deadColorMat;
    }

    // The pause of a battle that has ended does not concern it.
    protected override void OnShown() { }

    protected override void OnHidden() { }

    protected override void OnFirstFrame()
    {
        ani!.SetBool(Speed > Stats.SpeedCoef ? "run" : "walk", true);
        ani.SetFloat("speed", Speed / Stats.SpeedCoef);
    }

    protected override void OnPhysicsStep()
    {
        if (!HasFallen)
            WalkForward();
    }

    protected override void WalkForward() => Transform.Position += Transform.Forward * (Speed * Clock.Delta);

    protected override void Run(bool rnd) { }

    protected override int GetAttackVariant() => 0;

    protected override void Idle() { }
}
