/// <summary>A straight light that hurts. Its owner sets the damage, then tells it where to shine.</summary>
public abstract class Beam : Component
{
    /// <summary>How far the beams of skills are sent: beyond the edge of every field.</summary>
    public const float SkillRange = 300;

    /// <summary>Seconds that one stays to be seen after it has struck.</summary>
    protected const float Afterglow = 0.2f;

    private const float ImpactLength = 1;

    /// <summary>What is seen of it. Each has two points: its start and its head.</summary>
    public required Line[] lines { get; init; }

    /// <summary>Shown where it strikes.</summary>
    public required Template hitVFX { get; init; }

    /// <summary>What it can hit.</summary>
    public LayerMask interactions { get; init; }

    private float[] _widths = [];

    /// <summary>Damage per hit.</summary>
    public float damage { get; set; }

    public Vector3 startPos { get; private set; }
    public Vector3 endPos { get; private set; }

    /// <summary>From its start to its end, of length 1.</summary>
    public Vector3 dir => (endPos - startPos).Normalized();

    public void SetStats(float damage) => this.damage = damage;

    public void DestroyBeam() => Object.Destroy();

    /// <summary>It grows thin and faint. When it is shown again it has its full strength.</summary>
    public void Fade(float seconds) => Game.Current.Tweens.Start(this, seconds, SetStrength, from: 1, to: 0).Eased(Ease.InQuad);

    protected override void OnCreated() => _widths = Array.ConvertAll(lines, line => line.Width);

    protected override void OnShown() => SetStrength(1);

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

    protected void DieAway(float seconds)
    {
        Fade(seconds);
        Object.Destroy(seconds);
    }

    protected static IDamageable_Health? TargetOf(in CastHit hit) => hit.Collider!.Object.GetInParents<IDamageable_Health>();

    private void SetStrength(float strength)
    {
        for (int i = 0; i < lines.Length; i++)
            (lines[i].Width, lines[i].Opacity) = (_widths[i] * strength, MathF.Min(1, strength * 2));
    }
}
