/// <summary>A component of which a scene has one, and which everybody can find. With its scene it is forgotten.</summary>
/// <typeparam name="T">The class that derives from this.</typeparam>
public abstract class SceneSingleton<T> : Component where T : SceneSingleton<T>
{
    static SceneSingleton() => Statics.ResetWith(() => Instance = null);

    /// <summary>None in a scene that has none.</summary>
    public static T? Instance { get; private set; }

    /// <summary>A second one takes the place of the first. Otherwise it removes itself.</summary>
    protected virtual bool TakesOver => false;

    /// <summary>In place of <see cref="OnCreated"/>. One that removes itself is not told.</summary>
    protected virtual void OnBecameInstance() { }

    protected sealed override void OnCreated()
    {
        if (Instance.Exists() && !TakesOver)
        {
            Destroy();
            return;
        }
        Instance = (T)this;
        UntilRemoved(() => Instance = Instance == this ? null : Instance);
        OnBecameInstance();
    }
}
