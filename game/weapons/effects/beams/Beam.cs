/// <summary>A straight light that hurts. Its owner sets the damage, then tells it where to shine.</summary>
public abstract class Beam : Component
{
    /// <summary>How far the beams of skills are sent: beyond the edge of every field.</summary>
    public const float Reach = 300;

    /// <summary>Seconds that one stays to be seen after it has struck.</summary>
    protected const float Afterglow = 0.2f;

    private const float ImpactLength = 1;

    /// <summary>What is seen of it. Each has two points: its start and its head.</summary>
    public required Line[] lines { get; init; }

    /// <summary>Shown where it strikes.</summary>
    public required Template hitVFX { get; init; }

    /// <summary>What it can hit.</summary>
    public LayerMask interactions { get; init; }

    /// <summary>Of one hit.</summary>
    public float damage { get; set; }

    public Vector3 startPos { get; private set; }
    public Vector3 endPos { get; private set; }

    /// <summary>From its start to its end, of length 1.</summary>
    public Vector3 dir => (endPos - startPos).Normalized();

    public void SetStats(float damage) => this.damage = damage;

    public void DestroyBeam() => Object.Destroy();

    /// <summary>At the beam's own height.</summary>
    protected void SpawnImpact(Vector3 point) =>
        ObjectPools.WithInit(hitVFX).WithPosition(point.WithY(startPos.Y)).WithRotation(Transform.Rotation).WithAutoReturn(ImpactLength).GetOrCreate();

    /// <summary>Lays it between two points, and draws all of it.</summary>
    protected void Span(Vector3 start, Vector3 end)
    {
        (startPos, endPos) = (start, end);
        Transform.Position = start;
        Transform.LookAt(end);
        DrawTo(end);
    }

    protected void DrawTo(Vector3 head)
    {
        foreach (Line line in lines)
            (line[0], line[1]) = (startPos, head);
    }

    /// <summary>It grows thin and faint, and is gone.</summary>
    protected void DieAway(float seconds)
    {
        foreach (Line line in lines)
        {
            float width = line.Width;
            Game.Current.Tweens.Start(this, seconds, left => (line.Width, line.Opacity) = (width * left, MathF.Min(1, left * 2)), from: 1, to: 0).Eased(Ease.InQuad);
        }
        Object.Destroy(seconds);
    }

    protected static IDamageable_Health? TargetOf(in CastHit hit) => hit.Collider!.Object.GetInParents<IDamageable_Health>();
}
