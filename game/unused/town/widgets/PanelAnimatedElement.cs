/// <summary>Elements of a panel that appear together.</summary>
/// <param name="elements">The elements.</param>
/// <param name="duration">Seconds until the elements have their full size.</param>
public sealed record PanelAnimatedElement(IReadOnlyList<SceneObject> elements, float duration);
