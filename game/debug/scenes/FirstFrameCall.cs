/// <summary>Calls an action in the first frame, when the managers and pools of the scene exist.</summary>
public sealed class FirstFrameCall(Action call) : Component
{
    protected override void OnFirstFrame() => call();
}
