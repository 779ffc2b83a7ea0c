namespace Orvane.Duskmere.Tutorial;

/// <summary>The player's first battle. The base lands, and the player learns to shoot.</summary>
public sealed class TutorialFirstScene : TutorialBattle<TutorialFirstScene>
{
    private const float LandingTime = 5, HintDistance = 50;

    /// <summary>Position of the joystick in the hint, as shares of the screen.</summary>
    private static readonly Vector2 s_joystickPosition = new(0.25f, 0.35f);

    private PlayerCache _playerCache = null!;
    private Settings _settings = null!;
    private bool _playerHasKilled;          // or has held the joystick

    public event Action<Enemy>? EnemyKilled;

    public int KilledEnemiesCount { get; private set; }

    protected override int Wave => 1;

    protected override string PointerName => UsesJoystick ? "Tutorial/TutorialJoystick" : "Tutorial/TutorialHand";

    protected override bool IsHintFollowed => _playerHasKilled;

    private bool UsesJoystick => _settings.controlsType.Value == Settings.ControlsType.Stick;

    [Inject] private void Construct(PlayerCache playerCache, Settings settings) => (_playerCache, _settings) = (playerCache, settings);

    public override Enemy SpawnEnemy(EnemyData enemyData)
    {
        Enemy enemy = base.SpawnEnemy(enemyData);
        enemy.Killed += killed =>
        {
            KilledEnemiesCount++;
            EnemyKilled?.Invoke(killed);
        };
        return enemy;
    }

    /// <summary>Returns no delay if the building has landed before.</summary>
    protected override float GetStartDelay() => _playerCache.TutorialCache.BeginGameTutorial.BaseLanded.Value ? 0 : LandingTime;

    protected override bool TryShowHint(TutorialPointer pointer)
    {
        if (EnemyManager.Instance!.ClosestEnemy(mainBuilding.Position, HintDistance) is not { } enemy)
            return false;
        if (UsesJoystick)
            pointer.Point(s_joystickPosition, "Hold the joystick\nto shoot");
        else
            pointer.Point(enemy.Object, "Hold to Shoot");
        return true;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        _playerHasKilled |= IsStarted && (EnemyManager.Instance!.GetPlayerKills() > 0 || AbilityManager.Instance is { Joystick.IsHeld: true });
    }
}
