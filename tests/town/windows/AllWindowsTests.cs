using System.Reflection;

namespace Tests.Town.Windows;

public class AllWindowsTests
{
    /// <summary>Windows that need no data from their caller.</summary>
    public static TheoryData<string> Names =>
        [.. typeof(WindowHandlers).GetProperties().Select(property => property.Name).Where(name => !name.StartsWith("Conquer", StringComparison.Ordinal))];

    [Theory]
    [MemberData(nameof(Names))]
    public void Every_control_of_a_window_can_be_pressed_and_the_menu_is_usable_afterwards(string name)
    {
        using var town = new RunningTown(wave: 12, gold: 10_000, crystals: 500);
        town.Game.Window.Closing += static closing => closing.Cancel();         // one of the buttons ends the game
        IWindowHandler<AWindowBase> handler = ((IWindowHandler)typeof(WindowHandlers).GetProperty(name, BindingFlags.Public | BindingFlags.Static)!.GetValue(null)!).AsBase();
        for (int i = 0; ; i++)
        {
            if (!WindowManager.Utility.IsWindowOpened(handler))
            {
                WindowManager.CreateWindowAsync(handler).Forget();
                town.Game.Run(0.6f);
            }
            AWindowBase window = WindowManager.Utility.GetWindowIfOpened(handler)!;
            List<Control> controls = window.Object.AllInChildren<Control>();
            if (i >= controls.Count)
                break;
            town.Click(controls[i], wait: 0.6f);
            for (int back = 0; WindowManager.Utility.IsAnyWindowOpened && !WindowManager.Utility.IsTopmostWindow(handler); back++)
            {
                Assert.True(back < 5, $"{controls[i].Path} opens a window that Escape does not close.");
                town.Tap(Key.Escape);
            }
        }
        for (int back = 0; back < 3 && WindowManager.Utility.IsAnyWindowOpened; back++)
            town.Tap(Key.Escape);
        town.Game.Run(1);
        Assert.Equal((false, true), (WindowManager.Utility.IsAnyWindowOpened, RunningTown.Panels._ui.IsActive));
    }
}
