/// <summary>Blasts, fires, muzzles and hits, a beam, a trail and marks on the ground.</summary>
public sealed class EffectsScene : DeveloperScene
{
    private static readonly Brush s_ring = new() { Shape = SpriteShape.Reticle, Layer = SpriteLayer.Ground, Bright = Color.Rgb(0xF4FCFF), Dark = Color.Rgb(0x58D8FF), Intensity = 2.4f, Additive = 0.5f };
    private static readonly Brush s_light = new() { Bright = Color.Rgb(0xF0FFFF), Dark = Color.Rgb(0x30D8FF), Intensity = 5 };
    private static readonly Brush s_glow = new() { Bright = Color.Rgb(0x40C8FF, 0.4f), Dark = Color.Rgb(0x2080FF), Intensity = 1.4f };

    public override IEnumerable<View> Views => [new("blast", 0.2f), new("later", 0.9f)];

    protected override void Build(Scene scene)
    {
        Showroom.Furnish(scene, halfHeight: 17);
        Place(Blasts.Explosion, new(-16, 0, 4));
        Place(Fires.Burning, new(-5, 2, 6));
        Place(Fires.Jet, new(2, 2, 6));
        Place(Fires.Smoulder, new(22, 0, 4));
        Place(Muzzles.Cannon, new(-5, 2, -4));
        Place(Muzzles.Gun, new(3, 2, -4));
        Place(UnitEffects.DeepHit, new(9, 2, -4));
        Place(UnitEffects.Frost, new(15, 2, -4));

        scene.Add("Circler", o =>
        {
            o.Add(new Circler { Middle = new(-16, 2, -8), Radius = 4 });
            o.Add(new Trail { Brush = s_light, Width = 0.6f, Life = 0.4f });
        });
        scene.Add("Aim", o =>
        {
            o.Transform.Position = new Vector3(-4, 0, -12);
            o.Add(new Mark { Brush = s_ring, Size = new(3, 3), Facing = MarkFacing.Ground });
        });
        scene.Add("Beam", o =>
        {
            Line line = o.Add(new Line { Brush = s_light, Halo = s_glow, Width = 0.6f, Count = 3 });
            (line[0], line[1], line[2]) = (new(3, 2, -12), new(12, 2, -10), new(22, 2, -13));
        });
    }

    public override IEnumerator<Wait> Steps()
    {
        Particles blast = Place(Blasts.Explosion, default).Get<Particles>()!;
        yield return Wait.NextFrame;
        Check(blast.Count > 80, $"The blast has {blast.Count} particles.");
        yield return Wait.Seconds(4);
        Check(!blast.IsAlive, "The blast never ends.");
    }

    private static SceneObject Place(Template template, Vector3 position) => template.Instantiate(position, Quaternion.CreateFromYawPitchRoll(MathF.PI / 2, 0, 0));
}
