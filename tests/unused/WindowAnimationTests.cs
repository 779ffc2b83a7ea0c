using Tests.App.Windows;
using UIWindowManager.Adapters.Animations.Implementation;

namespace Tests.Unused;

public class WindowAnimationTests : IDisposable
{
    private readonly WindowFixture _windows = new();

    public static TheoryData<Action<SceneObject>> Animations =>
    [
        o =>
        {
            o.Add(new InstantOpen());
            o.Add(new InstantHide { DestroyWhenClosed = false });
        },
        o =>
        {
            o.Add(new ScaleOpenWithAlpha { FadeValue = 0.5f });
            o.Add(new ScaleHide { DestroyWhenClosed = false });
        },
        o => o.Add(new ScaleHide { DestroyWhenClosed = false }),
    ];

    public void Dispose() => _windows.Dispose();

    [Theory]
    [MemberData(nameof(Animations))]
    public void A_window_that_stays_in_the_scene_can_be_shown_again(Action<SceneObject> animations)
    {
        _windows.AddTemplate("again", animations);
        TestWindow window = _windows.Open("again");
        _windows.Close(window);
        Assert.True(window.Exists() && window.State == WindowState.Closed);

        window.ShowWindow(0.8f, 0.28f);
        window.ShowWindow(0.8f, 0.28f);         // a second request changes nothing
        _windows.Game.Run(1);
        Assert.Equal((WindowState.Opened, 1f), (window.State, window.Object.Children[0].Transform.LocalScale.X));
        Assert.Equal(2, _windows.Journal.Count(line => line == "again opening"));
    }

    [Fact]
    public void A_window_opens_its_panel_after_all_operations()
    {
        var journal = new List<string>();
        _windows.AddTemplate("waiting", o =>
        {
            var opening = o.Add(new WaitForOpen());
            opening.AddOperationForWait(Work("first"));
            opening.AddOperationForWait(Work("second"));
        });
        TestWindow window = _windows.Open("waiting");
        _windows.Game.Run(0.4f);                // the second operation still runs
        Assert.Equal((WindowState.Opening, 0f), (window.State, window.Object.Children[0].Transform.LocalScale.X));
        _windows.Game.Run(2);
        Assert.Equal((WindowState.Opened, 1f), (window.State, window.Object.Children[0].Transform.LocalScale.X));
        Assert.Equal(["first begins", "first ends", "second begins", "second ends"], journal);

        IEnumerator<Wait> Work(string name)
        {
            journal.Add($"{name} begins");
            yield return Wait.RealSeconds(0.5f);
            journal.Add($"{name} ends");
        }
    }
}
