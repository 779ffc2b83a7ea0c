namespace Orvane.Quellmark.Utils;

/// <summary>Hosts for routines that belong to nobody: one that lasts as long as the game, and one for each scene.</summary>
public sealed class CoroutineHolder : Component
{
    /// <summary>Kinds of host: one for the whole game, one per scene.</summary>
    public enum CreationType { Persistent, OneScene }

    private static readonly CoroutineHolder?[] s_hosts = new CoroutineHolder?[2];       // by creation type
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

    /// <summary>A second host of the same kind destroys itself.</summary>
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
