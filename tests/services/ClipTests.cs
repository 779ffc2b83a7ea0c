using Tests.App;
using Tests.Battle;
using Tests.Town;

namespace Tests.Services;

public sealed class ClipTests
{
    private static EndGamePanel Panel => RunningBattle.Find<EndGamePanel>();

    private static IEnumerable<ShopItem> Items => ProgressManager.Instance.PrefabsProvider.ItemsLists.SelectMany(items => items);

    private static Clip? OpenClip => Game.Current.Scenes.Persistent.Roots.Select(root => root.GetInChildren<Clip>()).FirstOrDefault(clip => clip is not null);

    [Theory]
    [InlineData(8.1f, 400)]
    [InlineData(5, 100)]
    public void Clip_watched_to_its_end_pays_four_times_the_reward(float seconds, int paid)
    {
        using var battle = new RunningBattle(() =>
        {
            ManagersStarter.StartClips();
            ProgressManager.Instance.SaveResources(0, 0);
        });
        ResourceManager.Instance!.AddGoldReward(100);
        EnemySpawner.Instance!.Win();
        battle.Game.Run(4.2f);
        battle.Click(Panel.continueButton);
        battle.Game.Run(1.2f);

        battle.Game.Keyboard.Tap(Key.Escape);       // in the frame of the click: it must not decline the offer
        battle.Click(Panel.watchButton);
        Clip clip = OpenClip!;
        Assert.False(Items.First(item => item.ItemName == clip.Name.Text).IsBought());
        battle.Game.Run(0.5f);
        Assert.Same(clip.Cover.Object, battle.Game.Pointers.Find(new Vector2(battle.Game.Window.Width, battle.Game.Window.Height) / 2));
        battle.Tap(Key.Enter);
        Assert.Equal((true, false), (Panel.xButton.Object.IsActive, Panel.getButton.Object.IsActive));

        battle.Game.Run(seconds - 0.9f);
        battle.Tap(Key.Escape);
        Assert.Null(OpenClip);
        battle.Click(Panel.getButton);
        Assert.Equal(paid, ProgressManager.Instance.GetPlayerCoins());
    }

    [Fact]
    public void The_clip_of_a_building_keeps_its_own_pavement()
    {
        using var town = new RunningTown(wave: 12);
        Vector3 middle = ClipBattlefield.At(0, 0);
        ShopItem building = Items.First(item => item is ShopBuilding);
        SceneObject clip = ClipBattlefield.Build(building);
        town.Game.RunFrames(3);
        Assert.Equal(new Vector2(middle.X, middle.Z), Game.Current.Visuals.Ground?.Paving?.Center);

        clip.Destroy();
        town.Game.RunFrames(3);
        Assert.InRange(Game.Current.Visuals.Ground?.Paving?.Center.X ?? float.NaN, -200, 200);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(30)]
    [InlineData(100)]
    public void A_clip_that_is_skipped_leaves_nothing_behind(int frames)
    {
        using var town = new RunningTown(wave: 12);
        HashSet<string> shared = [.. town.Game.Scenes.Active.Roots.Select(root => root.Name), "DestroyablePoolsParent", "Explosions", "TickEffectsHolder"];
        var left = new List<string>();
        foreach (ShopItem item in Items.Where(item => item is not ShopMainBuilding))
        {
            Clip clip = town.Game.Scenes.Persistent.Add("Clip", o => Clip.Build(o, 6, Icons.Gift, () => item)).Get<Clip>()!;
            clip.Show();
            town.Game.RunFrames(frames);
            Assert.DoesNotContain(town.Game.Scenes.Active.Roots.ToArray(), root => root.Get<AlliesGroup>() is not null);       // it would outlive a clip that ends before its model is loaded
            clip.Skip.Click();
            town.Game.Run(0.5f);
            clip.Destroy();
            foreach (SceneObject root in town.Game.Scenes.Active.Roots.ToArray().Where(root => !shared.Contains(root.Name)))
            {
                left.Add($"{item.ItemName}: {root.Name}");
                root.Destroy();
            }
        }
        Assert.Empty(left);
    }

    [Fact]
    public void A_battle_that_loads_during_a_clip_has_enemies_after_it()
    {
        using HeadlessGame game = StartedGame.InMenu();
        game.RunUntil(() => AdManager.IsRewardedVideoReady);
        AdManager.ShowRewardedVideoWithCallback(MainMenu.Instance!, _ => { });
        SceneLoader.Instance.LoadSceneAsync(SceneNames.Battle).Forget();
        game.RunUntilUncovered(SceneNames.Battle);
        OpenClip!.Skip.Click();
        game.RunUntil(() => EnemyManager.Instance!.GetActiveCount() > 0);
    }

