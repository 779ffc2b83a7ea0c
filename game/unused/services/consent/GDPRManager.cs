/// <summary>Measures the frame rate. Can also load the start-up scene without an answer.</summary>
public sealed class GDPRManager : Component
{
    /// <summary>Measurements per second.</summary>
    private const int _updateRate = 5;

    private int _frameCount;
    private float _deltaTime;

    /// <summary>Frames per second.</summary>
    public float Fps { get; private set; }

    public static void AcceptButton()
    {
        AssetHandle<SceneTemplate> scene = Game.Current.Assets.Load<SceneTemplate>(SceneNames.Start);
        Game.Current.Scenes.Load(scene.Result!);
        scene.Release();
    }

    protected override void OnUpdate()
    {
        _frameCount++;
        _deltaTime += Clock.RealDelta;
        if (_deltaTime <= 1f / _updateRate)
            return;
        Fps = _frameCount / _deltaTime;
        (_frameCount, _deltaTime) = (0, 0);
    }
}
