namespace Engine.Audio.Synthesis;

/// <summary>Material of a struck object: its partial tones, their volumes, and how much faster the high ones fade.</summary>
public sealed record Material(double[] Ratios, double[] Levels, double Damping)
{
    public static readonly Material Wood = new([1, 2.57, 4.1, 5.3, 7.2], [1, 0.5, 0.3, 0.18, 0.1], 1.1);
    public static readonly Material Plank = new([1, 1.58, 2.42, 3.31, 4.7, 6.1], [1, 0.8, 0.55, 0.4, 0.25, 0.15], 1.2);
    public static readonly Material Concrete = new([1, 1.72, 2.9, 4.4], [1, 0.6, 0.3, 0.15], 1.4);
    public static readonly Material Bar = new([1, 2.756, 5.404, 8.933], [1, 0.35, 0.15, 0.05], 1.0);
    public static readonly Material Sheet = new(
        [1, 1.43, 1.92, 2.27, 2.61, 3.05, 3.72, 4.3, 5.1, 5.9, 6.8, 7.9],
        [1, 0.9, 0.8, 0.8, 0.7, 0.6, 0.5, 0.45, 0.35, 0.3, 0.2, 0.15], 0.7);

    /// <summary>A tuned bar, as of a marimba, for notes.</summary>
    public static readonly Material Key = new([1, 2.0, 3.98, 6.1, 9.3], [1, 0.10, 0.42, 0.07, 0.12], 0.8);
    public static readonly Material Disc = new([1, 1.73, 2.33, 3.91, 4.11, 6.3], [1, 0.7, 0.6, 0.35, 0.3, 0.1], 0.6);
    public static readonly Material Glass = new([1, 2.32, 4.25, 6.63], [1, 0.5, 0.3, 0.12], 0.5);
    public static readonly Material Skin = new([1, 1.59, 2.14, 2.3, 2.65, 2.92, 3.5], [1, 0.6, 0.4, 0.3, 0.25, 0.2, 0.1], 0.9);
}
