using static ArmourKit;
using static CreatureKit;

/// <summary>Objects along the trails between zones.</summary>
public static class TrailModels
{
    private static readonly Paint s_flesh = Paint.Hex(0x5E1B34, 0.1f);

    /// <summary>Lamp of the player's side, for open trails.</summary>
    public static Mesh Beacon => field ??= Hard(Gunmetal, b =>
    {
        b.Lathe(8, default, new(1.5f, 0), new(1.3f, 0.5f), new(0, 0.5f));
        b.Fill = Cyan;
        b.Lathe(8, default, new(0.85f, 0.5f), new(0.7f, 0.9f), new(0, 0.9f));
    }).Alone();

    /// <summary>Bones that block a closed trail.</summary>
    public static Mesh Barrier => field ??= new Shape(s_flesh, 60, b =>
    {
        b.Ball(new(0, 0.2f, 0), new(1.7f, 1, 1.5f), 8, 5);
        b.Fill = BoneDark;
        for (int i = -1; i <= 1; i++)
            b.Spike(new(i * 0.9f, 0.5f, 0), new(i * 1.9f, 4.2f - MathF.Abs(i), 0.4f * i), 0.5f, Bone, 5);
    }).Alone();
}
