/// <summary>Plays the whole game from an empty data folder, only through pointer and keys. It reads the game's state and never writes it.</summary>
public sealed class Campaign : IDisposable
{
    public const int LastWave = 50;

    private const int LossesToGiveUp = 5, MostBattles = 400, DayStart = 18, CrystalsToKeep = 100, BonusFactor = 3;
    private const float SessionLength = 30 * 60, LongestBattle = 15 * 60;

    /// <summary>A date in the past, so that the save can be continued by hand.</summary>
    private static readonly DateTimeOffset s_firstDay = new(2025, 1, 1, DayStart, 0, 0, TimeSpan.Zero);

    private readonly RandomNumbers _chance;
    private readonly Func<IFolder> _openFolder;
    private readonly SettableDates _dates;
    private readonly Dictionary<string, int> _givenUpAt = [];        // lost zones, and the wave at that time
    private readonly Dictionary<string, int> _wishes = [];           // new turrets and buildings that are too expensive, and the number of battles since they were unlocked
    private HeadlessGame _game = null!;
    private PlayerHand _hand = null!;
    private TownShelf _shelf = null!;
    private ClipViewer _clips = null!;
    private decimal _savings;
    private int _lastIncome;

    /// <param name="player">Strategy of the player.</param>
    /// <param name="seed">Seed for the player's aim and the game's random numbers.</param>
    /// <param name="openFolder">Opens the data folder at each start of the program. Null: the data stays in memory.</param>
    public Campaign(CampaignPlayer player, int seed = 1, Func<IFolder>? openFolder = null)
    {
        Player = player;
        _chance = new RandomNumbers((ulong)seed);
        var memory = new MemoryFolder();
        _openFolder = openFolder ?? (() => memory);
        _dates = new SettableDates { Now = s_firstDay.AddSeconds(seed) };           // the random numbers depend on the date
        Start();
    }

    public CampaignPlayer Player { get; }

    public List<BattleRecord> Battles { get; } = [];

    /// <summary>Days on which the game was played.</summary>
    public int Days { get; private set; } = 1;

    public bool IsWon => Wave > LastWave && MoonTrip.IsTaken;

    /// <summary>True if the player has given up after several defeats in the same battle.</summary>
    public bool IsStuck => LossesInARow >= LossesToGiveUp;

    public int LossesInARow => Battles.AsEnumerable().Reverse().TakeWhile(battle => !battle.IsWon && battle.Place == Battles[^1].Place).Count();

    /// <summary>Wave in which the first skill was bought. 0: none.</summary>
    public int FirstSkill { get; private set; }

    /// <summary>Wave in which the first squad was bought. 0: none.</summary>
    public int FirstSquad { get; private set; }

    /// <summary>Wave in which a turret first evolved. 0: none.</summary>
    public int FirstEvolution { get; private set; }

    /// <summary>Turret or building with the most battles between its unlocking and its purchase.</summary>
    public (string Name, int Battles) LongestWait { get; private set; }

    private static ProgressManager Progress => ProgressManager.Instance;

    private ITutorialRunner Tutorials => _game.Scenes.Persistent.Container.Get<ITutorialRunner>();

    private static int Wave => Progress.StorageContainer.GameProgress.CurrentWave.Value;

    /// <summary>Plays until <paramref name="goesOn"/> returns false, a battle has been lost five times in a row, or 400 battles are over.</summary>
    public void Play(Func<BattleRecord, bool> goesOn)
    {
        bool canGoOn = true;
        while (canGoOn && Battles.Count < MostBattles)
        {
            if (_game.Clock.RealNow > SessionLength)
                Reopen();
            BattleRecord record = PlayRound();
            Battles.Add(record);
            canGoOn = goesOn(record) && !IsStuck;
        }
    }

    /// <summary>Closes the program, and starts it again on the next day.</summary>
    public void Reopen()
    {
        Dispose();
        _dates.Now = _dates.Now.Date.AddDays(1).AddHours(DayStart);
        Days++;
        Start();
    }

    /// <summary>Closes the program, which saves the progress.</summary>
    public void Dispose()
    {
        _game.Window.RequestClose();
        _game.Dispose();
    }

    private void Start()
    {
        _game = new HeadlessGame(BootstrapInstaller.Install, _openFolder(), _dates);
        _game.Scenes.Load(InitScenes.InitScene);
        _hand = new PlayerHand(_game);
        _shelf = new TownShelf(_hand);
        _clips = new ClipViewer(_hand, Player.WatchesClips);
        _hand.WaitFor(() => Tutorials.IsAnyTutorialRunning || (_game.Scenes.Active.Name == SceneNames.Menu && LoadingScreen.Instance.IsFullHided), "the start");
    }

