/// <summary>Plane that drops one large bomb at a given point.</summary>
public sealed class BigBomb : StrikePlane
{
    private const float ArrivalDistance = 1, ReleaseDrop = 5;

    public required Template BombPrefab { get; init; }

    /// <summary>Visible bomb below the plane. Hidden after the release.</summary>
    public SceneObject? Load { get; init; }

    /// <summary>Horizontal distance that the bomb covers while it falls.</summary>
    public float bombDropOffset { get; init; } = 10;

    private float _dropDistance;
    private bool _isBombDropped;

    public void SetStats(float bombDamage) => damage = bombDamage;

    /// <summary>Starts the flight.</summary>
    /// <param name="endPos">End of the flight.</param>
    /// <param name="dropPos">Position above the bomb's target.</param>
    public void SetPath(Vector3 endPos, Vector3 dropPos)
    {
        SetPath(endPos);
        Vector3 direction = (endPos - Transform.Position).Normalized();
        _dropDistance = Vector3.Distance(startOffsetFromCenter, dropPos - (direction * bombDropOffset));
    }

    /// <remarks>Checks the release in physics steps, because at a low frame rate the bomb would miss by several units.</remarks>
    protected override void OnPhysicsStep()
    {
        if (!IsFlying)
            return;
        MoveToEnd();
        if (!_isBombDropped && Vector3.Distance(startOffsetFromCenter, Transform.Position) >= _dropDistance)
            Drop();
        if (Vector3.Distance(Transform.Position, EndPosition) < ArrivalDistance)
            Object.Destroy();
    }

    public override void Drop()
    {
        _isBombDropped = true;
        Load?.SetActive(false);
        BombPrefab.Instantiate(Transform.Position - (Vector3.UnitY * ReleaseDrop), Transform.Rotation).Get<Bomb>()!.SetStats(damage, bombDropOffset);
    }
}
