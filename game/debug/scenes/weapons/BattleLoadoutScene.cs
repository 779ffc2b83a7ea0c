/// <summary>Assigns turrets to the slots and starts the real battle. A click fills the selected slot, and the wheel changes the level.</summary>
/// <remarks>Keeps its selection after the battle.</remarks>
public sealed class BattleLoadoutScene : DeveloperScene
{
    public override IEnumerable<View> Views =>
    [
        new View(Arrange: () => TurretRange.FormsOf(3).Take(1).Concat(TurretRange.FormsOf(7).Skip(2)).ForEach(Board.Choose)),
        new View("abilities", Arrange: () => Board.Object.AllInChildren<Toggle>()[1].IsOn = true),
    ];

    private static LoadoutBoard Board => TurretRange.ActiveRoots.Select(root => root.Get<LoadoutBoard>()).OfType<LoadoutBoard>().Single();

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.NextFrame;
        FakeMouse.Click(Board.Object.FindDepthFirst("Chain Coil")!);
        Game.Current.Pointers.Turn(4);
        Game.Current.Keyboard.Tap(Key.Enter);
        yield return Wait.Until(() => TurretSlot.Instances.Count > 0 && TurretSlot.Instances[0].GunInSlot() is { level: > 0 });
        Check(TurretSlot.Instances[0].GunInSlot() is { level: 5, weapon.ItemName: "Chain Coil" }, "The clicked turret is in the battle, with the level set by the mouse wheel.");

        yield return Wait.RealSeconds(2);
        yield return Wait.For(Game.Current.Scenes.Persistent.Container.Get<ISceneLoader>().LoadSceneAsync(SceneNames.Menu));
        yield return Wait.RealSeconds(1);
        Check(Game.Current.Scenes.Active.Name == Name && Loadout.InSlot(0)?.ItemName == "Chain Coil", "Leaving the battle returns to this scene.");
    }

    protected override void Build(Scene scene)
    {
        if (!ProgressManager.Instance.Exists())
        {
            ManagersStarter.All.Instantiate();
            Game.Current.Scenes.Persistent.Container.Get<ISceneLoader>().SceneLoadedAndActivated += ComeBack;
        }
        Cameras.Battle.Instantiate();
        Cameras.Sun.Instantiate();
        Grounds.VioletDust.Instantiate();
        scene.Add("Board", o =>
        {
            o.Add(new Canvas());
            o.Add(new LoadoutBoard());
        });
    }

    private void ComeBack(SceneLoadingArgs args)
    {
        if (Game.Current.Scenes.Active.Name != SceneNames.Battle)
            Game.Current.Scenes.Load(Template);
    }
}
