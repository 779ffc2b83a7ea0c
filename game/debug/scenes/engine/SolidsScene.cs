using Engine.Render.Models;

/// <summary>The same solids plain, tinted, frozen, struck, charred and half gone.</summary>
public sealed class SolidsScene : DeveloperScene
{
    private static readonly Shape s_block = new(new Paint(new(0.75f, 0.80f, 0.86f)), 50, solid =>
    {
        solid.Box(new(0, 1.5f, 0), new(3, 3, 3), 0.2f);
        solid.Fill = new Paint(new(0.18f, 0.44f, 0.82f));
        solid.Limb(new(0, 3, 0), new(0, 5, 1), 0.8f, 0.5f);
    });

    private static readonly Appearance[] s_looks =
    [
        Appearance.Plain,
        Appearance.Tinted(Color.Rgb(0xFF9A60)),
        Appearance.Covered(Color.Rgb(0x9EDBFA, 0.8f)),
        Appearance.Covered(Color.Rgb(0xFFF2E6, 0.7f)),
        Appearance.Covered(Color.Rgb(0x33212F, 0.65f)),
        Appearance.Plain with { Opacity = 0.5f },
    ];

    protected override void Build(Scene scene)
    {
        Showroom.Furnish(scene, halfHeight: 9);
        for (int i = 0; i < s_looks.Length; i++)
        {
            int place = i;
            scene.Add($"Block {i}", o =>
            {
                o.Transform.Position = new Vector3((place - 2.5f) * 5, 0, 0);
                o.Add(new MeshModel { Mesh = s_block.Mesh, Appearance = s_looks[place] });
            });
        }
    }
}
