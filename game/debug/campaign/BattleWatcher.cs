/// <summary>Measures how a battle goes: what is lost, when it becomes dangerous, and how long a boss or an enemy base stands.</summary>
public sealed class BattleWatcher(HeadlessGame game)
{
    private const int FewOthers = 2;
    private const float PowerOfLarge = 12;          // that of a shield giant

    private readonly double _start = game.Clock.RealNow;
    private readonly int _turrets = CountTurrets();
    private readonly DamageByKind _damage = new();
    private readonly DamageShares _shares = new();
    private double _last = game.Clock.RealNow;
    private double? _firstTurret, _lastTurret, _baseFallen;
    private bool _hasEnemyBase;

    public float Seconds => (float)(_last - _start);

    /// <summary>Lowest share of the main building's health, from 0 to 1.</summary>
    public float BaseLeft { get; private set; } = 1;

    public int TurretsLost => _turrets - CountTurrets();

    /// <summary>Share of the battle, from 0 to 1, that had passed when a turret was first hurt. 1: none was.</summary>
    public float FirstDamage => _damage.FirstHit is { } time ? (float)((time - _start) / Math.Max(1, Seconds)) : 1;

    /// <summary>Damage to turrets by the name of the enemy, as a multiple of a turret's health.</summary>
    public IReadOnlyDictionary<string, float> Damage => _damage.Dealt;

    /// <summary>Share of the enemies' health, from 0 to 1, that turrets have taken.</summary>
    public float ShareOfTurrets => _shares.OfTurrets / MathF.Max(1, _shares.All);

    /// <summary>Share of the enemies' health, from 0 to 1, that the main gun has taken.</summary>
    public float ShareOfGun => _shares.OfGun / MathF.Max(1, _shares.All);

    /// <summary>Seconds that a boss was left with at most two others.</summary>
    public float BossAlone { get; private set; }

    /// <summary>Highest number of large enemies that were on the screen at once.</summary>
    public int MostLarge { get; private set; }

    /// <summary>Seconds from the destruction of the first turret to that of the last one. 0: some are left.</summary>
    public float TurretsFell => _lastTurret is { } last && _firstTurret is { } first ? (float)(last - first) : 0;

    /// <summary>Seconds since the last turret was destroyed. 0: some are left.</summary>
    public float WithoutTurrets => _lastTurret is { } time ? (float)(_last - time) : 0;

    /// <summary>Seconds until the enemy base was destroyed. Null: it stands, or there was none.</summary>
    public float? EnemyBaseTime => _baseFallen is { } time ? (float)(time - _start) : null;

    /// <summary>Seconds until all groups of the wave have come once. Those of a battle for an enemy base come again while it stands.</summary>
    public static float FirstPass => Waves.Data.delayBeforeFirstGroup + (LevelGenerator.Instance!.GetLevelGroups().Length * Waves.Data.delayBetweenGroups);

    /// <summary>Call it after each frame, or after several.</summary>
    public void Update()
    {
        double now = game.Clock.RealNow, passed = now - _last;
        _last = now;
        BaseLeft = MathF.Min(BaseLeft, Battles.BaseHealth);
        MostLarge = Math.Max(MostLarge, EnemyManager.Instance?.ActiveEnemies.Count(enemy => enemy.Stats.power >= PowerOfLarge && ScreenManager.Instance!.IsOnScreen(enemy.Position)) ?? 0);
        if (_firstTurret is null && TurretsLost > 0)
            _firstTurret = now;
        if (_lastTurret is null && CountTurrets() == 0)
            _lastTurret = now;
        if (_hasEnemyBase && EnemyBase.Instances.Count == 0)
            _baseFallen ??= now;
        _hasEnemyBase |= EnemyBase.Instances.Count > 0;
        if (EnemyManager.Instance is { } enemies && enemies.GetActiveCount() <= FewOthers + 1 && enemies.ActiveEnemies.Any(enemy => enemy.Stats.isBoss))
            BossAlone += (float)passed;
    }

    private static int CountTurrets() => TurretSlot.Instances.Count(slot => slot.GunInSlot() is { IsDemolished: false } gun && gun.Exists());
}
