public sealed class InterstitialsController : Component
{
    public const int FIRST_LEVELS_NO_ADS_COUNT = 5;

    /// <summary>Returns true if a clip may be shown between two scenes. <see cref="InterstitialAdObserver"/> has its own rules.</summary>
    public static bool StatusInterstitialByScene(int currentSceneIndex, int toSceneIndex) => true;
}
