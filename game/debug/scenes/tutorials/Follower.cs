/// <summary>
/// Plays tutorials with the pointer by following their hints: presses the position below the hand, holds the pointer on an enemy, and without
/// a hand presses the only button that is enabled. In a battle without a hand the <see cref="Gunner"/> plays.
/// </summary>
/// <remarks>Logs an error and stops if the position is covered, locked or outside the screen, because a player would be stuck.</remarks>
public sealed class Follower : Component
{
    private const float PressInterval = 0.7f;

    /// <summary>Max real seconds at one position. In slow motion a button can be used 4 s after the hand has appeared.</summary>
    private const float Patience = 8;

    public required Gunner Gunner { get; init; }

    private ILoadingScreen _loadingScreen = null!;
    private SceneObject? _target;
    private double _startTime;          // Real time at which the current position was first pressed.

    private static Pointers Pointers => Game.Current.Pointers;

    private static SceneObject[] Roots => [.. Game.Current.Scenes.Active.Roots];

    private static bool IsFighting => UIManager.Instance is { endGamePanel.IsActive: false };

    private bool IsStuck => Clock.RealNow - _startTime > Patience;

    /// <summary>Creates a follower that survives scene changes.</summary>
    public static Follower Add() => Game.Current.Scenes.Persistent.Add("Follower", o => o.Add(new Follower { Gunner = o.Add(new Gunner { IsEnabled = false }) })).Get<Follower>()!;

    [Inject] private void Construct(ILoadingScreen loadingScreen) => _loadingScreen = loadingScreen;

    protected override void OnShown()
    {
        Routine play = StartRoutine(Play());
        UntilHidden(() =>
        {
            play.Stop();
            Gunner.IsEnabled = false;
            Pointers.Release();
        });
    }

    public static TutorialPointer? FindHand() => Roots.Select(root => root.Get<TutorialPointer>()).FirstOrDefault(hand => hand is { IsShown: true });

    private static Button? FindOnlyButton()
    {
        Button[] buttons = [.. Roots.SelectMany(root => root.AllInChildren<Button>()).Where(CanBePressed).Take(2)];
        return buttons.Length == 1 ? buttons[0] : null;
    }

    private static bool CanBePressed(Button button) =>
        button.IsUsable && FindAt(button.Area.ScreenRect.Center) is { } found && found.IsSelfOrDescendantOf(button.Object);

    private static SceneObject? FindAt(Vector2 spot) =>
        new Rect(0, 0, Game.Current.Window.Width, Game.Current.Window.Height).Contains(spot) ? Pointers.Find(spot) : null;

    private IEnumerator<Wait> Play()
    {
        while (true)
        {
            yield return Wait.Until(() => !_loadingScreen.IsInProcess);
            TutorialPointer? hand = FindHand();
            Gunner.IsEnabled = hand is null && IsFighting;
            if (hand is not null)
            {
                bool isEnemy = hand.Target?.GetInParents<Enemy>() is not null;
                Press(hand.Target ?? hand.Object, hand.Tip);
                yield return Wait.Until(() => !isEnemy || !hand.Exists() || !hand.IsShown || IsStuck);
                Pointers.Release();
            }
            else if (!IsFighting && FindOnlyButton() is { } button)
            {
                Press(button.Object, button.Area.ScreenRect.Center);
                Pointers.Release();
            }
            else
            {
                _target = null;
            }
            yield return Wait.RealSeconds(PressInterval);
        }
    }

    private void Press(SceneObject target, Vector2 spot)
    {
        if (_target != target)
            _startTime = Clock.RealNow;
        _target = target;
        SceneObject? found = FindAt(spot);
        if (IsStuck)
            throw new CheckFailedException($"The tutorial leads to {target.Path}, but pressing it does nothing. {(found is null ? "Nothing can be pressed there." : $"{found.Path} lies there.")}");
        if (found is null)
            return;
        Pointers.Move(spot);
        Pointers.Press();
    }
}
