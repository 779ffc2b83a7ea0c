using Orvane.UI;

/// <summary>Screens that cover the game during scene changes.</summary>
public static class LoadingScreens
{
    /// <summary>Open ring, so that its rotation is visible.</summary>
    private static readonly Icon s_ring = Icon.Of("Loading ring", point => Shapes.Ring(point, 50, 50, 38, 6, 0, 0.75f));

    private static readonly Color s_tone = Color.Rgb(0xFFC896);

    public static Template Standard => Template.Of("loading-screen", o =>
    {
        o.SurvivesSceneChanges = true;
        o.Add(new Canvas { SortingLayer = "UI", SortingOrder = 10_000 });
        var fade = o.Add(new Group());
        var fader = o.Add(new ScreenSpaceCanvasScreenFader { Duration = 0.25f, CanvasGroup = fade });

        SceneObject picture = o.Group("Picture").Fill();
        var visibility = picture.Add(new Group());
        picture.Dusk().Color = Color.Rgb(0xF0C4B0);         // darker than at the start, because a brief bright picture would look like a flash
        picture.Logo(44, Side.Left).At(Side.BottomLeft, 64, 48, 500, 64);
        SceneObject splashes = picture.Group("Splash screens").Fill();
        SceneObject indicator = picture.Group("Indicator").At(Side.BottomRight, 64, 48, 400, 64);
        indicator.Picture(s_ring, s_tone).At(Side.Right, 0, 0, 64, 64).Object.Add(new Turning { DegreesPerSecond = -220 });
        indicator.Label("Loading", Theme.Heading with { Color = s_tone }, Side.Right).Fill(right: 88);         // for slow computers, where the ring can stand still for a second

        o.Add(new Orvane.UI.LoadingScreen { Visibility = visibility, Indicator = indicator, SplashScreenHolder = splashes, Fader = fader });
    });
}
