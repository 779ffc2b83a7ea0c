/// <summary>Drops mines, in turn to the right and to the left of its track.</summary>
public sealed class Minebardment : RowPlane
{
    public required Template MinePrefab { get; init; }

    /// <summary>Distance of the next mine from the track. Below 0: to the left.</summary>
    public float sideOffset { get; set; } = 3;

    /// <summary>Seconds until a mine that nobody touches explodes.</summary>
    public float duration { get; set; }

    public void SetStats(float mineDamage, float mineDuration) => (damage, duration) = (mineDamage, mineDuration);

    protected override void OnPhysicsStep()
    {
        if (!IsFlying)
            return;
        Fly();
        DropWhenDue();
    }

    protected override void Drop()
    {
        MinePrefab.Instantiate(Transform.Position + (Transform.Right * sideOffset), Transform.Rotation).Get<Mine>()!.SetStats(damage, duration);
        sideOffset = -sideOffset;
    }
}
