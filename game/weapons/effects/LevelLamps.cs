/// <summary>Shows the level of a gun: one lamp for each level around its base, where the camera sees them. From level 9 on, the lamps change their colour one by one.</summary>
public sealed class LevelLamps : Visual
{
    private const int Lamps = 8;
    private const float Radius = 3.4f;
    private const float Spacing = 0.3f;         // angle in radians between two lamps
    private const float FlashSize = 2.5f, FlashTime = 0.8f;

    private static readonly Appearance[] s_colors = [.. new uint[] { 0xFFC61E, 0xFF4FD8, 0xFFFFFF }.Select(color => Appearance.Tinted(Color.Rgb(color)))];

    /// <summary>Returns the current level, because the town upgrades a gun that is already shown.</summary>
    public required Func<int> Level { get; init; }

    /// <summary>White, because the level defines the colour.</summary>
    public required Mesh Lamp { get; init; }

    /// <summary>Size of the lamps and of their distance from the middle. 1 fits a turret.</summary>
    public float Size { get; init; } = 1;

    /// <summary>Angle in radians by which the row is turned to the right, away from a barrel that would hide it.</summary>
    public float Turn { get; init; }

    private int _shownLevel;
    private double _raisedAt = double.NegativeInfinity;

    public override void Draw(IDrawList list)
    {
        int level = Level(), count = Math.Min(level, Lamps);
        if (level > _shownLevel && _shownLevel > 0)
            _raisedAt = Clock.Now;
        _shownLevel = level;
        float flash = 1 - MathF.Min(1, (float)(Clock.Now - _raisedAt) / FlashTime);
        for (int i = 0; i < count; i++)
        {
            float angle = Turn + ((i - ((count - 1) / 2f)) * Spacing);
            float growth = i == (level - 1) % Lamps ? float.Lerp(1, FlashSize, flash) : 1;          // the lamp of the newest level
            Matrix4x4 place = Matrix4x4.CreateScale(growth) * Matrix4x4.CreateTranslation(0, 0, -Radius) * Matrix4x4.CreateRotationY(-angle) * Matrix4x4.CreateScale(Size);
            place.Translation += Transform.RenderPosition;
            list.Add(Lamp, place, s_colors[Math.Min((level - 1 - i) / Lamps, s_colors.Length - 1)]);
        }
    }
}
