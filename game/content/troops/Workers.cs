/// <summary>Workers of the main building, and the crystals that they mine.</summary>
public static class Workers
{
    private static readonly Paint s_deep = Paint.Hex(0x7A4AC8, 0.8f, 0.2f);

    public static Template Worker => Template.Of("troop/worker", o =>
    {
        RigModel model = Soldiers.Worker.AddTo(o);
        Animator animator = o.Get<Animator>()!;
        animator.SetFloat("speed", 0.5f);
        SceneObject ore = model.Follow("ore", Soldiers.Pack).AddChild("Crystal", crystal => crystal.Add(new MeshModel { Mesh = Lump.Mesh }));
        ore.SetActive(false);
        o.Add(new Worker { ani = animator, CrystalInHand = ore, WorkerFX = model.Follow("drill", Soldiers.Gun).Attach(Sparks) });
    });

    public static Template Deposit => Template.Of("field/crystal-deposit", o =>
    {
        o.Add(new MeshModel { Mesh = Scenery.Crystals });
        o.Add(Marks.Under(3));
        o.Add(new Crystal());
    });

    private static Template Sparks => Template.Of("troop/drill-sparks", o => o.Add(new Particles
    {
        Emitters =
        [
            ShotKit.Shine(SpriteShape.Spark, 0xF0D8FF, 0xA060FF, 0x8040E0, 3) with
            {
                Rate = 30, Offset = new(0, 0, 1.7f), Direction = new(0, 0.8f, -0.6f), Scatter = 0.6f, Speed = (4, 9), Gravity = 20, Life = (0.2f, 0.45f), Size = 0.12f, EndSize = 0.05f, Stretch = 0.03f,
            },
        ],
        IsLooping = true,
    }));

    private static Shape Lump { get; } = ArmourKit.Hard(s_deep, b => b.Spike(new(0, 0.6f, -0.6f), new(0.2f, 2, -0.8f), 0.5f, ArmourKit.Cyan, sides: 6));
}
