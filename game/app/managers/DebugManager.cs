using System.Diagnostics;
using Orvane.Duskmere.Storages;

/// <summary>Hooks that the battle calls with what a developer may want to see drawn. They draw nothing at present.</summary>
public sealed class DebugManager : Manager
{
    /// <summary>Without this symbol the compiler leaves out the calls of the hooks, and what their arguments would cost.</summary>
    public const string Symbol = "DEBUG_DRAWING";

    /// <summary>Has an <see cref="ExplosionGizmo"/>.</summary>
    public required Template explosionGizmo { get; init; }

    private Settings _settings = null!;

    static DebugManager() => Statics.ResetWith(() => Instance = null);

    /// <summary>Null in the game. A developer scene may set it, to see where blasts hit.</summary>
    public static DebugManager? Instance
    {
        get => field.Exists() ? field : null;
        set;
    }

    [Inject] private void Construct(Settings settings) => _settings = settings;

    [Conditional(Symbol)] public static void DrawExplosionGizmos(Vector3 position, float radius) { }

    [Conditional(Symbol)] public static void DrawSphereGizmo(Vector3 position, float radius) { }

    [Conditional(Symbol)] public static void DrawWeaponRange(Vector3 position, float radius) { }

    /// <param name="position">Tip of the cone.</param>
    /// <param name="direction">Middle of the cone.</param>
    /// <param name="radius">Length of the cone.</param>
    /// <param name="angle">From edge to edge, in degrees.</param>
    [Conditional(Symbol)] public static void DrawWeaponRangeCone(Vector3 position, Vector3 direction, float radius, float angle) { }

    /// <summary>Shows a blast for a moment, if the setting for that is on.</summary>
    public void ShowExplosion(Vector3 position, float radius)
    {
        if (_settings.Gizmos_Explosions.Value)
            explosionGizmo.Instantiate(position, Quaternion.Identity).Get<ExplosionGizmo>()!.Init(position, radius);
    }

    protected override void InitManager() => Object.Destroy();
}
