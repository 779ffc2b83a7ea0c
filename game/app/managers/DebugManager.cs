using System.Diagnostics;

/// <summary>Debug drawing for battles. Most methods are empty and only mark where drawing is possible.</summary>
public sealed class DebugManager : Manager
{
    /// <summary>Without this compiler symbol, calls of the methods and their arguments are removed.</summary>
    public const string Symbol = "DEBUG_DRAWING";

    /// <summary>Has an <see cref="ExplosionGizmo"/>.</summary>
    public required Template explosionGizmo { get; init; }

    private Settings _settings = null!;

    static DebugManager() => Statics.ResetWith(() => Instance = null);

    /// <summary>Null in the game. Developer scenes can set it to see explosions.</summary>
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
    /// <param name="direction">Direction of the cone's axis.</param>
    /// <param name="radius">Length of the cone.</param>
    /// <param name="angle">Full angle in degrees.</param>
    [Conditional(Symbol)] public static void DrawWeaponRangeCone(Vector3 position, Vector3 direction, float radius, float angle) { }

    /// <summary>Shows an explosion briefly, if the setting for it is enabled.</summary>
    public void ShowExplosion(Vector3 position, float radius)
    {
        if (_settings.Gizmos_Explosions.Value)
            explosionGizmo.Instantiate(position, Quaternion.Identity).Get<ExplosionGizmo>()!.Init(position, radius);
    }

    protected override void InitManager() => Object.Destroy();
}
