/// <summary>Shows on the ground what a fan of shots will cover, while the player aims it.</summary>
public sealed class ConeIndicator : Component
{
    private const float Lingers = 0.1f;

    /// <summary>For <see cref="Test"/>, like the next.</summary>
    public float testRadius { get; init; }

    public float testAngle { get; init; }

    public float radius { get; private set; }

    /// <summary>Degrees from its middle to either edge.</summary>
    public float angle { get; private set; }

    /// <param name="pos">Its tip.</param>
    /// <param name="targetPos">What it points at.</param>
    /// <param name="radius">How far it reaches.</param>
    /// <param name="angle">Degrees from one edge to the other.</param>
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

    /// <summary>Shows it in the middle of the field, pointing along x, so that its look can be judged.</summary>
    public void Test() => Init(Vector3.Zero, new Vector3(50, 0, 0), testRadius, testAngle);

    public void Remove()
    {
        Object.SetActive(false);
        Object.Destroy(Lingers);
    }
}
