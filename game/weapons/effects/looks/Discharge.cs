/// <summary>Star of lightning that spreads from a point and fades. Restarts each time it is enabled.</summary>
public sealed class Discharge : Visual
{
    private const float FormsPerSecond = 20;
    private const float GrowthTime = 0.1f;
    private const float Lift = 1;

    private Lightning _lightning = null!;
    private double _begin;

    public required Color Color { get; init; }
    public required float Reach { get; init; }
    public required int Count { get; init; }
    public required float Width { get; init; }

    /// <summary>Duration in seconds.</summary>
    public required float Life { get; init; }

    public override void Draw(IDrawList list)
    {
        float age = (float)(Clock.Now - _begin);
        // Also keeps the width below from turning negative, and a Life of 0 from becoming a
        // divisor.
        if (age >= Life)
            return;
        ulong form = (ulong)(Clock.Now * FormsPerSecond);
        Vector3 center = Transform.Position.WithYAdd(Lift);
        // Bolts have half their length at 0.05 s and all of it from 0.1 s on. The fraction of the
        // start time becomes a rotation, which stays fixed during one discharge and can differ in
        // the next.
        float grown = Reach * MathF.Min(1, age / GrowthTime), turn = (float)(_begin % 1) * MathF.Tau;
        for (int i = 0; i < Count; i++)
        {
            (float sin, float cos) = MathF.SinCos(turn + (i * MathF.Tau / Count));
            // The index shortens each bolt by up to 35 percent: the first three get factors of 1,
            // 0.78 and 0.92.
            Vector3 direction = new Vector3(cos, 0, sin) * (grown * (1 - (0.35f * (i * 0.618034f % 1))));
            _lightning.Paint(list, center, center + direction, Width * (1 - (age / Life)), (form * 31) + (uint)i, branch: Reach / 7);
        }
    }

    protected override void OnCreated() => _lightning = new Lightning(Color);

    protected override void OnShown()
    {
        base.OnShown();
        // Draw takes both the age and the rotation of the star from this time.
        _begin = Clock.Now;
    }
}
