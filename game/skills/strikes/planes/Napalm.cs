/// <summary>Plane that drops napalm bombs, which leave fires.</summary>
public sealed class Napalm : RowPlane
{
    public required Template BombPrefab { get; init; }

    /// <summary>Seconds that a fire burns.</summary>
    public float duration { get; set; }

    public void SetStats(float burnDamage, float flameDuration) => (damage, duration) = (burnDamage, flameDuration);

    protected override void OnPhysicsStep()
    {
        if (!IsFlying)
            return;
        Fly();
        DropWhenDue();
    }

    public override void Drop() => BombPrefab.Instantiate(Transform.Position, Transform.Rotation).Get<NapalmBomb>()!.SetStats(damage, duration, ForwardOffset);
}
