using System.Diagnostics;
using Orvane.Duskmere.Gameplay;

/// <summary>Base class of all turrets and of the main building's gun.</summary>
public abstract partial class Gun : Structure
{
    /// <summary>Id of the template that this gun was created from. <see cref="weapon"/> is looked up by it.</summary>
    public string? TemplateId { get; set; }

    /// <summary>Shop item of this turret. Not used by the main gun.</summary>
    public ShopWeapon weapon
    {
        get => field ??= ProgressManager.Weapons.SelectMany(turret => turret.Upgrades.Prepend(turret))
            .First(form => form.ShopData.PrefabsReferences.Any(template => template.Id == TemplateId));
        init;
    }

    /// <summary>Muzzles. The first one also sets the aiming height.</summary>
    public SceneObject[] firePoints { get; set; } = [];

    /// <summary>Wreck that replaces the destroyed gun.</summary>
    public Template? wreckedVersion { get; set; }

    /// <summary>Shown on destruction if there is a wreck.</summary>
    public Template? explosionPrefab { get; set; }

    public Template? projectilePrefab { get; set; }

    /// <summary>Smoke after each shot.</summary>
    public Particles? smokeVFX { get; set; }

    /// <summary>Rotating head.</summary>
    public SceneObject turret { get; set; } = null!;

    public float shootRadius { get; set; } = 40;

    /// <summary>Turn speed of the head in radians per second.</summary>
    public float rotateSpeed { get; set; } = 1;

    /// <summary>Seconds between two shots, before buffs.</summary>
    public float baseShootDelay { get; set; } = 1;

    /// <summary>The gun fires when the cosine of the angle to its target is above this.</summary>
    public float shootAngle { get; init; } = 0.9999f;

    private float _rawDamage, _rawSkillDamage;
    private float _damageIncrease;          // sum of all active buffs, in percent
    private int _rampages;

    /// <summary>True: the gun neither aims nor fires.</summary>
    public bool disabled { get; set; }

    /// <summary>True for a display copy that never fights.</summary>
    public bool shopGun { get; private set; }

    /// <summary>Slot of the turret. Null for the main gun.</summary>
    public TurretSlot? mySlot { get; private set; }

    public int level { get; protected set; }

    /// <summary>Multiplies the damage of shots and skill.</summary>
    public ExtraValuesCollection AllDamageScaler { get; } = new();

    public ExtraValuesCollection BaseDamageScaler { get; } = new();
    public ExtraValuesCollection SkillDamageScaler { get; } = new();
    public ExtraValuesCollection AttackRangeScaler { get; } = new();

    /// <summary>Damage per shot with all buffs. The setter takes the value without them.</summary>
    public float damage
    {
        get => WithDamageIncrease(_rawDamage) * BaseDamageScaler.Multiplier * AllDamageScaler.Multiplier;
        set => _rawDamage = value;
    }

    /// <summary>Damage of the skill with all buffs. The setter takes the value without them.</summary>
    public float skillDamage
    {
        get => WithDamageIncrease(_rawSkillDamage) * SkillDamageScaler.Multiplier * AllDamageScaler.Multiplier;
        set => _rawSkillDamage = value;
    }

    public float CurrentShootRadius => shootRadius * AttackRangeScaler.Multiplier;

    /// <summary>True while a buff doubles the rate of fire.</summary>
    public bool rampage => _rampages > 0;

    /// <summary>The next repair plays no effect. Used when a repair only adjusts health to a changed maximum.</summary>
    public bool SkipOneHealHxCall { get; set; }

    /// <summary>True: the range is drawn wherever developers see ranges.</summary>
    protected bool DrawRangeGizmos { get; set; } = true;

    protected IGunAnimator? ani { get; private set; }

    protected static IProjectileFactory ProjectileFactory => Orvane.Duskmere.Gameplay.ProjectileFactory.Instance;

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
        ani = Object.Get<IGunAnimator>();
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
        StartRangeDrawer();
        EventManager.OnGameEnded += CeaseFire;
        EventManager.OnDisableShooting += DisableGun;
        EventManager.OnRampage += OnRampage;
        EventManager.OnDamageIncrease += OnDamageIncrease;
    }

    protected override void OnHidden()
    {
        EventManager.OnGameEnded -= CeaseFire;
        EventManager.OnDisableShooting -= DisableGun;
        EventManager.OnRampage -= OnRampage;
        EventManager.OnDamageIncrease -= OnDamageIncrease;
    }

    /// <summary>Reads damage, health and skill values for the current level.</summary>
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
        skillDuration = weapon.SkillDuration;
        skillCooldown = BattleRules.Cooldown(weapon.SkillCooldown);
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

    [Conditional(DebugManager.Symbol)]
    private void StartRangeDrawer()
    {
        TickTimer drawer = TickTimer.StartNew(0, 0, isLooped: true, onTick: _ =>
        {
            if (DrawRangeGizmos)
                DebugManager.DrawWeaponRange(Position, CurrentShootRadius);
        });
        UntilHidden(drawer.Stop);
    }

    /// <summary>Called at the end of the battle. Disabling the gun is not enough, because the end of a running skill enables it again.</summary>
    private void CeaseFire() => AutoFire(false);

    private float WithDamageIncrease(float raw) => raw * (1 + (_damageIncrease / 100));
}
