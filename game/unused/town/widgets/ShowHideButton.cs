/// <summary>Button that shows and hides other objects.</summary>
public sealed class ShowHideButton : Component
{
    public IReadOnlyList<SceneObject> toShow { get; init; } = [];
    public IReadOnlyList<SceneObject> toHide { get; init; } = [];

    /// <summary>Objects whose visibility a click inverts.</summary>
    public IReadOnlyList<SceneObject> toToggle { get; init; } = [];

    public void Clicked()
    {
        toShow.ForEach(static shown => shown.SetActive(true));
        toHide.ForEach(static hidden => hidden.SetActive(false));
        // Toggling runs last and sees the changes made above, so an object in both toShow and
        // toToggle ends up hidden.
        toToggle.ForEach(static toggled => toggled.SetActive(!toggled.IsSwitchedOn));
    }

    protected override void OnShown()
    {
        Button btn = Object.Get<Button>()!;
        btn.Clicked += Clicked;
        // OnShown subscribes at each showing. Without this removal, a second showing would make
        // one click toggle twice and change nothing.
        UntilHidden(() => btn.Clicked -= Clicked);
    }
}
