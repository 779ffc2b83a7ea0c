namespace Orvane.Duskmere.Skills.Base;

/// <summary>A skill that the player casts. Each cast makes a copy of the item's template, which removes itself when its work is done.</summary>
/// <remarks>
/// The order of a cast: <see cref="SetUpUpgrades"/>, <see cref="Cast"/>, entries in <see cref="DamageScaler"/>, <see cref="Activate"/>.
/// Only <see cref="BeginCast"/> runs earlier, on the template's sample, which is never activated.
/// </remarks>
public abstract class Skill : Component, ISkill, IAimed, IDefaultItemUpgradesProvider, ISetUpUpgrades
{
    public bool IsActive { get; private set; }

    public ExtraValuesCollection DamageScaler { get; } = new();

    public IReadOnlyDictionary<string, DefaultItemUpgradeValue> DefaultPropertiesUpgrades => Internal_DefaultPropertiesUpgrades;

    /// <summary>How it is aimed. The battle reads the same value from the catalogue's row.</summary>
    public abstract SkillCastType CastType { get; }

    /// <summary>The values that an item can raise, by name. An override adds its own to those of its base.</summary>
    protected virtual Dictionary<string, DefaultItemUpgradeValue> Internal_DefaultPropertiesUpgrades => [];

    /// <summary>Whether all is done when <see cref="InternalActivate"/> returns.</summary>
    protected virtual bool AutoDeactivate => true;

    /// <summary>Takes the values that it knows by name; the others keep what was authored. An override calls its base.</summary>
    /// <example><c>Damage = upgrades.ValueOr(nameof(Damage), Damage);</c></example>
    public virtual void SetUpUpgrades(IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades) { }

    /// <summary>Asked of the template's sample when the player starts to aim. It must change nothing.</summary>
    public virtual CastingSkillArgs BeginCast() => default;

    /// <summary>Stores where it was aimed.</summary>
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

    /// <summary>The object was created.</summary>
    protected virtual void Initialize() { }

    /// <summary>The object was destroyed.</summary>
    protected virtual void Dispose() { }

    protected sealed override void OnCreated() => Initialize();

    protected sealed override void OnRemoved() => Dispose();
}
