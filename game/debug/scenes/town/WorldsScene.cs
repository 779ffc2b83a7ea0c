/// <summary>The planets as seen from space, with the keys of the scene "Town".</summary>
public sealed class WorldsScene : DeveloperScene
{
    private Task _opening = null!;

    public override IEnumerable<View> Views => [new("chosen", 2, () => _opening.ContinueWith(_ => FakeMouse.Click(Moon), TaskScheduler.FromCurrentSynchronizationContext()))];

    private static PlanetView Moon => Game.Current.Scenes.Active.Roots.Select(root => root.GetInChildren<PlanetView>()).First(planet => planet is not null)!;

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.Until(() => _opening is { IsCompleted: true });
        FakeMouse.Click(Moon);
        yield return Wait.Seconds(0.3f);
        Check(Moon is { IsSelected: true, Outline.IsOutlined: true } && Moon.UI.ProgressLabel.Text == "0/8", "A click selects the Moon and shows its progress.");
    }

    protected override void Build(Scene scene)
    {
        TownKeys keys = ManagersStarter.All.Instantiate().Add(new TownKeys());
        Game.Current.Tweens.Call(keys, 0, () => _opening = Towns.Load("ConquerMapScene-Worlds"));
    }
}
