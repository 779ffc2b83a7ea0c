/// <summary>Says where the enemies of some waves come from.</summary>
public sealed record WaveSource(int FromWave, int ToWave, WaveSource.Origins Origin)
{
    public enum Origins
    {
        /// <summary>Each group in <see cref="Waves"/> that allows the wave comes four times, in random order.</summary>
        Mixed,

        /// <summary>The wave is in <see cref="AuthoredWaves"/>.</summary>
        Authored,

        /// <summary>Groups of <see cref="Waves"/> in three acts, with a danger between them and another one at the end. <see cref="RushWaves"/> creates it.</summary>
        Rush,
    }

    /// <summary>Number of groups beside the dangers.</summary>
    public int Groups { get; private init; }

    /// <summary>Danger in the middle of the wave, and its amount.</summary>
    public (Danger Danger, int Amount) Middle { get; private init; }

    /// <summary>Danger at the end of the wave, and its amount.</summary>
    public (Danger Danger, int Amount) End { get; private init; }

    public static WaveSource Mixed(int fromWave, int? toWave = null) => new(fromWave, toWave ?? fromWave, Origins.Mixed);

    public static WaveSource Authored(int fromWave, int? toWave = null) => new(fromWave, toWave ?? fromWave, Origins.Authored);

    public static WaveSource Rush(int wave, int groups, (Danger Danger, int Amount) middle, (Danger Danger, int Amount) end) =>
        new(wave, wave, Origins.Rush) { Groups = groups, Middle = middle, End = end };

    public bool Contains(int wave) => FromWave <= wave && wave <= ToWave;
}
