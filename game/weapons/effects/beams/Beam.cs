/// <summary>Straight beam that deals damage. The caller sets the damage, then the direction.</summary>
public abstract class Beam : Component
{
    /// <summary>Length of skill beams in units. Reaches beyond the edge of every field.</summary>
    public const float SkillRange = 300;

    /// <summary>Seconds that a beam stays visible after its hit.</summary>
    protected const float Afterglow = 0.2f;

    private const float ImpactLength = 1;

    /// <summary>Visible lines. Each has two points: start and end.</summary>
    public required Line[] lines { get; init; }

    /// <summary>Effect at each hit.</summary>
    public required Template hitVFX { get; init; }

    /// <summary>Layers that the beam hits.</summary>
    public LayerMask interactions { get; init; }

    private float[] _widths = [];

    /// <summary>Damage per hit.</summary>
    public float damage { get; set; }

    public Vector3 startPos { get; private set; }
    public Vector3 endPos { get; private set; }

    /// <summary>Direction of the beam, with length 1.</summary>
    public Vector3 dir => (endPos - startPos).Normalized();

    public void SetStats(float damage) => this.damage = damage;

    public void DestroyBeam() => Object.Destroy();

    /// <summary>Reduces width and opacity to 0. Enabling the object again restores them.</summary>
    public void Fade(float seconds) => Game.Current.Tweens.Start(this, seconds, SetStrength, from: 1, to: 0).Eased(Ease.InQuad);

    protected override void OnCreated() => _widths = Array.ConvertAll(lines, line => line.Width);

    protected override void OnShown() => SetStrength(1);

    /// <summary>Shows the hit effect at the beam's height.</summary>
    protected void SpawnImpact(Vector3 point) =>
        ObjectPools.WithInit(hitVFX).WithPosition(point.WithY(startPos.Y)).WithRotation(Transform.Rotation).WithAutoReturn(ImpactLength).GetOrCreate();

    /// <summary>Moves the beam between two points and shows its full length.</summary>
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

    protected void FadeAndDestroy(float seconds)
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
