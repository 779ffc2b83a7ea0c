/// <summary>Frames per second. Disabled: it destroys its object in the first frame.</summary>
public sealed class DebugFPSCounter : Component
{
    private const int UpdateRate = 5;           // measurements per second

    private Label _counter = null!;
    private float _fps;
    private int _frameCount;
    private float _deltaTime;

    protected override void OnFirstFrame()
    {
        _counter = Object.Get<Label>()!;
        Object.Destroy();
    }

    protected override void OnUpdate()
    {
        _frameCount++;
        _deltaTime += Clock.RealDelta;
        if (_deltaTime > 1f / UpdateRate)
        {
            _fps = _frameCount / _deltaTime;
            _frameCount = 0;
            _deltaTime = 0;
        }
        _counter.Text = $"FPS:{MathF.Round(_fps)}";
    }
}
