namespace Orvane.Quellmark.Utils;

/// <summary>Hosts for routines that belong to nobody: one that lasts as long as the game, and one for each scene.</summary>
public sealed class CoroutineHolder : Component
{
    private static CoroutineHolder? s_persistent;
    private static CoroutineHolder? s_oneScene;

    static CoroutineHolder() => Statics.ResetWith(static () => s_persistent = s_oneScene = null);

    public event Action? Destroying;

    public static CoroutineHolder Persistant => s_persistent.Exists() ? s_persistent : s_persistent = MakeIn(Game.Current.Scenes.Persistent);

    public static CoroutineHolder OneScene => s_oneScene.Exists() ? s_oneScene : s_oneScene = MakeIn(Game.Current.Scenes.Active);

    public PreFixedUpdater PreFixedUpdater => Object.GetOrAddComponent<PreFixedUpdater>();

    protected override void OnRemoved() => Destroying?.Invoke();

    private static CoroutineHolder MakeIn(Scene scene) => scene.Add(nameof(CoroutineHolder), o => o.Add(new CoroutineHolder())).Get<CoroutineHolder>()!;
}
