/// <summary>A dummy burns for three seconds: 5 damage at once, then 10 a second, four times a second.</summary>
public sealed class BurningScene : DeveloperScene
{
    private static readonly Shape s_dummy = new(Paint.Hex(0x7A5A3C), 50, solid =>
    {
        solid.Box(new(0, 0.15f, 0), new(2.2f, 0.3f, 2.2f));
        solid.Rod(Vector3.Zero, new(0, 5, 0), 0.18f, 0.18f);
        solid.Rod(new(-2.1f, 3.9f, 0), new(2.1f, 3.9f, 0), 0.16f, 0.16f);
        solid.Fill = Paint.Hex(0xD9B26A);
        solid.Lathe(12, Vector3.Zero, new(0.5f, 1.5f), new(0.95f, 2), new(1, 3.4f), new(0.45f, 4.3f));
        solid.Ball(new(0, 5, 0), new(0.72f, 0.8f, 0.72f), 12, 8);
        solid.Fill = Paint.Hex(0x8C4B32);
        solid.Lathe(12, Vector3.Zero, new(0.56f, 4.2f), new(0.56f, 4.45f));
        foreach ((float radius, uint color) in new[] { (0.75f, 0xD8433Bu), (0.5f, 0xF3EEE2u), (0.25f, 0xD8433Bu) })
        {
            solid.Fill = Paint.Hex(color);
            solid.Rod(new(0, 2.9f, -0.8f), new(0, 2.9f, -1.15f + (0.1f * radius)), radius, radius, 16);
        }
    });

    private Dummy _dummy = null!;
    private Label _label = null!;

    public override IEnumerable<View> Views => [new View(Seconds: 1.05f, Arrange: SetOnFire)];

    public override IEnumerator<Wait> Steps()
    {
        SetOnFire();
        Check(_dummy.Hits is [5], "The first hit comes at once.");
        yield return Wait.Seconds(5);
        Check(_dummy.Hits.Skip(1).SequenceEqual(Enumerable.Repeat(2.5f, 12)), $"After it come twelve of 2.5, not {string.Join(", ", _dummy.Hits.Skip(1))}.");
    }

    protected override void Build(Scene scene)
    {
        Showroom.Furnish(scene, halfHeight: 5, middle: new(0, 0, 5), pitch: 30);
        scene.Add("Dummy", o =>
        {
            o.Add(new MeshModel { Mesh = s_dummy.Mesh });
            _dummy = o.Add(new Dummy());
        });
        scene.Add("Interface", o => _label = o.Add(new Canvas()).Label("", Theme.Title, Side.Top).Wide(Side.Top, 40, 80));
    }

    private void SetOnFire()
    {
        _dummy.Burn.DamageTick += _ => _label.Text = $"{_dummy.Hits.Count} hits, {_dummy.Hits.Sum():0.#} damage";
        _dummy.Burn.TryStart(3, 10, 5);
    }
}
