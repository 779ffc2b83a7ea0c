/// <summary>What turrets fire their test shots at in the town. It stands there, takes no harm, and no battle knows of it.</summary>
public sealed class TargetDummy : Enemy
{
    public override void TakeDamage(float damage, Vector3 hitPos, Vector3 dir, float power, bool explosion) { }

    protected override void OnFirstFrame() { }

    protected override void OnPhysicsStep() { }

    protected override void Run(bool rnd) { }

    protected override int GetAttackVariant() => 0;

    protected override void Idle() { }
}
