using Engine.Audio.Synthesis;

/// <summary>Both music tracks over their whole length.</summary>
public sealed class MusicScene : DeveloperScene
{
    private const int Sections = 12;

    private readonly SoundCache _cache = new(DataFolder.OfSounds(new Options()));
    private readonly Dictionary<string, SoundFigures> _figures = [];

    protected override void Build(Scene scene)
    {
        scene.Add("Interface", root =>
        {
            root.Add(new Canvas());
            Stack tracks = root.Panel(new BoxStyle(Color.Rgb(0x17243A), Color.Rgb(0x0B1322), 0)).Column(20).Fill(40, 20, 40, 20);
            foreach ((string name, Func<Track> compose) in new[] { ("menu", (Func<Track>)MenuTrack.Compose), ("battle", BattleTrack.Compose) })
            {
                Samples samples = WaveReader.ReadAll(_cache.GetTrack(name, compose));
                SoundFigures figures = _figures[name] = new SoundFigures(samples);
                SceneObject chart = tracks.Group(name).Sized(grow: 1);
                chart.Label(name, Theme.Heading).Wide(Side.Top, 0, 44);
                string text = $"{samples.Count / Samples.Rate} s   {figures.Rms:0.0} dB RMS   {figures.MeanLoudness:0.0} LUFS   peak {figures.Peak:0.0} dB   loops at the green line";
                chart.Label(text, Theme.Body, Side.Right).Wide(Side.Top, 4, 40);
                chart.AddChild("Chart", o =>
                {
                    o.Add(new Area());
                    o.Add(new TrackChart(samples, figures, Sections));
                }).Fill(top: 52);
            }
        });
    }

    public override IEnumerator<Wait> Steps()
    {
        CheckTrack(_figures["menu"], rms: -27);
        CheckTrack(_figures["battle"], rms: -29);
        foreach (Track track in new[] { MenuTrack.Compose(), BattleTrack.Compose() })
        {
            string? rub = Clashes.FindRubs(track, beats: 2.1).FirstOrDefault();
            Check(rub is null, $"No two notes are dissonant. {rub}");
        }
        yield break;
    }

    private static void CheckTrack(SoundFigures figures, double rms)
    {
        double[] loudness = figures.LoudnessOverTime;
        Check(Math.Abs(figures.Rms - rms) < 1, $"The track has the planned loudness, not {figures.Rms:0.0} dB.");
        Check(!Enumerable.Range(0, loudness.Length - 20).Any(i => loudness.AsSpan(i, 20).IndexOfAnyExceptInRange(double.MinValue, -45) < 0), "The track has no silence of 2 s.");
        Check(figures.Joint < 1.2, "The track loops without an audible cut.");

        // Compares four parts of each section, because an increasing volume differs from a constantly high one.
        const int Parts = 4;
        double[][] parts = [.. Enumerable.Range(0, Sections * Parts).Select(i => figures.Bands(3, figures.Length / Parts / Sections * i, figures.Length / Parts / Sections * (i + 1)))];
        for (int i = 0; i < Sections; i++)
        {
            for (int j = 0; j < i; j++)
            {
                double difference = Enumerable.Range(0, Parts).Average(part => parts[i * Parts + part].Zip(parts[j * Parts + part], (a, b) => Math.Abs(a - b)).Average());
                Check(difference > 1.5, $"Sections {j + 1} and {i + 1} differ, by {difference:0.0} dB.");
            }
        }
    }
}
