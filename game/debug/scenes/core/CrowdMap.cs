/// <summary>A <see cref="Crowd"/> from above, with its fullest cell outlined.</summary>
public sealed class CrowdMap : Component
{
    private const float Scale = 9;          // canvas units for a unit of the world

    private static readonly BoxStyle s_cell = new(Color.Rgb(0x16243B), Color.Rgb(0x16243B), 6);
    private static readonly BoxStyle s_dot = new(Theme.Text, Theme.TextSoft, 99);
    private static readonly BoxStyle s_outline = new(Color.Rgb(0xFFCB45, 0.12f), Color.Rgb(0xFFCB45, 0.12f), 6)
    {
        BorderColor = Color.Rgb(0xFFCB45), BorderWidth = 4, ShadowColor = Color.Rgb(0xFFCB45, 0.35f), ShadowBlur = 18, IsGlow = true,
    };

    private static readonly BoxStyle s_tag = new(Color.Rgb(0xFFCB45), Color.Rgb(0xFFCB45), 10);

    private readonly List<Area> _dots = [];
    private Area _outline = null!;
    private Label _count = null!;

    public required Crowd Crowd { get; init; }

    protected override void OnCreated()
    {
        int reach = (int)MathF.Round(Crowd.Reach / Crowd.CellSize);
        for (int x = -reach; x <= reach; x++)
        {
            for (int z = -reach; z <= reach; z++)
                AddCell(s_cell, 2).AnchoredPosition = new Vector2(x, z) * Crowd.CellSize * Scale;
        }
        foreach (CrowdWalker _ in Crowd.Walkers)
            _dots.Add(Object.Panel(s_dot).At(Side.Middle, 0, 0, 11, 11).Area);
        _outline = AddCell(s_outline, 0);
        _count = _outline.Panel(s_tag).At(Side.Top, 0, -22, 60, 40).Label("", Theme.Strong with { Color = Color.Rgb(0x0B1322) }, Side.Middle);
    }

    protected override void OnLateUpdate()
    {
        for (int i = 0; i < _dots.Count; i++)
            _dots[i].AnchoredPosition = Place(Crowd.Walkers[i].Transform.Position);
        _outline.AnchoredPosition = Place(Crowd.FullestCell.Center);
        _count.Set(Crowd.FullestCount);
    }

    private static Vector2 Place(Vector3 position) => new Vector2(position.X, position.Z) * Scale;

    private Area AddCell(BoxStyle style, float gap)
    {
        float side = (Crowd.CellSize * Scale) - gap;
        return Object.Panel(style).At(Side.Middle, 0, 0, side, side).Area;
    }
}
