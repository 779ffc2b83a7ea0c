namespace Orvane.Quellmark;

/// <summary>Finds, moves and removes objects in the hierarchy.</summary>
public static partial class TransformExtensions
{
    /// <summary>Returns the object itself or the nearest child with this name, searched level by level.</summary>
    public static SceneObject? FindDeepChildB(this EngineObject start, string name) => start.FindDeepChildB(child => child.Name == name);

    public static SceneObject? FindDeepChildB(this EngineObject start, Predicate<SceneObject> predicate) =>
        predicate(start.Object) ? start.Object : start.Object.FindBreadthFirst(predicate);

    /// <summary>Returns all components of this type in the scene. Searches again for each enumeration.</summary>
    public static IEnumerable<T> FindInterfacesOfType<T>(bool includeInactive = false) where T : class =>
        Game.Current.Scenes.Active.Roots.ToArray().SelectMany(root => root.AllInChildren<T>(includeInactive));

    /// <summary>Returns the local scale that results in a given world scale. For a local scale of 0, returns the wanted scale itself.</summary>
    public static Vector3 CalculateLocalScaleToSetLossyScale(this Transform transform, Vector3 wanted)
    {
        Vector3 local = transform.LocalScale;
        Vector3 world = transform.Scale;
        return new Vector3(OnAxis(local.X, world.X, wanted.X), OnAxis(local.Y, world.Y, wanted.Y), OnAxis(local.Z, world.Z, wanted.Z));

        static float OnAxis(float local, float world, float wanted) => local == 0 ? wanted : world == 0 ? 0 : local * wanted / world;
    }

    /// <summary>Sets the scale in the world.</summary>
    public static void SetLossyScale(this Transform transform, Vector3 wanted) =>
        transform.LocalScale = transform.CalculateLocalScaleToSetLossyScale(wanted);

    /// <summary>Finds the collider under a screen position.</summary>
    public static bool TryWorldCast(this Camera camera, Vector2 screenPosition, LayerMask layers, out CastHit hit, bool withTriggers = false) =>
        Game.Current.Colliders.CastRay(camera.ToWorld(screenPosition), camera.Transform.Forward, float.PositiveInfinity, layers, out hit, withTriggers);
}
