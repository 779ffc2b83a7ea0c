/// <summary>Thin branching lightning around a line.</summary>
public sealed class LightningBranches : Visual
{
    private const float FormsPerSecond = 20;
    private const float Thinness = 0.3f;
    private const int Span = 3;

    private Lightning _lightning = null!;

    public required Color Color { get; init; }
    public required Line Trunk { get; init; }

    public override void Draw(IDrawList list)
    {
        ulong form = (ulong)(Clock.Now * FormsPerSecond);
        // Each bolt starts where the previous one ended. Points after the last full span get none:
        // 10 points give 0-3, 3-6 and 6-9, but 9 points end at 6, and 3 or fewer draw nothing.
        for (int i = 0; i + Span < Trunk.Count; i += Span)
            _lightning.Paint(list, Trunk[i], Trunk[i + Span], Trunk.Width * Thinness * Trunk.Opacity, (form * 31) + (uint)i, branch: 2);
    }

    protected override void OnCreated() => _lightning = new Lightning(Color);
}
