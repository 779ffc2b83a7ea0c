namespace Orvane.Duskmere.Skills.Base;

/// <summary>Skill that the player casts. Each cast creates an instance of the item's template, which destroys itself at the end.</summary>
/// <remarks>
/// Order of a cast: <see cref="SetUpUpgrades"/>, <see cref="Cast"/>, entries in <see cref="DamageScaler"/>, <see cref="Activate"/>.
/// Only <see cref="RefusalReason"/> and <see cref="BeginCast"/> are used earlier, on the template's sample, which is never activated.
/// </remarks>
public abstract class Skill : Component, ISkill, IAimed, IDefaultItemUpgradesProvider, ISetUpUpgrades
{
    public bool IsActive { get; private set; }

    public ExtraValuesCollection DamageScaler { get; } = new();

    public IReadOnlyDictionary<string, DefaultItemUpgradeValue> DefaultPropertiesUpgrades =>
        Parameters.ToDictionary(parameter => parameter.Name, parameter => parameter.Default);

    /// <summary>Kind of aiming. Must match the value in the item's catalogue row.</summary>
    public abstract SkillCastType CastType { get; }

    /// <summary>Reason why the skill would have no effect now, for the player. Null: it can be cast. Called on the template's sample.</summary>
    public virtual string? RefusalReason => null;

    /// <summary>Upgradable parameters. Overrides add their own to those of the base class.</summary>
    /// <example><c>[.. base.Parameters, new(nameof(Health), UpgradeMetaType.Duration, value => Health = value)]</c></example>
    protected virtual IEnumerable<SkillParameter> Parameters => [];

    /// <summary>True: the skill ends when <see cref="InternalActivate"/> returns.</summary>
    protected virtual bool AutoDeactivate => true;

    /// <summary>Sets the parameters to the item's values. A parameter that the item does not have keeps its value.</summary>
    public virtual void SetUpUpgrades(IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades)
    {
        foreach (SkillParameter parameter in Parameters)
        {
            if (upgrades.TryGetValue(parameter.Name, out ComputedItemUpgradeValue upgrade))
                parameter.Set(upgrade.UpgradeValue.Value);
        }
    }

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
