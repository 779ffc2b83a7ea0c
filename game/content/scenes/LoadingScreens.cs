using Orvane.UI;

/// <summary>What covers the game while a scene changes.</summary>
public static class LoadingScreens
{
    private static readonly BoxStyle s_night = new(Color.Rgb(0x1A2740), Color.Rgb(0x070C16), 0);

    public static Template Standard => Template.Of("loading-screen", o =>
    {
        o.SurvivesSceneChanges = true;
        o.Add(new Canvas { SortingLayer = "UI", SortingOrder = 10_000 });
        var fade = o.Add(new Group());
        var fader = o.Add(new ScreenSpaceCanvasScreenFader { Duration = 0.25f, CanvasGroup = fade });

        SceneObject picture = o.Part("Picture").Fill();
        var visibility = picture.Add(new Group());
        picture.Panel(s_night).Fill().CatchesPointer = true;
        SceneObject splashes = picture.Part("Splash screens").Fill();
        Image ring = picture.Picture(LoadingRing.Sign, Theme.Shine).At(Side.BottomRight, 72, 72, 84, 84);
        ring.Object.Add(new Turning { DegreesPerSecond = -220 });

        o.Add(new Orvane.UI.LoadingScreen { Visibility = visibility, Indicator = ring.Object, SplashScreenHolder = splashes, Fader = fader });
    });
}
