namespace Orvane.Core;

/// <summary>Pictures to look at while the loading screen is up.</summary>
public interface ISplashScreen
{
    SceneObject SetSplashScreen(Template template);

    void RemoveSplashScreen(Template template);
}