    [Fact]
    public void Each_caller_that_still_exists_gets_one_result()
    {
        var clips = new FakeClips();
        using var game = new HeadlessGame(container => container.Bind<IAdService>(clips));
        Component caller = Add(new FromAsyncThread()), leaving = Add(new FromAsyncThread());
        var answers = new List<string>();
        Add(new AdManager()).Init();
        Ask("none loaded", caller);
        Assert.Equal("none loaded: False", string.Join(", ", answers));

        clips.HasClips = true;
        game.Run(60.1f);
        Assert.True(AdManager.IsRewardedVideoReady);
        Ask("replaced", caller);
        Ask("watched", caller);
        clips.Shown!.End(isWatched: true);
        Assert.Single(answers);
        game.RunFrames(2);
        Ask("left", caller);
        clips.Shown.End(isWatched: false);
        game.RunFrames(2);
        Ask("failed", caller);
        clips.Shown.Fail();
        game.RunFrames(2);
        Ask("gone", leaving);
        leaving.Object.Destroy();
        game.RunFrames();
        clips.Shown.End(isWatched: true);
        game.RunFrames(2);
        Assert.Equal("none loaded: False, watched: True, left: False, failed: False", string.Join(", ", answers));

        T Add<T>(T component) where T : Component
        {
            game.Scenes.Persistent.Add(typeof(T).Name, o => o.Add(component));
            return component;
        }

        void Ask(string name, Component from) => AdManager.ShowRewardedVideoWithCallback(from, isEarned => answers.Add($"{name}: {isEarned}"));
    }

    [Theory]
    [InlineData(3, false)]
    [InlineData(4, true)]
    [InlineData(5, false)]
    [InlineData(6, true)]
    [InlineData(4, false, "no empty scene")]
    [InlineData(4, false, "no clip")]
    [InlineData(4, false, "no consent")]
    public void After_some_waves_a_clip_is_shown_before_the_town(int wave, bool hasClip, string? failure = null)
    {
        using var battle = new RunningBattle(() =>
        {
            Status_Scene.Inst.SetAcces_MediationAds(failure != "no consent");
            ManagersStarter.StartClips();
        });
        AdManager ads = AdManager.Instance!;
        Task ready = Battles.Start(wave);
        battle.RunUntil(() => ready.IsCompleted);
        battle.Loader.SceneLoadingRequested += args =>
        {
            if (args.ToScene != "EmptyScene" || failure is null or "no consent")
                return;
            ads.TimerShowInter = 1000;
            if (failure == "no empty scene")
                throw new KeyNotFoundException(failure);
        };
        ads.TimerShowInter = 0;
        ProgressManager.Instance.SetCurrentWave(wave + 1);      // the battle was won
        battle.Loader.LoadSceneAsync("MainScene", container => container.Bind("result")).Forget();

        float seconds = battle.RunUntil(() => battle.Game.Scenes.Active.Name == "MainScene");
        Assert.Equal((hasClip ? 1 : 0, hasClip), (AdManager.InterstitialsShowCount, seconds > 4));
        Assert.Equal("result", battle.Game.Scenes.Active.Container.Get<string>());
    }

    [Theory]
    [InlineData("60", 240)]
    [InlineData("61", 61)]
    [InlineData("129", 129)]
    [InlineData("130", 240)]
    [InlineData("soon", 240)]
    public void Time_between_two_clips_can_be_configured_within_limits(string text, int seconds)
    {
        using var game = new HeadlessGame(container => container.Bind<IAdService>(new FakeClips()));
        ServicesFile.Values = new Dictionary<string, string> { ["interTime"] = text };
        var ads = new AdManager();
        game.Scenes.Persistent.Add("Ads", o => o.Add(ads));
        ads.Init();
        Assert.Equal(seconds, ads.TimerShowInter);
    }

    private sealed class FakeClips : IAdService
    {
        public bool HasClips { get; set; }

        public FakeClip? Shown { get; set; }

        public void SetMediationConsent(bool isGranted) { }

        public Task Initialize() => Task.CompletedTask;

        public Task<IAd?> Load(AdRequest request) => Task.FromResult<IAd?>(HasClips ? new FakeClip(this) : null);

        public IBanner CreateBanner(Vector2 position, Vector2 size) => throw new NotSupportedException();
    }

    private sealed class FakeClip(FakeClips owner) : IAd
    {
        private Action? _rewardEarned;

        public event Action? Opened;

        public event Action? Closed;

        public event Action<string>? FailedToShow;

        public void Show(Action? rewardEarned = null)
        {
            (owner.Shown, _rewardEarned) = (this, rewardEarned);
            Opened?.Invoke();
        }

        public void Destroy() { }

        public void Fail() => FailedToShow?.Invoke("broken");

        public void End(bool isWatched)
        {
            if (isWatched)
                _rewardEarned?.Invoke();
            Closed?.Invoke();
        }
    }
}
