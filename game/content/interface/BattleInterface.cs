/// <summary>User interface of a battle, from back to front.</summary>
public static class BattleInterface
{
    /// <summary>Adds only what follows the units: health bars and damage numbers.</summary>
    public static void BuildMarks(SceneObject o)
    {
        o.Add(new Canvas { Reference = new Vector2(1680, 1080) });       // as narrow as the bars allow, so that they stay large at 4:3
        o.Group("Health bars").Add(new HealthBarLayer());
        o.Group("Damage numbers").Add(new MainCanvas());
    }

    public static void Build(SceneObject o)
    {
        BuildMarks(o);
        SceneObject bars = o.Group("Resources");
        SceneObject actions = BattleBars.Build(bars);
        Notices.Build(bars.Group("Notices"), toastSeconds: 1.5f);         // whoever presses keys in vain must still see the battle
        o.Add(new UIManager
        {
            skillsPanel = actions,
            pauseButton = bars.Button(Icons.Pause, inset: 18).At(Side.TopRight, Theme.Edge, 24, 72, 72).WithKey(Key.Escape, isDisplayOnly: true),
            pausePanel = BattlePause.Build(o.Group("Pause").Hidden()),
            endGamePanel = BattleEnd.Build(o.Group("End").Hidden()).Object,
        });
        o.AddClickSounds();
    }
}
