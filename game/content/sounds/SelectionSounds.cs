using Engine.Audio.Synthesis;
using static Engine.Audio.Synthesis.Curve;

/// <summary>Click sounds for parts of the base in the town.</summary>
public static class SelectionSounds
{
    private const double A3 = 220, D4 = 293.66, A4 = 440;

    /// <summary>Hollow tap on an empty slot.</summary>
    public static AudioEvent EmptySlot { get; } = new Recipe("turret-slot-empty", 0.2, -16, t =>
        (t.Struck(Material.Sheet, t.Near(262), 0.1, 0.0014) * 0.7 + t.Struck(Material.Wood, t.Near(D4 * 4), 0.08, 0.0006) * 1.6 + t.Thump(t.Near(120), 0.06, 1.6) * 0.4).Low(3000)) { Room = 0.12 };

    /// <summary>Servo motor and a bolt.</summary>
    public static AudioEvent Turret { get; } = new Recipe("turret-slot-filled", 0.3, -18, t =>
    {
        Wave servo = t.Tone(Glide(A3, D4, 0.1), Table.Bowed).Low(1300).Hit(0.02, 0.14) * 0.4;
        return servo + (t.Struck(Material.Bar, t.Near(A4), 0.12, 0.0008) * 0.5 + t.Struck(Material.Plank, t.Near(300), 0.05, 0.001)).After(0.09);
    }) { Room = 0.15 };

    /// <summary>Heavy door and a slow fifth.</summary>
    public static AudioEvent MainBuilding { get; } = new Recipe("base-selected", 1.4, -16, t =>
    {
        Wave hum = (t.Tone(D4 / 4, Table.Bowed) + t.Tone(A3 / 2, Table.Bowed) * 0.7 + t.Tone(D4, Table.Round) * 0.3).Low(900).Hit(0.12, 0.9);
        return hum * 0.6 + t.Thump(t.Near(82), 0.2, 1.8) + t.Struck(Material.Sheet, t.Near(150), 0.2, 0.002) * 0.3;
    }) { IsTuned = true, Room = 0.3 };
}
