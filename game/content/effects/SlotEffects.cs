/// <summary>Effects of a turret slot: rings on the ground, which never hide the turret.</summary>
public static class SlotEffects
{
    private const float RingSize = 4.4f;

    public static Template Selected => Template.Of("slot/selected", o => o.Add(new SlotRing { IsAiming = true, IsEnabled = false }));

    public static Template Rampage => Ring("rampage", Color.Rgb(0xFF4A30), isLooping: true);

    public static Template DamageIncrease => Ring("damage-increase", Color.Rgb(0xFFA030), isLooping: true);

    public static Template Repair => Ring("repair", Color.Rgb(0x5CF08A), isLooping: false);

    /// <summary>Shown while the slot is selected in the town.</summary>
    public static Template Highlight => Ring("highlight", Color.Rgb(0x8AF4FF), isLooping: true);

    public static Template Purchased => Ring("purchased", Color.Rgb(0xFFD23C), isLooping: false);

    public static Template Equipped => Ring("equipped", Color.Rgb(0x4AC8F0), isLooping: false);

    public static Template Upgraded => Ring("upgraded", Color.Rgb(0xB0FF7A), isLooping: false);

    public static Template Cooldown => Template.Of("slot/cooldown", o => o.Add(new CooldownEffect
    {
        cdFX = o.Add(new SlotRing()),
        doneFX = Ring("ready", Color.Rgb(0x8AF4FF), isLooping: false).Instantiate(o).Get<Particles>()!,
        doneSFX = BattleSounds.SkillReady,
    }));

    private static Template Ring(string name, Color color, bool isLooping) => Template.Of($"slot/{name}", o => o.Add(new Particles
    {
        Emitters =
        [
            new Emitter
            {
                Burst = isLooping ? 0 : 2, Rate = isLooping ? 3 : 0, Offset = new(0, 0.15f, 0), Life = 0.7f, Size = RingSize * 0.8f, EndSize = RingSize * 1.15f, IsFlat = true, FadeIn = 0.2f,
                StaysWithObject = true, Shape = SpriteShape.Ring, Layer = SpriteLayer.Ground, Additive = 0.8f, Intensity = 1.6f, Bright = color, EndBright = color.Fade(0), Dark = color,
            },
        ],
        IsLooping = isLooping,
        PlaysWhenShown = false,
    }));
}
