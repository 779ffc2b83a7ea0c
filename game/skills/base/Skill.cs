namespace Orvane.Duskmere.Skills.Base;

/// <summary>Skill that the player casts. Each cast creates an instance of the item's template, which destroys itself at the end.</summary>
/// <remarks>
/// Order of a cast: <see cref="SetUpUpgrades"/>, <see cref="Cast"/>, entries in <see cref="DamageScaler"/>, <see cref="Activate"/>.
/// Only <see cref="BeginCast"/> is called earlier, on the template's sample, which is never activated.
/// </remarks>
public abstract class Skill : Component, ISkill, IAimed, IDefaultItemUpgradesProvider, ISetUpUpgrades
{
    public bool IsActive { get; private set; }

    public ExtraValuesCollection DamageScaler { get; } = new();

    public IReadOnlyDictionary<string, DefaultItemUpgradeValue> DefaultPropertiesUpgrades => Internal_DefaultPropertiesUpgrades;

    /// <summary>Kind of aiming. Must match the value in the item's catalogue row.</summary>
    public abstract SkillCastType CastType { get; }

    /// <summary>Upgradable parameters by name. Overrides add their own to those of the base class.</summary>
    protected virtual Dictionary<string, DefaultItemUpgradeValue> Internal_DefaultPropertiesUpgrades => [];

    /// <summary>True: the skill ends when <see cref="InternalActivate"/> returns.</summary>
    protected virtual bool AutoDeactivate => true;

    /// <summary>Reads the item's values by name. Missing values keep their defaults. Overrides must call the base method.</summary>
    /// <example><c>Damage = upgrades.ValueOr(nameof(Damage), Damage);</c></example>
    public virtual void SetUpUpgrades(IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades) { }

    /// <summary>Called on the template's sample when the player starts to aim. Must not change any state.</summary>
    public virtual CastingSkillArgs BeginCast() => default;

    /// <summary>Stores the target.</summary>
    public abstract void Cast(CastingSkillArgs args);

    public void Activate()
    {
        if (IsActive)
            return;
        IsActive = true;
        InternalActivate();
        if (AutoDeactivate)
            Deactivate();
    }

    /// <summary>Ends the skill and destroys its object.</summary>
    public void Deactivate()
    {
        if (!IsActive)
            return;
        IsActive = false;
        InternalDeactivate();
        Object.Destroy();
    }

    protected abstract void InternalActivate();

    protected abstract void InternalDeactivate();

    /// <summary>Called when the object is created.</summary>
    protected virtual void Initialize() { }

    /// <summary>Called when the object is destroyed.</summary>
    protected virtual void Dispose() { }

    protected sealed override void OnCreated() => Initialize();

    protected sealed override void OnRemoved() => Dispose();
}
