namespace Orvane.Quellmark;

public static partial class TransformExtensions
{
    /// <summary>Returns the first child with this name in a depth-first search.</summary>
    public static SceneObject? FindDeepChildD(this EngineObject start, string name) => start.Object.FindDepthFirst(name);

    public static SceneObject? FindDeepChildD(this EngineObject start, Predicate<SceneObject> predicate) => start.Object.FindDepthFirst(predicate);

    public static IEnumerable<SceneObject> GetChild(this SceneObject target) => target.Children;

    public static T? GetTopmostComponentInParent<T>(this SceneObject target, bool includeThis = true) where T : class
    {
        T? best = null;
        for (SceneObject? from = target; from?.GetInParents<T>() is { } found; from = (found as Component)?.Object.Parent)
            best = found;
        return includeThis || (best as Component)?.Object != target ? best : null;
    }

    /// <summary>Destroys all children and removes them immediately.</summary>
    public static void DeleteAllChild(this EngineObject target, Predicate<SceneObject>? predicate = null) => target.Object.RemoveAllChildren(predicate);

    public static void DeleteAllChildImmediate(this SceneObject target) => target.RemoveAllChildren();

    /// <summary>Sets the layer of the object and all its children.</summary>
    public static void SetLayerForAllChild(this SceneObject target, int layer, Predicate<SceneObject>? predicate = null)
    {
        if (predicate?.Invoke(target) != false)
            target.Layer = layer;
        foreach (SceneObject child in target.Children)
            child.SetLayerForAllChild(layer, predicate);
    }

    public static void ResetLocal(this Transform transform) =>
        (transform.LocalPosition, transform.LocalScale, transform.LocalRotation) = (Vector3.Zero, Vector3.One, Quaternion.Identity);

    public static void CopyWorldFrom(this Transform target, Transform source)
    {
        target.Position = source.Position;
        target.SetLossyScale(source.Scale);
        target.Rotation = source.Rotation;
    }

    public static void SetWorld2DRotation(this Transform transform, float degrees) =>
        transform.Rotation = Rotations.FromAngles(transform.Rotation.ToAngles() with { Z = degrees });

    public static void SetLocal2DRotation(this Transform transform, float degrees) =>
        transform.LocalRotation = Rotations.FromAngles(transform.LocalRotation.ToAngles() with { Z = degrees });

    public static Quaternion TransformRotation(this Transform transform, Quaternion localRotation) => transform.Rotation * localRotation;

    public static Quaternion InverseTransformRotation(this Transform transform, Quaternion worldRotation) =>
        Quaternion.Inverse(transform.Rotation) * worldRotation;

    public static void RotateAround(this Transform transform, Vector3 pivot, Quaternion delta)
    {
        transform.Position = pivot + Vector3.Transform(transform.Position - pivot, delta);
        transform.Rotation = delta * transform.Rotation;
    }

    public static void RotateAroundToTarget(this Transform transform, Vector3 pivot, Quaternion target) =>
        transform.RotateAround(pivot, target * Quaternion.Inverse(transform.Rotation));

    public static void TransformPositionsToWorld(this Transform transform, IList<Vector3>? points)
    {
        for (int i = 0; i < points?.Count; i++)
            points[i] = transform.ToWorld(points[i]);
    }

    public static void TransformPositionsToLocal(this Transform transform, IList<Vector3>? points)
    {
        for (int i = 0; i < points?.Count; i++)
            points[i] = transform.ToLocal(points[i]);
    }

    public static string GetGameObjectHierarchyPath(this EngineObject target) => target.Object.Path;
}
