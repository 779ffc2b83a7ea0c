/// <summary>Small flashes of lightning from a point in all directions.</summary>
public sealed class Crackle : Visual
{
    private const float FormsPerSecond = 20;

    private Lightning _lightning = null!;

    public required Color Color { get; init; }

    /// <summary>Number of simultaneous flashes. Below 1: one at a time, with pauses.</summary>
    public float Count { get; set; } = 1;

    public float Reach { get; init; } = 1.7f;

    public float Width { get; init; } = 0.2f;

    public override void Draw(IDrawList list)
    {
        // Frames within the same twentieth of a second get the same number, so the flashes keep
        // their directions that long, then jump.
        ulong form = (ulong)(Clock.Now * FormsPerSecond);
        Vector3 center = Transform.RenderPosition;
        // Below 1, a form shows one flash or none: at 0.25, forms 0 and 2 (0 and 0.236) pass,
        // while forms 1 and 3 (0.618 and 0.854) keep 0.25, for which the loop does not run.
        float count = Count < 1 && form * 0.618034 % 1 < Count ? 1 : Count;
        for (uint i = 0; i + 1 <= count; i++)
        {
            // The remainder keeps the float small, and so precise, however long the clock runs.
            float angle = (form % 1000 * 2.4f) + (i * 1.9f);
            var direction = new Vector3(MathF.Cos(angle), -0.4f + (0.6f * MathF.Sin(angle * 1.7f)), MathF.Sin(angle));
            _lightning.Paint(list, center, center + (direction * Reach), Width, (form * 5) + i, branch: 0);
        }
    }

    protected override void OnCreated() => _lightning = new Lightning(Color);
}
