namespace Orvane.Quellmark.Utils;

/// <summary>Hosts for routines without an owner: one that exists as long as the game, and one per scene.</summary>
public sealed class CoroutineHolder : Component
{
    /// <summary>Lifetime of a host.</summary>
    public enum CreationType { Persistent, OneScene }

    private static readonly CoroutineHolder?[] s_hosts = new CoroutineHolder?[2];       // indexed by CreationType
    private static CreationType s_creationType;

    static CoroutineHolder() => Statics.ResetWith(static () =>
    {
        Array.Clear(s_hosts);
        s_creationType = CreationType.Persistent;
    });

    public event Action? Destroying;

    public static CoroutineHolder Persistant => GetOrCreate(CreationType.Persistent);

    public static CoroutineHolder OneScene => GetOrCreate(CreationType.OneScene);

    public PreFixedUpdater PreFixedUpdater => Object.GetOrAddComponent<PreFixedUpdater>();

    /// <summary>Destroys itself if a host of the same kind already exists.</summary>
    protected override void OnCreated()
    {
        ref CoroutineHolder? host = ref s_hosts[(int)s_creationType];
        if (host.Exists())
        {
            Destroy();
            return;
        }
        host = this;
        if (s_creationType == CreationType.Persistent)
            Object.SurvivesSceneChanges = true;
    }

    protected override void OnRemoved() => Destroying?.Invoke();

    private static CoroutineHolder GetOrCreate(CreationType type)
    {
        if (!s_hosts[(int)type].Exists())
        {
            s_creationType = type;
            Game.Current.Scenes.Active.Add(nameof(CoroutineHolder), o => o.Add(new CoroutineHolder()));
        }
        return s_hosts[(int)type]!;
    }
}
