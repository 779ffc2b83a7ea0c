/// <summary>Target for test shots of turrets in the town. Takes no damage and is not registered as an enemy.</summary>
public sealed class TargetDummy : Enemy
{
    public override void TakeDamage(float damage, Vector3 hitPos, Vector3 dir, float power, bool explosion) { }

    protected override void OnFirstFrame() { }

    protected override void OnPhysicsStep() { }

    protected override void Run(bool rnd) { }

    protected override int GetAttackVariant() => 0;

    protected override void Idle() { }
}
