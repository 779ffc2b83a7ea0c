/// <summary>Stats of one enemy, scaled by the wave in which it appears.</summary>
public sealed class UnitStats : Component
{
    private const float BarFadeDelay = 0.5f;
    private static readonly Color s_friend = new(0, 1, 0), s_foe = new(1, 0, 0);

    public required float baseHealth { get; init; }

    /// <summary>Added per wave, like the other growth values.</summary>
    public float healthGrowth { get; init; }

    public required float baseDamage { get; init; }
    public float damageGrowth { get; init; }

    /// <summary>Gold for the kill, before growth.</summary>
    public required float baseReward { get; init; }

    public float rewardGrowth { get; init; }
    public required float minMoveSpeed { get; set; }
    public required float maxMoveSpeed { get; set; }

    /// <summary>Speed that matches the walk animation at normal playback speed.</summary>
    public required float animationSpeedCoefficient { get; init; }

    /// <summary>Seconds between two attacks.</summary>
    public float attackDelay { get; init; } = 1;

    public required float minAttackRange { get; init; }
    public required float maxAttackRange { get; init; }

    /// <summary>Maximum distance to the first target. Later targets, and all targets near the base, are found at any distance.</summary>
    public float aggroRange { get; init; } = 30;

    /// <summary>Strength compared with other enemies, for choosing groups.</summary>
    public required float power { get; init; }

    /// <summary>Position of the health bar relative to the unit, in the unit's own scale.</summary>
    public Vector3 healthBarOffset { get; init; }

    public bool isBoss { get; init; }
    public bool doNotShowDamagePopUps { get; init; }

    private bool _displayHP;
    private HealthBarBillboard? _healthBar;     // null before the first damage and after it has faded
    private Action<SceneObject>? _onBarReleased;
    private SceneObject? _bossMarker;

    /// <summary>Wave that the stats were calculated for.</summary>
    public int level { get; private set; }

    public float P_MaxHealth { get; set; }
    public float P_CurrentHealth { get; set; }
    public float Damage { get; private set; }
    public float RandomSpeed { get; private set; }
    public float AttackRange { get; private set; }

    /// <summary>Hides damage numbers, for example while an explosion hits many enemies.</summary>
    public bool SkipDamagePopups { get; set; }

    public float avgMoveSpeed => (minMoveSpeed + maxMoveSpeed) / 2;
    public float AverageSpeed => avgMoveSpeed;
    public float GetDamage => Damage;
    public float Health => P_CurrentHealth;
    public float MaxHealth => P_MaxHealth;
    public float MinSpeed => minMoveSpeed;
    public float MaxSpeed => maxMoveSpeed;
    public float SpeedCoef => animationSpeedCoefficient;
    public float MinRange => minAttackRange;
    public float MaxRange => maxAttackRange;
    public float AggroRange => aggroRange;
    public float AttackDelay => attackDelay;
    public float Power => power;
    public bool IsBoss => isBoss;

    public void SetHealth(float health) => P_CurrentHealth = health;

    /// <summary>Gold for the kill, with growth.</summary>
    public int GoldReward() => (int)MathF.Floor(baseReward + (rewardGrowth * level));

    public void TakeDamage(float damage)
    {
        P_CurrentHealth = MathF.Max(0, P_CurrentHealth - damage);
        if (P_CurrentHealth == 0 && isBoss)
            UnregisterBoss();
        DisplayDamage(damage);
    }

    public void Heal(float amount)
    {
        float healed = MathF.Min(P_CurrentHealth + amount, P_MaxHealth);
        if (healed == P_CurrentHealth)
            return;
        P_CurrentHealth = healed;
        UpdateHpBar();
    }

    public void DisplayDamage(float damage)
    {
        if (!doNotShowDamagePopUps && !SkipDamagePopups && float.IsFinite(damage))
            MainCanvas.Instance?.DisplayDamage(Transform.Position, damage, false);
        if (!_displayHP)
            return;
        if (P_CurrentHealth > 0)
            UpdateHpBar();
        else
            _healthBar?.Release();
    }

    public void UpdateHpBar()
    {
        _healthBar ??= AssetManager.Instance.GetOrCreateHealthBar(Object, healthBarOffset * Transform.Scale.Y, _onBarReleased ??= _ => _healthBar = null);
        _healthBar.IsEnemy = Object.Layer != Layers.Ally && !isBoss;
        _healthBar.UpdateHealth(P_MaxHealth, P_CurrentHealth, Object.Layer == Layers.Ally ? s_friend : s_foe, BarFadeDelay);
    }

    public void DisplayHPState(bool state) => _displayHP = state;

    protected override void OnShown()
    {
        RandomNumbers random = Game.Current.Random;
        level = ProgressManager.Instance.CurrentWave;
        P_MaxHealth = Grow(baseHealth, healthGrowth);
        P_CurrentHealth = P_MaxHealth;
        Damage = Grow(baseDamage, damageGrowth);
        RandomSpeed = random.Range(minMoveSpeed, maxMoveSpeed);
        AttackRange = minAttackRange == maxAttackRange ? maxAttackRange : random.Range(minAttackRange, maxAttackRange);
        if (isBoss)
            RegisterBoss();
        EventManager.OnHealthIndicatorsChanged += DisplayHPState;
    }

    protected override void OnHidden() => EventManager.OnHealthIndicatorsChanged -= DisplayHPState;

    protected override void OnFirstFrame() => _displayHP = SettingsManager.Instance.HealthBarsState();

    /// <summary>Returns the value for the current wave. In waves before its first one, a late enemy can have a negative value: it then keeps the growth of one wave.</summary>
    private float Grow(float baseValue, float growth) => MathF.Max(baseValue < 0 ? growth : 0, baseValue + (growth * level));

    private void RegisterBoss()
    {
        ResourceManager.Instance?.AddBoss(this);
        _bossMarker = AssetManager.Instance.GetBossMarker().Instantiate(Transform.Position, Quaternion.Identity, Object);
    }

    private void UnregisterBoss()
    {
        ResourceManager.Instance?.RemoveBoss(this);
        _bossMarker?.Destroy();
        _bossMarker = null;
    }
}
