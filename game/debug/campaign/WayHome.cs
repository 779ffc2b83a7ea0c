using Engine.Platform;

/// <summary>Leads from any screen back to the base, as a player would who looks for the way out.</summary>
public sealed class WayHome(HeadlessGame game)
{
    private const int Attempts = 60;
    private const float Answer = 0.8f, TutorialPatience = 600;

    private static bool IsHome => MainMenuPanels.Instance is { mainMenuPanel.IsActive: true } && !MainMenu.SkipClick && !WindowManager.Utility.IsAnyWindowOpened;

    /// <summary>Fails if there is no way.</summary>
    public void Go()
    {
        game.Window.SetFocus(true);
        game.Pointers.Release();
        FollowTutorials();
        for (int i = 0; i < Attempts; i++)
        {
            game.Run(Answer);
            if (LoadingScreen.Instance.IsInProcess)
                continue;
            if (IsHome)
                return;
            Try(i);
        }
        throw new CheckFailedException($"There is no way out of {game.Scenes.Active.Name}. What can be pressed: {string.Join(", ", Buttons().Select(button => button.Path))}");
    }

    /// <summary>While a tutorial runs, most controls are locked, and following the hand must complete it.</summary>
    public void FollowTutorials()
    {
        ITutorialRunner runner = game.Scenes.Persistent.Container.Get<ITutorialRunner>();
        if (!runner.IsAnyTutorialRunning)
            return;
        SettingsManager.Instance.SetJoystickControlls((int)Settings.ControlsType.Tap);      // the follower has no joystick
        Follower follower = Follower.Add();
        for (double end = game.Clock.RealNow + TutorialPatience; runner.IsAnyTutorialRunning; game.Run(Answer))
        {
            if (game.Clock.RealNow > end)
                throw new CheckFailedException($"In {game.Scenes.Active.Name} the tutorial {runner.RunningTutorials[0]} comes to no end.");
            if (UIManager.Instance is { pausePanel: { Object.IsActive: true } pause })
                FakeMouse.Click(pause.Resume);
            else if (!UIManager.Instance.Exists() && !IsHome && Follower.FindHand() is null)
                game.Keyboard.Tap(Key.Escape);
        }
        follower.Object.Destroy();
    }

    /// <summary>Between battles Escape must lead home from everywhere. A battle is left by its pause panel, or by the buttons at its end.</summary>
    private void Try(int attempt)
    {
        if (UIManager.Instance is { pausePanel: { Object.IsActive: true } pause })
            FakeMouse.Click(pause.Exit);
        else if (UIManager.Instance.Exists() && attempt % 3 == 2 && Buttons() is { Count: > 0 } buttons)
            FakeMouse.Click(buttons[attempt / 3 % buttons.Count]);
        else
            game.Keyboard.Tap(Key.Escape);
    }

    /// <summary>The buttons that a click reaches.</summary>
    private List<Button> Buttons() => [.. game.Scenes.Active.AllInChildren<Button>().Where(button =>
        button.IsUsable && game.Pointers.Find(button.Area.ScreenRect.Center)?.IsSelfOrDescendantOf(button.Object) == true)];
}
