public sealed class InterstitialsController : Component
{
    public const int FIRST_LEVELS_NO_ADS_COUNT = 5;

    /// <summary>Whether a clip may come between two scenes. <see cref="InterstitialAdObserver"/> has rules of its own.</summary>
    public static bool StatusInterstitialByScene(int currentSceneIndex, int toSceneIndex) => true;
}
