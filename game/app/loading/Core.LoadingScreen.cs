namespace Orvane.Core;

/// <summary>The loading screen, for code that the container does not make.</summary>
public sealed class LoadingScreen
{
    public LoadingScreen(ILoadingScreen loadingScreen) => Instance = loadingScreen;

    static LoadingScreen() => Statics.ResetWith(() => Instance = null!);

    public static ILoadingScreen Instance { get; private set; } = null!;
}
