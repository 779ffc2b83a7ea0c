/// <summary>Sets up what needs the managers and pools of its scene.</summary>
public sealed class FirstFrameCall(Action call) : Component
{
    protected override void OnFirstFrame() => call();
}
