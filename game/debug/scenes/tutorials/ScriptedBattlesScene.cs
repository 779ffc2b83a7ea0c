/// <summary>The two scripted battles of a new player, played by a <see cref="Gunner"/>. Keys: 1 and 2 start a battle, G switches the gunner on and off.</summary>
public sealed class ScriptedBattlesScene : DeveloperScene
{
    private const string First = SceneNames.FirstTutorialBattle, Second = SceneNames.SecondTutorialBattle;

    /// <summary>Share of the gun's damage for a beginner, who misses with three of four bullets.</summary>
    private const float Beginner = 0.25f;

    private Gunner _gunner = null!;
    private string _battle = First;

    public override IEnumerable<View> Views =>
    [
        new View("landing", 2.9f, () => Choose(First, isShooting: false)),
        new View("hint", 25, () => Choose(First, isShooting: false)),
        new View("horde", 20, () => Choose(First, isShooting: true)),
        new View("ability", 25, () => Choose(Second, isShooting: true)),
    ];

    private static ITutotrialScene Battle => (ITutotrialScene?)TutorialFirstScene.Instance ?? TutorialLevel.Instance!;

    private static int Enemies => EnemyManager.Instance!.GetActiveCount();

    public override IEnumerator<Wait> Steps()
    {
        foreach ((string battle, float damage, double longest) in new[] { (First, 1, 40), (First, Beginner, 45), (Second, 1, 40), (Second, Beginner, 45) })
        {
            Choose(battle, isShooting: true);
            yield return Wait.For(Load());
            string end = "";
            Battle.LevelWin = () => end = "won";
            Battle.LevelLost = () => end = "lost";
            yield return Wait.Until(() => Enemies > 0);
            double start = Game.Current.Clock.Now;
            MainGun.Instance!.BaseDamageScaler[nameof(Beginner)] = damage;
            while (end.Length == 0)
            {
                yield return Wait.NextFrame;
                if (battle != Second || !EventManager.IsGamePaused)
                    continue;
                TurretSlot.Instances[0].Press();
                yield return Wait.RealSeconds(0.5f);
            }
            double seconds = Game.Current.Clock.Now - start;
            Check(end == "won" && seconds >= 25 && seconds <= longest, $"{battle} with {damage:P0} of the damage is won after 25 to {longest} seconds, not {end} after {seconds:0}.");
        }

        Choose(First, isShooting: false);
        yield return Wait.For(Load());
        yield return Wait.Until(() => EventManager.IsGamePaused);
        int enemies = Enemies;
        yield return Wait.Seconds(5);
        Check(Enemies == enemies && Battles.BaseHealth == 1, "While the hint is shown, no enemy appears or attacks.");
        EventManager.Instance!.PauseGame(false);
        yield return Wait.Until(() => Battles.BaseHealth == 0);
    }

    protected override void Build(Scene scene)
    {
        ManagersStarter.All.Instantiate();
        _gunner = Gunner.Add();
        Game.Current.Scenes.Persistent.Add("Keys", o => o.Add(new Keys(this)));
    }

    private void Choose(string battle, bool isShooting) => (_battle, _gunner.IsEnabled) = (battle, isShooting);

    private Task Load()
    {
        Loadout.EquipTurret(ProgressManager.Weapons[0], slot: 0);
        return Game.Current.Scenes.Persistent.Container.Get<ISceneLoader>().LoadSceneAsync(_battle);
    }

    private sealed class Keys(ScriptedBattlesScene scene) : Component
    {
        /// <summary>Starts a battle two frames later, because a view chooses its own after the first frame.</summary>
        protected override void OnFirstFrame() => this.InvokeAfterFrames(2, () => scene.Load().Forget());

        protected override void OnUpdate()
        {
            Keyboard keys = Game.Current.Keyboard;
            scene._gunner.IsEnabled ^= keys.IsPressed(Key.G);
            if (!keys.IsPressed(Key.D1) && !keys.IsPressed(Key.D2))
                return;
            scene._battle = keys.IsPressed(Key.D1) ? First : Second;
            scene.Load().Forget();
        }
    }
}
