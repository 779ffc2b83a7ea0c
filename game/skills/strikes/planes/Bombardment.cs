/// <summary>Plane that drops a row of bombs.</summary>
public sealed class Bombardment : RowPlane
{
    public required Template BombPrefab { get; init; }

    public void SetStats(float bombDamage) => damage = bombDamage;

    protected override void OnPhysicsStep()
    {
        if (!IsFlying)
            return;
        DropWhenDue();
        Fly();
    }

    public override void Drop() => BombPrefab.Instantiate(Transform.Position, Transform.Rotation).Get<Bomb>()!.SetStats(damage, ForwardOffset);
}
