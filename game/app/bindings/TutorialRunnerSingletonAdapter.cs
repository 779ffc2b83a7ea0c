namespace Orvane.Duskmere;

/// <summary>Static access to the tutorial runner, for code without injection.</summary>
public sealed class TutorialRunnerSingletonAdapter
{
    static TutorialRunnerSingletonAdapter() => Statics.ResetWith(() => Instance = null!);

    public TutorialRunnerSingletonAdapter(ITutorialRunner tutorialRunner) => Instance = tutorialRunner;

    public static ITutorialRunner Instance { get; private set; } = null!;
}
