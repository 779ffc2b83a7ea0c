using Engine.Audio.Synthesis;

/// <summary>All sounds of the game with their measured properties and wave forms. A click plays a sound. Six guns can fire continuously.</summary>
public sealed class SoundsScene : DeveloperScene
{
    private const string ShotsPage = "Shots";

    private readonly Dictionary<string, SceneObject> _pages = [];
    private Gunfire _gunfire = null!;

    public override IEnumerable<View> Views => [.. GameSounds.Families.Select(family => family.Key).Prepend(ShotsPage).Select(page => new View(page, 0.1f, () => Show(page)))];

    /// <summary>Normal shot of each turret family.</summary>
    private static AudioEvent[] Shots =>
    [
        TurretSounds.Cannon, ShellSounds.Gun6, TurretSounds.Shotgun, TurretSounds.Crossbow, TurretLoops.Flame, TurretSounds.Mortar,
        TurretSounds.Ice, TurretSounds.Tesla, TurretSounds.Rocket, TurretSounds.Poison, TurretSounds.Magma, TurretSounds.Plasma,
    ];

    /// <summary>A separate channel, because the player may have muted the others.</summary>
    protected override void Install(Container container) => container.Bind(new Settings("sounds", "Sounds"));

    protected override void Build(Scene scene)
    {
        var cache = new SoundCache(DataFolder.OfSounds(new Options()));
        Parallel.ForEach(GameSounds.All.DistinctBy(sound => sound.AudioClips), sound => sound.Fill(cache.Get(sound.Recipe!, sound.AudioClips.Length)));

        scene.Add("Interface", root =>
        {
            root.Add(new Canvas());
            Image sheet = root.Panel(new BoxStyle(Color.Rgb(0x17243A), Color.Rgb(0x0B1322), 0));
            Grid tabs = sheet.Grid(new Vector2(176, 44), 8).Wide(Side.Top, 12, 96, 40, 40);
            tabs.Object.Add(new ToggleGroup());
            AddPage(sheet, tabs, ShotsPage, Shots, new Vector2(906, 104), seconds: 1);
            foreach (IGrouping<string, AudioEvent> family in GameSounds.Families)
                AddPage(sheet, tabs, family.Key, family, new Vector2(446, 104), seconds: 0);
            tabs.Button("Fire", () => _gunfire.IsEnabled = !_gunfire.IsEnabled);
        });
        Show(_pages.Keys.First());
        scene.Add("Guns", o => _gunfire = o.Add(new Gunfire { IsEnabled = false }));
    }

    public override IEnumerator<Wait> Steps()
    {
        foreach (AudioEvent sound in GameSounds.All)
        {
            var figures = new SoundFigures(sound.AudioClips[0].Samples!);
            Check(figures.Peak < -4, $"{sound.Recipe!.Name} is not too loud.");
            Check(!sound.Recipe.IsLoop || figures.Joint < 1, $"{sound.Recipe.Name} loops without a click.");
        }

        Voices voices = Game.Current.Voices;
        var output = new float[2 * (int)(HeadlessGame.FrameLength * Samples.Rate)];
        int maxVoices = 0;
        float peak = 0;
        _gunfire.IsEnabled = true;
        for (int frame = 0; frame * HeadlessGame.FrameLength < 60; frame++)
        {
            yield return Wait.NextFrame;
            voices.Render(output);
            maxVoices = Math.Max(maxVoices, voices.PlayingCount);
            peak = MathF.Max(peak, output.Max(MathF.Abs));
        }
        Check(maxVoices is > 3 and < Voices.Cap / 2, $"Six guns leave free voices, but use {maxVoices}.");
        Check(peak is > 0.1f and < 0.7f, $"Six guns together are not too loud, but reach {peak}.");
    }

    /// <param name="sheet">Parent of the page.</param>
    /// <param name="tabs">Parent of the button that shows the page.</param>
    /// <param name="name">Name of the page.</param>
    /// <param name="sounds">Sounds of the page, one for each cell.</param>
    /// <param name="cell">Size of a cell.</param>
    /// <param name="seconds">Seconds per cell, so that lengths can be compared. Longer sounds are compressed. 0: every sound fills its cell.</param>
    private void AddPage(Image sheet, Grid tabs, string name, IEnumerable<AudioEvent> sounds, Vector2 cell, float seconds)
    {
        tabs.Button(name.Replace("Sounds", ""), () => Show(name), ButtonStyle.Secondary);
        Grid page = sheet.Grid(cell, 14).Fill(40, 116, 40, 20);
        foreach (AudioEvent sound in sounds)
            AddCell(page, sound, seconds);
        _pages[name] = page.Object;
    }

    private static void AddCell(Grid page, AudioEvent sound, float seconds)
    {
        SoundClip clip = sound.AudioClips[0];
        var figures = new SoundFigures(clip.Samples!);
        Button cell = page.Button("", () => Game.Current.Voices.Play(clip, pitch: sound.Pitch.Middle), ButtonStyle.Secondary);
        cell.Label(clip.Name, Theme.Strong).Wide(Side.Top, 8, 32, 16, 236).SmallestSize = 14;
        cell.Label($"{clip.Seconds:0.00} s   {figures.Peak:0} dB   {figures.Loudness:0} LUFS", Theme.Caption with { Size = 18 }, Side.Right).Wide(Side.Top, 8, 32, 16, 16);
        cell.Object.AddChild("Wave form", o =>
        {
            o.Add(new Area());
            o.Add(new WaveForm { Samples = clip.Samples!, Color = Theme.Shine, Share = clip.Seconds / MathF.Max(seconds, clip.Seconds) });
        }).Wide(Side.Bottom, 12, 48, 16, 16);
    }

    private void Show(string family)
    {
        foreach ((string name, SceneObject page) in _pages)
            page.SetActive(name == family);
    }
}
