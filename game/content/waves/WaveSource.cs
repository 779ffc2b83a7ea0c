/// <summary>Says where the enemies of some waves come from.</summary>
public sealed record WaveSource(int FromWave, int ToWave, WaveSource.Origins Origin)
{
    public enum Origins
    {
        /// <summary>Each group in <see cref="Waves"/> that allows the wave comes four times, in random order.</summary>
        Mixed,

        /// <summary>The wave is in <see cref="AuthoredWaves"/>.</summary>
        Authored,

        /// <summary>Groups of <see cref="Waves"/> in three acts, with two dangers among them. <see cref="DangerousWaves"/> creates it.</summary>
        Dangerous,
    }

    /// <summary>Max number of groups beside the dangers. Fewer come if few kinds of groups allow the wave, because each comes at most four times.</summary>
    public int Groups { get; private init; }

    /// <summary>The danger that comes first, and its amount.</summary>
    public (Danger Danger, int Amount) First { get; private init; }

    /// <summary>The danger that comes second, and its amount.</summary>
    public (Danger Danger, int Amount) Second { get; private init; }

    public static WaveSource Mixed(int fromWave, int? toWave = null) => new(fromWave, toWave ?? fromWave, Origins.Mixed);

    public static WaveSource Authored(int fromWave, int? toWave = null) => new(fromWave, toWave ?? fromWave, Origins.Authored);

    public static WaveSource Dangerous(int wave, int groups, (Danger Danger, int Amount) first, (Danger Danger, int Amount) second) =>
        new(wave, wave, Origins.Dangerous) { Groups = groups, First = first, Second = second };

    public bool Contains(int wave) => FromWave <= wave && wave <= ToWave;
}
