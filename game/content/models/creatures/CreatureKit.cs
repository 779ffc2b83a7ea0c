/// <summary>Shared style of all creatures: bright red skin, pale heads or backs, bone and glowing eyes. Orange is left to fire, blue to the player.</summary>
/// <remarks>
/// Each kind has ONE feature that is recognisable from above at 35 pixels, such as outstretched arms, a glowing belly,
/// stripes, a shell or a burning back.
/// </remarks>
public static class CreatureKit
{
    public static readonly Paint
        Cloth = Paint.Hex(0x5E1C42, 0.02f),
        Bone = Paint.Hex(0xFAEBC8, 0.2f),
        BoneDark = Paint.Hex(0xD2AE86, 0.1f);

    /// <summary>Glowing colour that all enemies share.</summary>
    public static readonly Paint
        Ember = Paint.Hex(0xF02C3C, 0, 1),
        EmberDim = Paint.Hex(0xB82038, 0, 0.45f),
        Eye = Paint.Hex(0xFFC83A, 0, 1);

    /// <summary>Colour of creatures that burn.</summary>
    public static readonly Paint
        Lava = Paint.Hex(0xFF6418, 0, 1),
        LavaDim = Paint.Hex(0xD8441A, 0, 0.45f);

    /// <summary>Colour of projectiles, which ranged creatures also show on their bodies.</summary>
    public static readonly Paint
        Acid = Paint.Hex(0x8EDC34, 0, 0.75f),
        AcidDim = Paint.Hex(0x74A832, 0.3f, 0.25f);

    public static Shape Soft(Paint fill, Action<MeshBuilder> build) => new(fill, 75, build);

    /// <summary>Soft skin with the effect of <see cref="Weather"/>.</summary>
    public static Shape Skin(Paint fill, Action<MeshBuilder> build) => Soft(fill, b =>
    {
        build(b);
        b.Weather();
    });

    /// <summary>Adds spots, a lighter upper side, and a darker and redder lower side, so that skin does not look like plastic. A faint glow keeps it visible in shadows.</summary>
    public static void Weather(this MeshBuilder b, float amount = 1) => b.Repaint((p, n, old) =>
    {
        if (old.Glow > 0.2f)
            return old;
        float blotch = MathF.Sin(p.X * 5.1f + 1.3f * MathF.Sin(p.Y * 4.3f)) * MathF.Sin(p.Y * 4.7f + 1.7f * MathF.Sin(p.Z * 5.3f));
        Vector3 color = old.Color * (1 + amount * (0.10f * blotch + 0.13f * n.Y));
        color.Y *= 1 + 0.06f * amount * n.Y;
        return old with { Color = Vector3.Clamp(color, Vector3.Zero, Vector3.One), Glow = MathF.Max(old.Glow, 0.06f) };
    });

    public static void Eyes(this MeshBuilder b, float x, float y, float z, float size, Paint? coat = null)
    {
        b.Fill = coat ?? Eye;
        b.Mirrored(() => b.Ball(new(x, y, z), new(size, size * 0.8f, size * 0.7f), 5, 3));
    }

    public static void Claws(this MeshBuilder b, float y, float spread, float length, float radius)
    {
        b.Fill = BoneDark;
        for (int i = -1; i <= 1; i++)
            b.Spike(new(i * spread, y, 0.05f), new(i * spread * 1.8f, y - length, 0.25f), radius, Bone);
    }

    /// <summary>Creates one rig per variant, with the sockets that every creature has.</summary>
    public static Rig[] Looks(int count, int head, Func<int, Rig> make) =>
        [.. Enumerable.Range(0, count).Select(look => make(look).DarkenBelow(0.5f).Mark("Pelvis", 0).Mark("Head", head).Mark("VFX_Burning_Unit", 0))];
}
