/// <summary>Shows the area of a cone-shaped skill on the ground while the player aims.</summary>
public sealed class ConeIndicator : Component
{
    private const float DestroyDelay = 0.1f;

    /// <summary>Radius for <see cref="Test"/>.</summary>
    public float testRadius { get; init; }

    public float testAngle { get; init; }

    public float radius { get; private set; }

    /// <summary>Degrees from the centre of the cone to its edge.</summary>
    public float angle { get; private set; }

    /// <param name="pos">Tip of the cone.</param>
    /// <param name="targetPos">Point on the axis of the cone.</param>
    /// <param name="radius">Length of the cone.</param>
    /// <param name="angle">Full angle in degrees.</param>
    public void Init(Vector3 pos, Vector3 targetPos, float radius, float angle)
    {
        this.radius = radius;
        this.angle = angle / 2;
        UpdatePos(pos, targetPos);
    }

    public void UpdatePos(Vector3 pos, Vector3 targetPos)
    {
        Transform.Position = pos;
        Transform.LookAt(targetPos with { Y = pos.Y });
    }

    /// <summary>Shows a sample in the middle of the field, pointing along x. For developers.</summary>
    public void Test() => Init(Vector3.Zero, new Vector3(50, 0, 0), testRadius, testAngle);

    public void Remove()
    {
        Object.SetActive(false);
        Object.Destroy(DestroyDelay);
    }
}
