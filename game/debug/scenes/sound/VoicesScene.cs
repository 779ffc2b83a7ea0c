using Engine.Audio.Synthesis;

/// <summary>Plain tones on all 64 voices, and everything that can be done to them.</summary>
public sealed class VoicesScene : DeveloperScene
{
    private const float ToneSeconds = 1;

    /// <summary>Two notes sound well together in any order.</summary>
    private static readonly int[] s_scale = [0, 2, 4, 7, 9];

    private readonly SoundCache _cache = new(DataFolder.OfSounds(new Options()));
    private readonly SoundClip[] _tones = [.. Enumerable.Range(0, Voices.Cap).Select(Tone)];
    private readonly VoiceTile[] _tiles = new VoiceTile[Voices.Cap];
    private SoundStream? _track;
    private float _pitch = 1;

    private static Voices Player => Game.Current.Voices;

    public override IEnumerable<View> Views => [new View(Arrange: () => PlayAll(isLoop: true))];

    protected override void Build(Scene scene)
    {
        scene.Add("Interface", root =>
        {
            root.Add(new Canvas());
            Image sheet = root.Panel(new BoxStyle(Color.Rgb(0x17243A), Color.Rgb(0x0B1322), 0));
            Stack controls = sheet.Column(20).Tall(Side.Left, 60, 560, 60, 60);
            AddButton(controls, "64 tones at once", () => PlayAll(isLoop: false));
            AddButton(controls, "64 loops at once", () => PlayAll(isLoop: true));
            AddButton(controls, "Pause", () => Player.PauseAll(Player.Effects));
            AddButton(controls, "Go on", () => Player.ResumeAll(Player.Effects));
            AddButton(controls, "Stop", () => Player.StopAll(Player.Effects));
            AddButton(controls, "Music on, music off", ToggleTrack);
            AddSlider(controls, "Pitch", 0.5f, 2, 1, value => ForAll(voice => voice.Pitch = _pitch = value));
            AddSlider(controls, "Volume", 0, 1, 1, value => ForAll(voice => voice.Volume = value));
            foreach (AudioChannel channel in new[] { Player.Master, Player.Music, Player.Effects })
                AddSlider(controls, channel.Name, -40, 0, 0, value => channel.Decibels = value);

            Grid tiles = sheet.Grid(new Vector2(124, 104), 16).Fill(720, 60, 60, 60);
            for (int i = 0; i < _tiles.Length; i++)
                tiles.Object.AddChild("Voice", o => _tiles[i] = o.Add(new VoiceTile()));
        });
    }

    public override IEnumerator<Wait> Steps()
    {
        PlayAll(isLoop: true);
        float all = Listen();
        Check(Player.PlayingCount == Voices.Cap && all > 0.1f, "64 voices sound at once.");
        ForAll(voice => voice.Volume = 0.1f);
        Check(Listen() < all / 2, "They become quieter.");

        Player.PauseAll(Player.Effects);
        Listen();
        Check(Listen() == 0, "A pause silences them.");
        Check(!Player.Play(_tones[0]).IsPlaying, "Loops never give way.");
        _tiles[0].Voice.Stop();
        Voice click = Player.Play(_tones[0], isLoop: true, channel: Player.Music);
        Check(Listen() > 0.01f, "What is played in the pause is heard.");
        Player.Music.Decibels = -200;
        Listen();
        Check(Listen() < 0.0001f, "Its channel silences it.");
        Player.Music.Decibels = 0;
        click.Stop();

        Player.StopAll(Player.Effects);
        Voice early = Player.Play(_tones[1], pitch: 2);
        yield return Wait.RealSeconds((ToneSeconds / 2) + 0.02f);
        Check(!early.IsPlaying, "An octave higher it is over in half the time.");
        Voice stranger = Player.Play(_tones[2]);
        early.Stop();
        Check(stranger.IsPlaying, "A handle that was kept too long silences nobody.");
        stranger.Stop();

        ToggleTrack();
        Check(SpinWait.SpinUntil(() => _track!.SecondsAhead > 1, TimeSpan.FromSeconds(20)), "A track is read ahead.");
        Listen();
        Check(Listen() > 0.001f, "The track is heard.");
        ToggleTrack();
    }

    /// <summary>The loudness of the next tenth of a second.</summary>
    private static float Listen()
    {
        var output = new float[Samples.Rate / 5];
        Player.Render(output);
        return MathF.Sqrt(output.Average(sample => sample * sample));
    }

    private static SoundClip Tone(int number)
    {
        double hz = Pitch.Hz(38 + s_scale[number % s_scale.Length] + (12 * (number / s_scale.Length % 4)));
        var recipe = new Recipe($"tone {number}", ToneSeconds, -30, take => take.Tone(hz, Table.Round).Hold(0.05, 0.7, 0.25));
        return new SoundClip(recipe.Name, ToneSeconds) { Samples = recipe.Render(0) };
    }

    private static void AddButton(Stack controls, string text, Action action) => controls.Button(text, action, ButtonStyle.Secondary).Sized(height: 64);

    private static void AddSlider(Stack controls, string text, float from, float to, float value, Action<float> change)
    {
        Stack row = controls.Row().Sized(width: 560, height: 50);
        row.Label(text, Theme.Strong).Sized(width: 130);
        row.Slider(value, from, to).Sized(grow: 1).Changed += change;
    }

    private void PlayAll(bool isLoop)
    {
        for (int i = 0; i < _tiles.Length; i++)
            _tiles[i].Voice = Player.Play(_tones[i], (i % 8 + 1) / 8f, _pitch, isLoop);
    }

    private void ForAll(Action<Voice> action)
    {
        foreach (VoiceTile tile in _tiles)
            action(tile.Voice);
    }

    private void ToggleTrack()
    {
        _track?.Dispose();
        _track = _track is null ? Player.Stream(_cache.GetTrack("menu", MenuTrack.Compose)) : null;
    }
}
