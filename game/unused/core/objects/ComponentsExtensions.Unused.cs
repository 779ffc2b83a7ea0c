using System.Diagnostics.CodeAnalysis;

namespace Orvane;

public static partial class ComponentsExtensions
{
    /// <summary>Finds the first component on the object or its children.</summary>
    public static bool GetComponentInChildren<T>(this EngineObject target, [NotNullWhen(true)] out T? component, bool includeInactive = false) where T : class =>
        (component = target.Object.GetInChildren<T>(includeInactive)) is not null;

    /// <summary>Searches the object of the collider's body, or the collider's own object if it has no body.</summary>
    public static bool TryGetComponentAtBody<T>(this Collider? collider, [NotNullWhen(true)] out T? component) where T : class
    {
        component = collider.Exists() ? (collider.Object.GetInParents<Body>()?.Object ?? collider.Object).Get<T>() : null;
        return component is not null;
    }

    public static Component GetOrAddComponent(this EngineObject target, Type type) =>
        target.Object.Components.FirstOrDefault(type.IsInstanceOfType) ?? target.Object.Add((Component)Activator.CreateInstance(type)!);

    /// <returns>True if the component was added.</returns>
    public static bool AddComponentIfNot<T>(this EngineObject target) where T : Component, new()
    {
        bool isMissing = target.Object.Get<T>() is null;
        if (isMissing)
            target.Object.Add(new T());
        return isMissing;
    }

    public static T? GetCachedComponentInChildren<T>(this EngineObject? target, ref T? field, bool includeInactive = false) where T : class =>
        !target.Exists() ? null : field.Exists() ? field : field = target.Object.GetInChildren<T>(includeInactive);

    public static T[] GetCachedComponentsInChildren<T>(this EngineObject target, ref T[]? field, bool includeInactive = false) where T : class =>
        field ??= [.. target.Object.AllInChildren<T>(includeInactive)];

    /// <summary>Activates or deactivates the objects. Ignores null and destroyed ones.</summary>
    public static void SetActiveAll(this IEnumerable<EngineObject?>? targets, bool isActive)
    {
        foreach (EngineObject? target in targets ?? [])
        {
            if (target.Exists())
                target.Object.SetActive(isActive);
        }
    }

    public static void SetEnabledAll(this IEnumerable<Component?>? components, bool isEnabled)
    {
        foreach (Component? component in components ?? [])
        {
            if (component.Exists())
                component.IsEnabled = isEnabled;
        }
    }

    public static void SetEnabledAllRenderers(this IEnumerable<Visual?>? renderers, bool isEnabled) => renderers.SetEnabledAll(isEnabled);

    /// <summary>Returns the common bounds of several objects, without their children.</summary>
    public static Bounds GetLossyBounds(this IEnumerable<EngineObject?> targets, Predicate<EngineObject>? predicate = null, bool checkVisibility = false) =>
        targets.Where(Existence.Exists).Select(target => target!.Object.Get<Visual>()).TryGetBounds(out Bounds box, predicate, checkVisibility) ? box : targets.GetBounds();

    /// <summary>Returns the bounds of what the camera sees of the component's object.</summary>
    public static bool TryGetVisibleBounds(this Component target, out Bounds box, Predicate<EngineObject>? predicate = null) =>
        target.Object.TryGetVisibleBounds(out box, predicate, checkVisibility: true);
}
