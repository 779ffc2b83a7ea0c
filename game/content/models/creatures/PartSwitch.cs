/// <summary>Some parts of a model are only there while this is: a shield, a helmet.</summary>
public sealed class PartSwitch : Component
{
    public required RigModel Model { get; init; }
    public required int Part { get; init; }

    protected override void OnShown() => Model.Show(Part);

    protected override void OnHidden() => Model.Hide(Part);
}
