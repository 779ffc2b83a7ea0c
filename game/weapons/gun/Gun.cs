using Orvane.Duskmere.Gameplay;

/// <summary>A structure that fires: all turrets, and the gun on the main building.</summary>
public abstract partial class Gun : Structure
{
    /// <summary>Of the template that this is a copy of. The turret's row in the catalogue is found by it.</summary>
    public string? TemplateId { get; set; }

    /// <summary>What the shop knows of this turret. The main gun never asks for it.</summary>
    public ShopWeapon weapon
    {
        get => field ??= ProgressManager.Weapons.SelectMany(turret => turret.Upgrades.Prepend(turret))
            .First(form => form.ShopData.PrefabsReferences.Any(template => template.Id == TemplateId));
        init;
    }

    /// <summary>Where shots leave it. The first one also gives the height at which it aims.</summary>
    public SceneObject[] firePoints { get; set; } = [];

    /// <summary>Left behind when it falls, with the explosion.</summary>
    public Template? wreckedVersion { get; set; }

    public Template? explosionPrefab { get; set; }

    /// <summary>What it fires.</summary>
    public Template? projectilePrefab { get; set; }

    /// <summary>Rises after each shot, if it has any.</summary>
    public Particles? smokeVFX { get; set; }

    /// <summary>The head, which turns.</summary>
    public SceneObject turret { get; set; } = null!;

    public float shootRadius { get; set; } = 40;

    /// <summary>Radians a second.</summary>
    public float rotateSpeed { get; set; } = 1;

    /// <summary>Seconds between two shots.</summary>
    public float baseShootDelay { get; set; } = 1;

    /// <summary>How exactly it has to face its target: the cosine of the angle that is left.</summary>
    public float shootAngle { get; init; } = 0.9999f;

    private float _rawDamage, _rawSkillDamage;
    private float _damageIncrease;          // of all buffs that run, in percent
    private int _rampages;

    /// <summary>It does nothing at all while this is set.</summary>
    public bool disabled { get; set; }

    public bool shopGun { get; private set; }

    /// <summary>Where it stands. The main gun has none.</summary>
    public TurretSlot? mySlot { get; private set; }

    public int level { get; protected set; }

    /// <summary>Multiplies the damage of its shots and of its skill.</summary>
    public ExtraValuesCollection AllDamageScaler { get; } = new();

    public ExtraValuesCollection BaseDamageScaler { get; } = new();
    public ExtraValuesCollection SkillDamageScaler { get; } = new();
    public ExtraValuesCollection AttackRangeScaler { get; } = new();

    /// <summary>Of a shot. What is written is the value before all increases.</summary>
    public float damage
    {
        get => Increased(_rawDamage) * BaseDamageScaler.Multiplier * AllDamageScaler.Multiplier;
        set => _rawDamage = value;
    }

    /// <summary>Of its skill; likewise.</summary>
    public float skillDamage
    {
        get => Increased(_rawSkillDamage) * SkillDamageScaler.Multiplier * AllDamageScaler.Multiplier;
        set => _rawSkillDamage = value;
    }

    public float CurrentShootRadius => shootRadius * AttackRangeScaler.Multiplier;

    /// <summary>It fires twice as often for a while.</summary>
    public bool rampage => _rampages > 0;

    /// <summary>The next repair is not shown. It only keeps the damage as it was when the maximum has changed.</summary>
    public bool SkipOneHealHxCall { get; set; }

    protected IGunBody? ani { get; private set; }

    protected static IProjectileFactory ProjectileFactory => Orvane.Duskmere.Gameplay.ProjectileFactory.Instance;

    /// <summary>Makes it a display copy that never fights.</summary>
    public void SetShopWeapon() => shopGun = true;

    public void SetTurretSlot(TurretSlot slot) => mySlot = slot;

    public virtual void SwitchProjectile(Template template) => projectilePrefab = template;

    public void DisableGun(bool shoot) => disabled = shoot;

    public void Disable(bool state) => DisableGun(state);

    public virtual void OnDamageIncrease(float increase, float duration) => StartRoutine(DamageBuff(increase, duration));

    public virtual void OnRampage(float duration) => StartRoutine(RampageBuff(duration));

    public override void Repair(float healthPercent)
    {
        base.Repair(healthPercent);
        if (!SkipOneHealHxCall)
            mySlot?.Repair();
        SkipOneHealHxCall = false;
    }

    public override void Demolish()
    {
        if (IsDemolished)
            return;
        base.Demolish();
        if (wreckedVersion is not null)
            explosionPrefab?.ShowAt(Transform.Position);
        wreckedVersion?.Instantiate(Transform.Position, Transform.Rotation);
        mySlot?.TurretDestroyed();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        ani = Object.Get<IGunBody>();
        InitStats();
        FakeShadowDrawer.Instance?.RegisterShadowCaster(this);
    }

    protected override void OnRemoved()
    {
        base.OnRemoved();
        HideAbilityIndicator();
    }

    protected override void OnShown()
    {
        EventManager.OnDisableShooting += DisableGun;
        EventManager.OnRampage += OnRampage;
        EventManager.OnDamageIncrease += OnDamageIncrease;
    }

    protected override void OnHidden()
    {
        EventManager.OnDisableShooting -= DisableGun;
        EventManager.OnRampage -= OnRampage;
        EventManager.OnDamageIncrease -= OnDamageIncrease;
    }

    /// <summary>Reads what it can do at its level.</summary>
    protected virtual void InitStats()
    {
        level = weapon.WeaponLevel();
        _rawDamage = weapon.WeaponDamage(level);
        _rawSkillDamage = weapon.SkillDamage(level);
        if (BoosterManager.Instance is { } boosters)
        {
            _rawDamage *= 1 + (boosters.GetWeaponBoost() / 100);
            _rawSkillDamage *= 1 + (boosters.GetWeaponBoost() / 100);
            shootRadius *= 1 + (boosters.GetRadiusBoost() / 100);
        }
        (skillDuration, skillCooldown) = (weapon.SkillDuration, weapon.SkillCooldown);
        SetMaxHealth(weapon.WeaponHealth(level));
        shootDelay = CalculateShootDelay();
    }

    protected virtual float CalculateShootDelay() => rampage ? baseShootDelay / 2 : baseShootDelay;

    protected virtual IEnumerator<Wait> DamageBuff(float increase, float duration)
    {
        _damageIncrease += increase;
        mySlot?.DamageIncrease(duration);
        try
        {
            yield return Wait.Seconds(duration);
        }
        finally
        {
            _damageIncrease -= increase;
        }
    }

    protected virtual IEnumerator<Wait> RampageBuff(float duration)
    {
        _rampages++;
        mySlot?.Rampage(duration);
        shootDelay = CalculateShootDelay();
        try
        {
            yield return Wait.Seconds(duration);
        }
        finally
        {
            _rampages--;
            shootDelay = CalculateShootDelay();
        }
    }

    private float Increased(float raw) => raw * (1 + (_damageIncrease / 100));
}
