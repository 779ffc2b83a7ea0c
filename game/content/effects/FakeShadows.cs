/// <summary>Cheap shadows that replace the real ones.</summary>
public static class FakeShadows
{
    private static readonly Brush s_blob = Marks.Contact with { Bright = Color.Rgb(0x140E26, 0.72f) };

    public static Template UnderGun => Template.Of("effect/gun-shadow", o =>
        o.Add(new Mark { Brush = s_blob, Size = new Vector2(4.4f), Facing = MarkFacing.Ground }));

    /// <summary>Shadows become smaller and paler with height. They are drawn larger than the object, because their soft edges make them look smaller.</summary>
    public static FakeShadowDrawer Drawer() => new()
    {
        Blob = s_blob,
        GunSlotShadowPrefab = UnderGun,
        SizeByHeight = height => MathF.Max(0.5f, 1.1f - (height / 100)),
        AlphaByHeight = height => Math.Clamp(1.1f - (height / 60), 0.1f, 1),
    };
}
