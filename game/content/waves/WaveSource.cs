/// <summary>Says where the enemies of some waves come from.</summary>
public sealed record WaveSource(int FromWave, int ToWave, WaveSource.Origins Origin)
{
    public enum Origins
    {
        /// <summary>Each group in <see cref="Waves"/> that allows the wave comes four times, in random order.</summary>
        Mixed,

        /// <summary>The wave is in <see cref="AuthoredWaves"/>.</summary>
        Authored,

        /// <summary>Groups of <see cref="Waves"/> in three acts, with two dangers among them. <see cref="RushWaves"/> creates it.</summary>
        Rush,
    }

    /// <summary>Number of groups beside the dangers.</summary>
    public int Groups { get; private init; }

    /// <summary>Danger in the first half of the wave, and its amount.</summary>
    public (Danger Danger, int Amount) First { get; private init; }

    /// <summary>Danger in the second half of the wave, and its amount.</summary>
    public (Danger Danger, int Amount) Second { get; private init; }

    public static WaveSource Mixed(int fromWave, int? toWave = null) => new(fromWave, toWave ?? fromWave, Origins.Mixed);

    public static WaveSource Authored(int fromWave, int? toWave = null) => new(fromWave, toWave ?? fromWave, Origins.Authored);

    public static WaveSource Rush(int wave, int groups, (Danger Danger, int Amount) first, (Danger Danger, int Amount) second) =>
        new(wave, wave, Origins.Rush) { Groups = groups, First = first, Second = second };

    public bool Contains(int wave) => FromWave <= wave && wave <= ToWave;
}
