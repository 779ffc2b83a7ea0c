using Orvane.IngameDebug;

/// <summary>The debug panel over an empty field.</summary>
public sealed class DebugPanelScene : DeveloperScene
{
    public override IEnumerable<View> Views =>
    [
        .. new[] { "Console", "Pools", "Default", "Money", "Conditions", "Load", "Gizmos", "Tutorial", "Camera & Shadows", "Danger", "Other" }
            .Select(page => new View(page.Split(' ')[0].ToLowerInvariant(), Arrange: () => Choose(page))),
    ];

    protected override void Install(Container container) => DebugPanelInstaller.Install(container);

    protected override void Build(Scene scene)
    {
        ManagersStarter.All.Instantiate();
        Showroom.Furnish(scene, 20);
        scene.Add("Messages", o => o.Add(new FirstFrameCall(() =>
        {
            Game.Current.Scenes.Active.Container.Get<DebugPanel>().Object.SurvivesSceneChanges = false;
            ObjectPools.Fill(AimMarks.Arrow, 5);
            Log log = Game.Current.Log;
            log.Info("Some information");
            log.Warning("A warning that is long enough to need a second line, because it tells at great length what has happened, where that was, and what to do about it");
        })));
    }

    private static void Choose(string page)
    {
        DebugPanel panel = Game.Current.Scenes.Active.Container.Get<DebugPanel>();
        panel._toggle.IsOn = true;
        panel._togglesParent.AllInChildren<Toggle>().Find(tab => tab.Object.GetInChildren<Label>()!.Text == page)!.IsOn = true;
    }
}