    /// <summary>Completes a running tutorial, because it locks all other controls.</summary>
    private void FollowTutorials()
    {
        do
        {
            if (Tutorials.IsAnyTutorialRunning)
                new WayHome(_game).Go();
            _hand.WaitFor(() => Tutorials.IsAnyTutorialRunning || LoadingScreen.Instance.IsFullHided, "the scene after a tutorial");
        }
        while (Tutorials.IsAnyTutorialRunning);
    }

    /// <summary>Visits the town, and then plays a battle.</summary>
    private BattleRecord PlayRound()
    {
        FollowTutorials();
        Money before = ClipViewer.Held, paidBefore = _clips.Paid;
        new GiftCollector(_hand, _shelf, _clips).TakeAll();
        if (MoonTrip.IsOpen && MoonTrip.HasGold)
        {
            var collecting = new MoonTrip(_game, _hand);
            collecting.Go();
            collecting.TakeGold();
            collecting.ReturnHome();
        }
        Money income = ClipViewer.Held - before, gifts = income - (_clips.Paid - paidBefore);
        Offer[] offers = [.. _shelf.All()];
        CountWaits(offers);
        List<string> bought = Shop(income.Gold);
        decimal held = Progress.GetPlayerCoins(), wanted = _shelf.All().Where(offer => offer.Currency == CurrencyType.Gold).Select(offer => offer.Worth).DefaultIfEmpty().Max();

        MapZoneData? zone = MoonTrip.IsOpen ? MoonTrip.Open(Wave).FirstOrDefault(zone => _givenUpAt.GetValueOrDefault(zone.Guid, -1) < Wave) : null;
        int wave = zone?.RequiredWave ?? Wave;
        if (zone is not null)
        {
            var trip = new MoonTrip(_game, _hand);
            trip.Go();
            trip.Attack(zone);
        }
        else
        {
            _hand.Tap(Key.Enter, wait: 0);
        }

        BattleRecord record = Fight() with
        {
            Wave = wave, Zone = zone?.Guid ?? "",
            Gifts = gifts, Clips = _clips.Paid - paidBefore, GoldHeld = held, IdleGold = (float)Math.Max(0, held - wanted) / Math.Max(1, _lastIncome),
            CouldBuy = offers.Any(offer => offer.IsPayable), Bought = bought,
        };
        _lastIncome = record.Gold;
        if (zone is not null)
        {
            _hand.WaitForScene(SceneNames.Moon);
            new MoonTrip(_game, _hand).ReturnHome();
            if (!record.IsWon)
                _givenUpAt[zone.Guid] = Wave;
        }
        else
        {
            _hand.WaitForScene(SceneNames.Menu);
        }
        return record;
    }

    private void CountWaits(Offer[] offers)
    {
        foreach (Offer offer in offers.Where(offer => offer.IsMilestone))
        {
            int waited = _wishes.GetValueOrDefault(offer.Name);
            if (waited > LongestWait.Battles)
                LongestWait = (offer.Name, waited);
            _wishes[offer.Name] = offer.IsPayable ? int.MinValue : waited + 1;
        }
    }

    /// <summary>Buys new items as soon as possible, and saves half of the income for them. Spends the rest on the levels that improve most for their price.</summary>
    private List<string> Shop(decimal gifts)
    {
        var bought = new List<string>();
        _savings = Math.Min(_savings, Progress.GetPlayerCoins()) + ((gifts + _lastIncome) / 2);
        while (Choose() is { } offer)
        {
            decimal before = offer.Held;
            offer.Take();
            FollowTutorials();
            _shelf.GoHome();
            if (offer.Price > 0 && offer.Held == before)
                throw new CheckFailedException($"{offer.Name} could not be bought.");
            bought.Add(offer.Name);
            NoteFirsts(offer);
        }
        return bought;
    }

    private void NoteFirsts(Offer offer)
    {
        if (FirstEvolution == 0 && offer.Kind == Offer.Kinds.Evolution)
            FirstEvolution = Wave;
        if (FirstSkill == 0 && ProgressManager.Skills.Any(skill => skill.IsBought()))
            FirstSkill = Wave;
        if (FirstSquad == 0 && Progress.PrefabsProvider.Troops.Any(troop => troop.IsBought()))
            FirstSquad = Wave;
    }

