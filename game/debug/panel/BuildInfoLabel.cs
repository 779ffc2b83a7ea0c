namespace Orvane.IngameDebug;

/// <summary>Describes the build on the label of its object.</summary>
public sealed class BuildInfoLabel : Component
{
    public required string _buildInfo { get; init; }

    protected override void OnCreated() => Object.Get<Label>()!.Text = _buildInfo;
}
