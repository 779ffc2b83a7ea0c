/// <summary>Returns from any screen to the base, using only the controls that a player has.</summary>
public sealed class WayHome(HeadlessGame game)
{
    private const int Attempts = 60;
    private const float Answer = 0.8f, TutorialPatience = 600;

    private static bool IsHome => MainMenuPanels.Instance is { mainMenuPanel.IsActive: true } && !MainMenu.SkipClick && !WindowManager.Utility.IsAnyWindowOpened;

    /// <summary>Returns to the base. Throws if that is not possible.</summary>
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

    /// <summary>Outside battles, Escape must return to the base from every screen. A battle is left with its pause panel or its end panel.</summary>
    private void Try(int attempt)
    {
        if (UIManager.Instance is { pausePanel: { Object.IsActive: true } pause })
            FakeMouse.Click(pause.Exit);
        else if (UIManager.Instance.Exists() && attempt % 3 == 2 && Buttons() is { Count: > 0 } buttons)
            FakeMouse.Click(buttons[attempt / 3 % buttons.Count]);
        else
            game.Keyboard.Tap(Key.Escape);
    }

    /// <summary>Buttons that can be clicked.</summary>
    private List<Button> Buttons() => [.. game.Scenes.Active.AllInChildren<Button>().Where(button =>
        button.IsUsable && game.Pointers.Find(button.Area.ScreenRect.Center)?.IsSelfOrDescendantOf(button.Object) == true)];
}
