namespace Orvane.Core;

/// <summary>Static access to the loading screen, for code without injection.</summary>
public sealed class LoadingScreen
{
    public LoadingScreen(ILoadingScreen loadingScreen) => Instance = loadingScreen;

    static LoadingScreen() => Statics.ResetWith(() => Instance = null!);

    public static ILoadingScreen Instance { get; private set; } = null!;
}
