/// <summary>Shows the elements of a panel one group after another, each time the panel opens.</summary>
public sealed class PanelShowAnimation : Component
{
    /// <summary>Seconds between the end of one group and the start of the next.</summary>
    public float delayBetweenElements { get; init; }

    public required IReadOnlyList<PanelAnimatedElement> animatedElements { get; init; }

    private Dictionary<SceneObject, Vector3> _sizes = [];

    /// <summary>Stores the sizes now, because some elements may still be growing when the panel opens again.</summary>
    protected override void OnCreated() =>
        _sizes = animatedElements.SelectMany(group => group.elements).ToDictionary(element => element, element => element.Transform.LocalScale);

    protected override void OnShown() => StartRoutine(Animate());

    private IEnumerator<Wait> Animate()
    {
        foreach (PanelAnimatedElement group in animatedElements)
            group.elements.ForEach(static element => element.SetActive(false));
        foreach (PanelAnimatedElement group in animatedElements)
        {
            foreach (SceneObject element in group.elements)
            {
                element.Transform.LocalScale = Vector3.Zero;
                element.SetActive(true);
                element.TweenScale(_sizes[element], group.duration);
            }
            yield return Wait.Seconds(group.duration + delayBetweenElements);
        }
    }
}
