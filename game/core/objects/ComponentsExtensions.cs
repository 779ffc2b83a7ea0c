using System.Diagnostics.CodeAnalysis;

namespace Orvane;

/// <summary>Finds, adds and enables components. For a component as argument, its object is used.</summary>
public static partial class ComponentsExtensions
{
    /// <summary>Finds the nearest component on the object or its parents.</summary>
    public static bool TryGetComponentInParent<T>(this EngineObject target, [NotNullWhen(true)] out T? component, bool includeInactive = false) where T : class =>
        (component = target.Object.GetInParents<T>(includeInactive)) is not null;

    public static T GetOrAddComponent<T>(this EngineObject target) where T : Component, new() =>
        target.Object.Get<T>() ?? target.Object.Add(new T());

    /// <summary>Returns the component from the caller's field. Searches it the first time, and again after it has been destroyed.</summary>
    public static T? GetCachedComponent<T>(this EngineObject? target, ref T? field) where T : class =>
        !target.Exists() ? null : field.Exists() ? field : field = target.Object.Get<T>();

    /// <summary>Returns the bounds of all visuals of the object. Without visuals, the bounds of the positions.</summary>
    /// <param name="target">Object to measure.</param>
    /// <param name="predicate">Selects the components that count. Null: all.</param>
    /// <param name="checkVisibility">True: ignores what the camera does not see.</param>
    public static Bounds GetLossyBounds(this EngineObject target, Predicate<EngineObject>? predicate = null, bool checkVisibility = false) =>
        target.Object.TryGetVisibleBounds(out Bounds box, predicate, checkVisibility) ? box : target.GetTransformBounds(predicate);

    public static bool TryGetVisibleBounds(this SceneObject target, out Bounds box, Predicate<EngineObject>? predicate = null, bool checkVisibility = false) =>
        target.AllInChildren<Visual>(withInactive: checkVisibility).TryGetBounds(out box, predicate, checkVisibility);

    /// <summary>Considers only enabled visuals that match the predicate.</summary>
    public static bool TryGetBounds(this IEnumerable<Visual?> renderers, out Bounds box, Predicate<EngineObject>? predicate = null, bool checkVisibility = false)
    {
        Bounds? all = null;
        foreach (Visual? renderer in renderers)
        {
            if (renderer.Exists() && renderer.IsEnabled && predicate?.Invoke(renderer) != false && renderer.TryGetBounds(out Bounds own)
                && (!checkVisibility || (renderer.Object.IsActive && Camera.Main?.Shows(own) == true)))
                all = all?.Including(own) ?? own;
        }
        box = all.GetValueOrDefault();
        return all is not null;
    }

    /// <summary>Returns the bounds of the objects' positions.</summary>
    public static Bounds GetBounds(this IEnumerable<EngineObject?> targets) =>
        Bounds.Around(targets.Where(Existence.Exists).Select(target => target!.Object.Transform.Position));

    /// <summary>Returns the bounds of the positions of the object and all its active children that match the predicate.</summary>
    public static Bounds GetTransformBounds(this EngineObject target, Predicate<EngineObject>? predicate = null)
    {
        return Parts(target.Object).Where(part => predicate?.Invoke(part) != false).GetBounds().Including(target.Object.Transform.Position);

        static IEnumerable<SceneObject> Parts(SceneObject part) =>
            part.Children.Where(child => child.IsActive).SelectMany(Parts).Prepend(part);
    }
}
