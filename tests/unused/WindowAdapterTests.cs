using Tests.App.Windows;
using UIWindowManager.Adapters;

namespace Tests.Unused;

public class WindowAdapterTests : IDisposable
{
    private readonly WindowFixture _windows = new();

    public void Dispose() => _windows.Dispose();

    [Fact]
    public void Scene_objects_can_be_hidden_while_a_window_is_open()
    {
        Canvas bars = new(), purse = new();
        SceneObject button = new("Button");
        _windows.Game.Scenes.Active.Add("Interface", root =>
        {
            root.Add(new CanvasHider());
            root.AddChild("Bars", o => o.Add(bars));
            root.AddChild("Purse", o =>
            {
                o.Add(purse);
                o.Add(new IgnoreCanvasHider());
            });
            button.SetParent(root);
            button.Add(new ObjectHider { Target = button });
        });

        TestWindow first = _windows.Open("A"), second = _windows.Open("B");
        _windows.Close(second);
        Assert.Equal((false, true, false), (bars.IsEnabled, purse.IsEnabled, button.IsActive));
        _windows.Close(first);
        Assert.Equal((true, true, true), (bars.IsEnabled, purse.IsEnabled, button.IsActive));
    }

    [Fact]
    public void An_effect_is_drawn_above_its_own_window_and_below_the_next_one()
    {
        TestWindow window = _windows.Open("A");
        Canvas canvas = new();
        SceneObject effect = _windows.Game.Scenes.Active.Add("Coins", o =>
        {
            o.Add(canvas);
            o.Add(new WindowEffect());
        });
        Assert.Equal(window.SortingOrder.UpperSortingOrder + 10, canvas.SortingOrder);

        TestWindow next = _windows.Open("B");
        Assert.Equal(canvas.SortingOrder + 100, next.SortingOrder.LowerSortingOrder);
        effect.SetActive(false);
        _windows.Close(next);
        Assert.Same(window, WindowManager.Utility.SortingStack.Topmost);
    }

    [Fact]
    public void A_window_of_the_scene_can_be_registered_and_closed_like_others()
    {
        _windows.Game.Scenes.Active.Add("Window", o =>
        {
            o.Window("", 400, 300);
            o.Add(new SimpleWindow());
            o.Add(new RegisterExistingWindow { WindowResourcesPath = "Windows/Standing" });
        });
        Assert.True(WindowManager.Utility.IsWindowOpened(WindowHandler.FromAddress<AWindowBase>("Windows/Standing")));
        _windows.Game.Run(1);
        _windows.Game.Keyboard.Tap(Key.Escape);
        _windows.Game.Run(2);
        Assert.Equal(["Windows/Standing opening", "Windows/Standing opened", "Windows/Standing closing", "Windows/Standing closed"], _windows.Journal);
    }
}
