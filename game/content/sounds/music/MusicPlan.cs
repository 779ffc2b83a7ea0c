using Engine.Audio.Synthesis;

/// <summary>
/// Shared structure of both tracks: 192 bars, twelve sections of 16, and one chord per two bars. Both tracks play in sync, so a
/// change between menu and battle keeps the chord and the position in the melody.
/// </summary>
public static class MusicPlan
{
    public const int Bars = 192;
    public const int ChordBeats = 8;
    public const double Seconds = Bars * 4 * Track.BeatSeconds;

    /// <summary>Chords for the battle.</summary>
    public static readonly Chord[] Chords = Chord.Row(
        """
        Dm  G/D   Dm  G/D    F     C/E  Dm     Am    | home, still: the Dorian sway between D minor and G
        Bb  F/A   Gm  Dm/F   Bb    C    Dm     Dm    | the theme, over a bass that walks down
        F   C     Gm  Bb     F     C/E  Dm     C     | open country, almost major
        Am  G/B   C   Dm     F     G    Am     C     | the long climb
        Dm  Dm/C  Bb  Gm     Dm/F  Gm   Asus4  A     | deep and quiet; the only true dominant of the piece
        Dm  F     C   G      Dm    F    Bb     C     | everybody
        Dm  Em    F   G      Am    Em/G F      G     | the second half begins brighter, with chords one step apart
        F   Am/E  Dm  Bb     F/A   Gm   Csus4  C     | the second theme, in F major
        Gm  Bb    Dm/A Am    Gm    F    Em     Am    | far away from home
        Dm  F     G   Bb     C     Dm   Em     Am    | another climb, by larger steps
        Am  F     C   G/B    Am    Dm   F      G     | the second theme again, in A minor
        Dm  C     Bb  F/A    Gm    Dm/F C/E    Am    | the way home, down the whole scale
        """);

    /// <summary>The same chords with additional soft notes, for the menu.</summary>
    public static readonly Chord[] Calm = Chord.Row(
        """
        Dm7    G/D    Dm7    G/D     Fmaj9  C/E    Dm7     Am7
        Bb69   F/A    Gm9    Dm7/F   Bb69   Cadd9  Dm7     Dmadd9
        F69    Cadd9  Gm9    Bb69    Fadd9  C/E    Dm9     Cadd9
        Am7    G/B    Cadd9  Dm9     Fmaj7  G6     Am7     Cadd9
        Dm7    Dm/C   Bb69   Gm9     Dm7/F  Gm7    A7sus4  A7
        Dm7    F69    Cadd9  G6      Dm7    F69    Bb69    Cadd9
        Dm7    Em7    Fmaj7  G6      Am7    Em7/G  F69     G6
        Fadd9  Am7/E  Dm9    Bb69    F/A    Gm9    C7sus4  Cadd9
        Gm9    Bb69   Dm7/A  Am7     Gm7    F69    Em7     Am7
        Dm9    F69    G6     Bb69    Cadd9  Dm7    Em7     Am7
        Am7    F69    Cadd9  G/B     Am7    Dm9    Fmaj7   G6
        Dm7    Cadd9  Bb69   F/A     Gm9    Dm7/F  C/E     Am7
        """);
}