    private Offer? Choose()
    {
        Offer[] offers = [.. _shelf.All()];
        if (!Player.Buys)
            return offers.FirstOrDefault(offer => offer.Price == 0);
        Offer[] jewels = [.. offers.Where(offer => offer.Currency == CurrencyType.Crystal)], gold = [.. offers.Except(jewels)];
        if ((jewels.Where(offer => offer.Kind == Offer.Kinds.Evolution).MinBy(offer => offer.Price) ?? jewels.MinBy(offer => offer.Price + CrystalsToKeep)) is { } jewel
            && jewel.Held >= jewel.Price + (jewel.Kind == Offer.Kinds.Evolution ? 0 : CrystalsToKeep))
        {
            return jewel;
        }

        // After a defeat all money is spent on levels, first on those of weapons. Replacements have to wait.
        bool hasLost = Battles.Count > 0 && !Battles[^1].IsWon;
        Offer? goal = gold.Where(offer => !offer.IsLevel).MinBy(offer => offer.Kind == Offer.Kinds.Turret ? offer.Worth / 2 : offer.Worth);
        if (goal is not null && goal.Held >= goal.Worth && !(hasLost && goal.Worth > goal.Price))
        {
            _savings = 0;
            return goal;
        }
        decimal free = Progress.GetPlayerCoins() - (goal is null || hasLost ? 0 : Math.Min(_savings, goal.Worth));
        return gold.Where(offer => offer.IsLevel && offer.Price <= free).OrderBy(offer => hasLost && offer.Kind != Offer.Kinds.GunLevel).ThenBy(offer => (float)offer.Price / offer.Growth).FirstOrDefault();
    }

    private BattleRecord Fight()
    {
        _hand.WaitFor(() => _game.Scenes.Active.Name == SceneNames.Battle && LoadingScreen.Instance.IsFullHided && MainBuilding.Instance.Exists(), "the battle");
        double start = _game.Clock.RealNow;
        var fighter = new BattleFighter(_game, _chance);
        var watcher = new BattleWatcher(_game);
        while (!global::Battles.IsOver)
        {
            if (_game.Clock.RealNow - start > LongestBattle)
                throw new CheckFailedException($"The battle of wave {Progress.GetCurrentWave()} does not end. Enemies: "
                    + string.Join(", ", EnemyManager.Instance!.ActiveEnemies.Take(5).Select(enemy => $"{enemy.Object.Name} at {enemy.Position}")));
            if (Tutorials.IsAnyTutorialRunning)
                new WayHome(_game).FollowTutorials();
            else if (Player.Fights)
                fighter.Play();
            else
                _game.RunFrames();
            watcher.Update();
        }
        fighter.LetGo();

        bool isWon = EnemySpawner.Instance!.gameWon;
        int lost = watcher.TurretsLost;
        float? enemyBaseTime = watcher.EnemyBaseTime / BattleWatcher.FirstPass;
        EndGamePanel panel = ResourceManager.Instance!.endPanel;
        _hand.WaitFor(() => panel.continueButton.Object.IsActive, "the end panel");
        _game.Run(1);
        int gold = ResourceManager.Instance.FinalGoldReward;
        decimal crystals = Progress.GetPlayerCrystals();
        float seconds = (float)(_game.Clock.RealNow - start);
        _hand.Click(panel.continueButton, wait: 0.1f);
        if (panel.watchButton.Object.IsActive)
            AnswerOffer(panel, gold);
        return new BattleRecord
        {
            Wave = 0, IsWon = isWon, Seconds = seconds, Gold = gold, Crystals = (int)(Progress.GetPlayerCrystals() - crystals),
            BaseLeft = isWon ? watcher.BaseLeft : 0, TurretsLost = lost, TurretsFell = watcher.TurretsFell, FirstDamage = watcher.FirstDamage, Damage = watcher.Damage,
            ShareOfTurrets = watcher.ShareOfTurrets, ShareOfGun = watcher.ShareOfGun,
            MostLarge = watcher.MostLarge, BossAlone = watcher.BossAlone, Ending = watcher.Seconds - BattleWatcher.FirstPass, EnemyBaseTime = enemyBaseTime,
        };
    }

    /// <summary>Declines the clip if the next one in the shop pays more.</summary>
    private void AnswerOffer(EndGamePanel panel, int gold)
    {
        _game.Run(1.2f);
        bool isAccepted = _clips.CanWatch && gold * BonusFactor >= GiftCollector.ShopOffer;
        if (isAccepted)
            _clips.Watch(panel.watchButton);
        else
            _hand.Click(panel.xButton);
        _game.Run(0.5f);
        Money before = ClipViewer.Held;
        _hand.Click(panel.getButton, wait: 0.1f);
        if (isAccepted)
            _clips.Count((ClipViewer.Held - before) * BonusFactor / (1 + BonusFactor));
    }
}
