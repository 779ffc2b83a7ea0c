namespace Orvane.Duskmere;

/// <summary>The runner of the tutorials, for code that the container does not make.</summary>
public sealed class TutorialRunnerSingletonAdapter
{
    static TutorialRunnerSingletonAdapter() => Statics.ResetWith(() => Instance = null!);

    public TutorialRunnerSingletonAdapter(ITutorialRunner tutorialRunner) => Instance = tutorialRunner;

    public static ITutorialRunner Instance { get; private set; } = null!;
}
