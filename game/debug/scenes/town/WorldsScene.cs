/// <summary>The planets in space. Uses the keys of <see cref="TownKeys"/>.</summary>
public sealed class WorldsScene : TownSceneBase
{
    public override IEnumerable<View> Views => [new("chosen", 2, () => Then(() => FakeMouse.Click(Moon)))];

    private static PlanetView Moon => Game.Current.Scenes.Active.AllInChildren<PlanetView>()[0];

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.Until(() => IsOpen);
        FakeMouse.Click(Moon);
        yield return Wait.Seconds(0.3f);
        Check(Moon is { IsSelected: true, Outline.IsOutlined: true } && Moon.UI.ProgressLabel.Text == "0/8", "A click selects the Moon and shows its progress.");
    }

    protected override Task Open() => Towns.Load(SceneNames.Worlds);
}
