/// <summary>Shows a part of a model while this component is enabled, such as a shield or a helmet.</summary>
public sealed class PartSwitch : Component
{
    public required RigModel Model { get; init; }
    public required int Part { get; init; }

    protected override void OnShown() => Model.Show(Part);

    protected override void OnHidden() => Model.Hide(Part);
}
