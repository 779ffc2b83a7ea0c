/// <summary>
/// Lets random input loose on the whole game, and closes and reopens the program at random moments. Fails on a logged error, on a screen
/// without a way out, on a reward that is paid twice or lost, on a town that does not show what the save has, and on a save that differs after
/// reopening.
/// </summary>
public sealed class RandomPlay : IDisposable
{
    private const int ActionsBetweenChecks = 400, MostActionsBetweenClosings = 1500, FirstLateWave = 10, LastLateWave = 60;

    private readonly RandomNumbers _chance;
    private readonly MemoryFolder _folder = new();
    private readonly SettableDates _dates = new();
    private readonly RewardCheck _rewards = new();
    private readonly Queue<string> _latestInput = [];
    private HeadlessGame _game = null!;
    private RandomInput _input = null!;
    private Dictionary<string, string> _saved = [];         // when the window was closed
    private double _earlierSeconds;
    private int _actions;
    private int _closing;

    /// <param name="seed">The same seed plays the same game.</param>
    /// <param name="isLate">True: starts with a late save. False: starts with a new one.</param>
    public RandomPlay(int seed, bool isLate)
    {
        _chance = new RandomNumbers((ulong)seed);
        _dates.Now += TimeSpan.FromSeconds(seed);           // the random numbers depend on the date
        Start();
        if (isLate)
        {
            TutorialCache tutorials = _game.Scenes.Persistent.Container.Get<PlayerCache>().TutorialCache;
            tutorials.BeginGameTutorial.IsCompleted.Value = true;
            tutorials.BuyWeaponTutorial.IsCompleted.Value = true;
            new WayHome(_game).Go();
            Advance();
            SceneLoader.Instance.LoadSceneAsync(SceneNames.Menu).Forget();
        }
    }

    /// <summary>Total playing time in minutes.</summary>
    public double Minutes => (_earlierSeconds + _game.Clock.RealNow) / 60;

    public string LatestInput => string.Join("; ", _latestInput);

    /// <summary>Called when the base is visible and all panels are closed.</summary>
    public event Action? CameHome;

    public void Play(double minutes)
    {
        for (double end = Minutes + minutes; Minutes < end;)
        {
            _input.Act();
            _actions++;
            if (_game.Window.IsClosed || _actions == _closing)
            {
                Reopen();
            }
            else if (_actions % ActionsBetweenChecks == 0)
            {
                CheckTown();
                CameHome?.Invoke();
            }
        }
    }

    /// <summary>Checks town and save once more. A short game may end before the first regular check.</summary>
    public void Finish()
    {
        CheckTown();
        Reopen();
    }

    public void Dispose() => _game.Dispose();

    private void CheckTown()
    {
        new WayHome(_game).Go();
        TownCheck.Run();
    }

    private void Advance()
    {
        int wave = _chance.Range(FirstLateWave, LastLateWave + 1);
        ProgressManager progress = ProgressManager.Instance;
        progress.SetCurrentWave(wave);
        progress.SaveResources(100_000, 1000);
        Loadout.EquipFor(wave);
        foreach (ShopBuilding building in ProgressManager.Buildings)
            Loadout.Equip(building, level: 10);
    }

    private void Start()
    {
        _game = new HeadlessGame(BootstrapInstaller.Install, _folder, _dates);
        _game.Drawing += _ => _rewards.Update();
        _game.Window.Closed += _ => _saved = ReadSave();
        _game.Scenes.Load(InitScenes.InitScene);
        _input = new RandomInput(_game, _chance, _latestInput);
        _closing = _actions + _chance.Range(1, MostActionsBetweenClosings);
    }

    private void Reopen()
    {
        _game.Window.Close();
        _rewards.Close();
        _earlierSeconds += _game.Clock.RealNow;
        _game.Dispose();
        _dates.Now += TimeSpan.FromMinutes(_chance.Range(0, 3) == 0 ? 1200 : 1);
        Start();
        Dictionary<string, string> read = ReadSave();
        string[] changed = [.. _saved.Where(entry => read.GetValueOrDefault(entry.Key) != entry.Value).Select(entry => $"{entry.Key} was {entry.Value} and is {read.GetValueOrDefault(entry.Key)}")];
        if (changed.Length > 0)
            throw new CheckFailedException($"The save has changed while the program was closed: {string.Join(", ", changed)}");
    }

    private Dictionary<string, string> ReadSave() => _game.Scenes.Persistent.Container.Get<StorageContainer>().Query<IObservableProperty>()
        .Where(property => !property.HasSkipStorageTag()).GroupBy(property => property.Path).ToDictionary(group => group.Key, group => $"{group.First().Value}");
}
