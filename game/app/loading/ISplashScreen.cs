namespace Orvane.Core;

/// <summary>Pictures on the loading screen.</summary>
public interface ISplashScreen
{
    SceneObject SetSplashScreen(Template template);

    void RemoveSplashScreen(Template template);
}
