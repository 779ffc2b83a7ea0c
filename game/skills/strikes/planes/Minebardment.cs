/// <summary>Plane that drops mines, alternating to the right and left of its path.</summary>
public sealed class Minebardment : RowPlane
{
    public required Template MinePrefab { get; init; }

    /// <summary>Distance of the next mine from the path. Negative values are to the left.</summary>
    public float sideOffset { get; set; } = 3;

    /// <summary>Seconds until a mine explodes without an enemy.</summary>
    public float duration { get; set; }

    public void SetStats(float mineDamage, float mineDuration) => (damage, duration) = (mineDamage, mineDuration);

    protected override void OnPhysicsStep()
    {
        if (!IsFlying)
            return;
        Fly();
        DropWhenDue();
    }

    public override void Drop()
    {
        MinePrefab.Instantiate(Transform.Position + (Transform.Right * sideOffset), Transform.Rotation).Get<Mine>()!.SetStats(damage, duration);
        sideOffset = -sideOffset;
    }
}
