namespace Orvane.Duskmere.Skills.Base;

/// <summary>Changes stats of the player's side while its object exists. Used by base extensions and passive skills.</summary>
public abstract class BaseExtension : Component, IDefaultItemUpgradesProvider, ISetUpUpgrades
{
    private static readonly List<BaseExtension> s_instances = [];

    static BaseExtension() => Statics.ResetWith(static () =>
    {
        s_instances.Clear();
        Added = Removed = null;
    });

    /// <summary>Raised on an extension's first frame, after its creator has set <see cref="Data"/>.</summary>
    public static event Action<BaseExtension>? Added;

    /// <summary>Raised when an extension has been destroyed and its modifiers are removed.</summary>
    public static event Action<BaseExtension>? Removed;

    /// <summary>Extensions that have had their first frame, oldest first.</summary>
    public static IReadOnlyList<BaseExtension> Instances => s_instances;

    /// <summary>Item whose values configure the extension. Null: it is never activated.</summary>
    public IUpgradeValuesProvider? Data { get; set; }

    public IReadOnlyDictionary<string, DefaultItemUpgradeValue> DefaultPropertiesUpgrades => Internal_DefaultPropertiesUpgrades;

    /// <summary>Parameters that the extension reads from its item. An override adds to those of its base.</summary>
    protected virtual Dictionary<string, DefaultItemUpgradeValue> Internal_DefaultPropertiesUpgrades => [];

    /// <summary>Takes the item's values. Call it before <see cref="Activate"/>.</summary>
    public virtual void SetUpUpgrades(IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades) { }

    public void Activate() => InternalActivate();

    /// <summary>Destroys the extension's object, which removes its modifiers.</summary>
    public void Deactivate() => Object.Destroy();

    protected abstract void InternalActivate();

    /// <summary>Also called if the extension was never activated.</summary>
    protected abstract void InternalDeactivate();

    /// <summary>Called when the object is created.</summary>
    protected virtual void Initialize() { }

    /// <summary>Called when the object is destroyed, after <see cref="InternalDeactivate"/>.</summary>
    protected virtual void Dispose() { }

    protected sealed override void OnCreated() => Initialize();

    protected sealed override void OnFirstFrame()
    {
        s_instances.Add(this);
        Game.Current.Log.Raise(nameof(Added), Added, this);
    }

    protected sealed override void OnRemoved()
    {
        Game.Current.Log.Guard(Path, InternalDeactivate);
        Game.Current.Log.Guard(Path, Dispose);
        if (s_instances.Remove(this))
            Game.Current.Log.Raise(nameof(Removed), Removed, this);
    }
}
