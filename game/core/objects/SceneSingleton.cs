/// <summary>Component that exists once per scene, with static access.</summary>
/// <typeparam name="T">The derived class.</typeparam>
public abstract class SceneSingleton<T> : Component where T : SceneSingleton<T>
{
    static SceneSingleton() => Statics.ResetWith(() => Instance = null);

    /// <summary>Instance in the current scene, or null.</summary>
    public static T? Instance { get; private set; }

    /// <summary>True: replaces the scene's instance for as long as this component exists.</summary>
    public bool IsTemporary { get; init; }

    /// <summary>True: a second component replaces the first. False: it destroys itself.</summary>
    protected virtual bool TakesOver => false;

    /// <summary>Override this instead of <see cref="OnCreated"/>. Not called on a component that destroys itself.</summary>
    protected virtual void OnBecameInstance() { }

    protected sealed override void OnCreated()
    {
        T? replaced = IsTemporary ? Instance : null;
        if (Instance.Exists() && !TakesOver && !IsTemporary)
        {
            Destroy();
            return;
        }
        Instance = (T)this;
        UntilRemoved(() => Instance = Instance != this ? Instance : replaced.Exists() ? replaced : null);
        OnBecameInstance();
    }
}
