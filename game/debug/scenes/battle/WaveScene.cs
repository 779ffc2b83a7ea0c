/// <summary>The real battle, played by a <see cref="Gunner"/>. The arrow keys choose the wave and the gun's level, G switches the gunner on and off, and N starts a new battle.</summary>
public sealed class WaveScene : DeveloperScene
{
    private Gunner _gunner = null!;
    private Label _caption = null!;
    private Task _loading = null!;

    public int Wave { get; set; } = 1;
    public int GunLevel { get; set; } = 1;

    /// <summary>If false, the pointer is never pressed.</summary>
    public bool IsShooting { get; set; } = true;

    /// <summary>Several waves on all grounds, the stages of the journey, and a zone of the Moon.</summary>
    public override IEnumerable<View> Views =>
    [
        .. from ground in Enumerable.Range(1, Grounds.Choices.Count - 1)
           from moment in new (int Wave, int Seconds)[] { (1, 40), (5, 48), (20, 84), (45, 48) }
           select new View($"{moment.Wave}-{Grounds.Choices[ground].Name.Split(' ')[^1].ToLowerInvariant()}", moment.Seconds, () => PlayWithTurrets(moment.Wave, ground)),
        .. from moment in new (int Wave, int Seconds)[] { (10, 92), (12, 40), (20, 60), (25, 40), (35, 40), (37, 36), (40, 40) }
           select new View($"{moment.Wave}-journey", moment.Seconds, () => PlayWithTurrets(moment.Wave, ground: 0)),
        new View("moon", 45, () => Game.Current.Tweens.Call(_gunner, 4, () => PlayWithTurrets(wave: 40, ground: 0, ProgressManager.Instance.PrefabsProvider.Planets[0].Zones[6])).OnRealTime()),
        .. from ground in Enumerable.Range(0, Grounds.Choices.Count)
           from wave in new[] { 35, 46 }
           from moment in new (string Name, Func<bool> HasCome)[] { ("last-turret", HasLastTurretFallen), ("attacked-base", IsBaseAttacked) }
           select new View($"{moment.Name}-{wave}-ground{ground + 1}", 400, () => PlayWithSquads(wave, ground), moment.HasCome),
        new View("overrun", 40, () => Play(wave: 3, isShooting: false)),
    ];

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.For(_loading);
        for (int wave = 1; wave <= 3; wave++)
        {
            if (wave > 1)
                yield return Wait.For(Play(wave));
            yield return Wait.Until(() => Battles.IsOver);
            Check(EnemySpawner.Instance!.gameWon && Battles.BaseHealth >= 0.8f, $"The first gun wins wave {wave} with most of the base, not with {Battles.BaseHealth:P0}.");
        }

        yield return Wait.For(Play(8));
        yield return Wait.Until(() => Battles.IsOver);
        Check(EnemySpawner.Instance!.gameLost, $"The first gun alone loses wave 8, but the base still has {Battles.BaseHealth:P0} of its health.");

        yield return Wait.For(Play(1, isShooting: false));
        yield return Wait.Until(() => EnemyManager.Instance!.GetActiveCount() > 0);
        double start = Game.Current.Clock.Now;
        yield return Wait.Until(() => Battles.BaseHealth == 0);
        double seconds = Game.Current.Clock.Now - start;
        Check(seconds is >= 25 and <= 60, $"An undefended base is destroyed after 25 to 60 seconds, not after {seconds:0}.");
    }

    protected override void Build(Scene scene)
    {
        ManagersStarter.All.Instantiate();
        _gunner = Gunner.Add();
        Game.Current.Scenes.Persistent.Add("Keys", o =>
        {
            _caption = o.Add(new Canvas()).Label("", Theme.Caption).At(Side.Left, 24, 0, 400, 120);
            o.Add(new Keys(this));
        });
    }

    private static bool HasLastTurretFallen() => Battles.IsOver
        || (EnemyManager.Instance is { } enemies && enemies.GetActiveCount() > 0 && !TurretSlot.Instances.Any(slot => slot.GunInSlot() is { IsDemolished: false } gun && gun.Exists()));

    private static bool IsBaseAttacked() => HasLastTurretFallen() && Battles.BaseHealth < 0.6f;

    private Task Play(int wave, int gunLevel = 1, bool isShooting = true, MapZoneData? zone = null)
    {
        (Wave, GunLevel, IsShooting) = (wave, gunLevel, isShooting);
        _gunner.IsEnabled = isShooting;
        return Battles.Start(wave, gunLevel, zone);
    }

    private void PlayWithTurrets(int wave, int ground, MapZoneData? zone = null)
    {
        SettingsManager.Instance.SetChosenMap(ground);
        Play(wave, Loadout.EquipFor(wave), zone: zone);
    }

    private void PlayWithSquads(int wave, int ground)
    {
        _gunner.FieldsSquads = true;
        PlayWithTurrets(wave, ground);
    }

    private sealed class Keys(WaveScene scene) : Component
    {
        protected override void OnFirstFrame() => scene._loading = scene.Play(scene.Wave, scene.GunLevel, scene.IsShooting);

        protected override void OnUpdate()
        {
            Keyboard keys = Game.Current.Keyboard;
            if (keys.Strokes.IsEmpty)
                return;
            scene.Wave = Math.Max(1, scene.Wave + Change(Key.Left, Key.Right));
            scene.GunLevel = Math.Max(1, scene.GunLevel + Change(Key.Down, Key.Up));
            scene._gunner.IsEnabled = scene.IsShooting ^= keys.IsPressed(Key.G);
            if (keys.IsPressed(Key.N))
                OnFirstFrame();
            scene._caption.Text = $"Left, right: wave {scene.Wave}\nDown, up: gun level {scene.GunLevel}\nG: gunner {(scene.IsShooting ? "on" : "off")}\nN: new battle";

            int Change(Key less, Key more) => keys.Strokes.Count(more) - keys.Strokes.Count(less);
        }
    }
}
