/// <summary>Says where the enemies of some waves come from.</summary>
public sealed record WaveSource(int FromWave, int ToWave, WaveSource.Origins Origin)
{
    public enum Origins
    {
        /// <summary>Each group in <see cref="Waves"/> that allows the wave comes four times, in random order.</summary>
        Mixed,

        /// <summary>The wave is in <see cref="AuthoredWaves"/>.</summary>
        Authored,

        /// <summary>Groups of <see cref="Waves"/> in three acts, with bombs between them, and then a rush. <see cref="RushWaves"/> creates it.</summary>
        Rush,
    }

    /// <summary>Enemies of the rush.</summary>
    public enum Endings
    {
        Bombs,

        /// <summary>Raptors and bombs.</summary>
        Raptors,

        /// <summary>Shield giants and bombs.</summary>
        Giants,

        /// <summary>Worms and bombs from the lower edge.</summary>
        Worms,
    }

    /// <summary>Number of groups before the rush.</summary>
    public int Groups { get; private init; }

    /// <summary>Number of bombs in each group in the middle of the wave.</summary>
    public int Bombs { get; private init; }

    /// <summary>Number of bombs in each group of the rush. Its other enemies grow with it.</summary>
    public int RushBombs { get; private init; }

    public Endings Ending { get; private init; }

    public static WaveSource Mixed(int fromWave, int? toWave = null) => new(fromWave, toWave ?? fromWave, Origins.Mixed);

    public static WaveSource Authored(int fromWave, int? toWave = null) => new(fromWave, toWave ?? fromWave, Origins.Authored);

    public static WaveSource Rush(int wave, int groups, int bombs, int rushBombs, Endings ending = Endings.Bombs) =>
        new(wave, wave, Origins.Rush) { Groups = groups, Bombs = bombs, RushBombs = rushBombs, Ending = ending };

    public bool Contains(int wave) => FromWave <= wave && wave <= ToWave;
}
