/// <summary>
/// Starts any tutorial for a player who can start it and has completed all others. Keys: Page Up and Page Down choose the tutorial, Home
/// restarts it, End enables the <see cref="Follower"/>.
/// </summary>
public sealed class GuidesScene : DeveloperScene
{
    private const int BeginGame = 0, BuyWeapon = 1, BuildOperationsCenter = 2, UseSkill = 3, WaveProgress = 4, ConquerMode = 5;

    private Follower _follower = null!;
    private int _index = BeginGame;
    private bool _isStarted;

    public override IEnumerable<View> Views =>
    [
        View("slot", BuyWeapon, "Tutorial-WeaponMenuSlot"),
        View("card", BuyWeapon, "Tutorial-WeaponScroll-ButtonPointerPosition"),
        View("purchase", BuyWeapon, "Tutorial-Cannon-Buy-Pointer"),
        View("button", BuyWeapon, "Tutorial-Play-Button-PointingPosition"),
        View("rock", BuildOperationsCenter, "Tutorial-BuildingSlot-Center"),
        View("reward", WaveProgress, "tutorial-item-pointer-position"),
        View("track", WaveProgress, "tutorial-wave-progress-button-position"),
        View("town", BuildOperationsCenter, "Tutorial-ToTownButton-PointerPosition"),
        View("building", BuildOperationsCenter, "Tutorial-ButtonPointerPosition") with { Seconds = 14 },
        View("skill", UseSkill, "Tutorial-SkillButton-PointerTarget") with { Seconds = 25 },
        View("worlds", ConquerMode, "World Map-ipointer-position") with { Seconds = 14 },
        View("planet", ConquerMode, "planet-moon") with { Seconds = 14 },
        View("travel", ConquerMode, "planet-ui-tutorial-Button-pointer-position") with { Seconds = 18 },
        View("zone", ConquerMode, "to-battle-button-pointer-position") with { Seconds = 32 },
    ];

    private static Container Services => Game.Current.Scenes.Persistent.Container;

    private static ProgressManager Progress => ProgressManager.Instance;

    private static TutorialCache Marks => Progress.StorageContainer.PlayerCache.TutorialCache;

    private static TutorialCollection Tutorials => Progress.TutorialCollection!;

    /// <summary>Completes every tutorial after the two scripted battles by following its hints.</summary>
    public override IEnumerator<Wait> Steps()
    {
        _follower.IsEnabled = true;
        foreach (int index in new[] { WaveProgress, BuildOperationsCenter, UseSkill, ConquerMode })
        {
            Start(index);
            yield return Wait.Until(() => Tutorials[index].IsCompleted && !Services.Get<ITutorialRunner>().IsAnyTutorialRunning);
            yield return Wait.Until(() => LoadingScreen.Instance.IsFullHided);
            foreach (Control control in TransformExtensions.FindInterfacesOfType<Control>())
                Check(control.IsInteractable, $"{control.Path} is unlocked after {Tutorials[index]}.");
        }
    }

    protected override void Build(Scene scene)
    {
        _isStarted = false;
        ManagersStarter.All.Instantiate();
        _follower = Follower.Add();
        _follower.IsEnabled = false;
        Game.Current.Scenes.Persistent.Add("Keys", o => o.Add(new Keys(this)));
    }

    private View View(string name, int index, string key) => new(name, 9, () =>
    {
        _index = index;
        _follower.IsEnabled = true;
        Game.Current.Scenes.Persistent.Add("Stop", o => o.Add(new StopAt(_follower, key)));
    });

    private void Start(int index)
    {
        _index = index;
        _isStarted = true;
        foreach (ITutorialScenario running in Services.Get<ITutorialRunner>().RunningTutorials)
            running.CancelTutorial();
        Marks.CompleteAll();
        Marks.Query<SimpleTutorialScenarioCache>().ElementAt(index).IsCompleted.Value = false;

        if (index == UseSkill)
            Loadout.Equip(ProgressManager.Skills[0]);
        if (index == ConquerMode)
            Loadout.Equip(ProgressManager.Buildings.OfType<ShopRadarTower>().Single());
        int wave = index switch { BeginGame => 1, BuyWeapon => 2, WaveProgress => 4, BuildOperationsCenter => 5, _ => 9 };
        Progress.SetCurrentWave(wave);
        if (index == BeginGame)
            Services.Get<ITutorialRunner>().Run(Tutorials.BeginGameTutorial);
        else if (index == UseSkill)
            Battles.Start(wave, gunLevel: 4).Forget();
        else
            Towns.Open(wave, gold: 500, crystals: 0).Forget();
    }

    private sealed class Keys(GuidesScene scene) : Component
    {
        /// <summary>Starts a tutorial two frames later, because a view chooses its own after the first frame.</summary>
        protected override void OnFirstFrame() => this.InvokeAfterFrames(2, () =>
        {
            if (!scene._isStarted)
                scene.Start(scene._index);
        });

        protected override void OnUpdate()
        {
            Keyboard keys = Game.Current.Keyboard;
            scene._follower.IsEnabled ^= keys.IsPressed(Key.End);
            int step = (keys.IsPressed(Key.PageDown) ? 1 : 0) - (keys.IsPressed(Key.PageUp) ? 1 : 0);
            if (step != 0 || keys.IsPressed(Key.Home))
                scene.Start((scene._index + step + 6) % 6);
        }
    }

    /// <summary>Stops the follower when the hand points at an object with this key. On a map, a press beside the target shows the dimming.</summary>
    private sealed class StopAt(Follower follower, string key) : Component
    {
        protected override void OnUpdate()
        {
            if (Follower.FindHand()?.Target?.Get<TutorialTarget>()?.Key != key)
                return;
            follower.IsEnabled = false;
            if (!LoadingScreen.Instance.IsFullHided || UICutoutImage.Instance!.Object.IsActive)
                return;
            Game.Current.Pointers.Move(new Vector2(Game.Current.Window.Width / 2f, 20));
            Game.Current.Pointers.Press();
            Game.Current.Pointers.Release();
        }
    }
}
