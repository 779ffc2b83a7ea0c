/// <summary>Fades out all sounds when a scene change is requested, and stops them before the new scene starts.</summary>
public sealed class SceneLoadingSoundsReleaser
{
    private const float Duration = 0.25f;

    private readonly int _id = Guid.NewGuid().GetHashCode();
    private Tween? _tween;
    private bool _isFadingOut;

    public SceneLoadingSoundsReleaser(ISceneLoader sceneLoader)
    {
        sceneLoader.SceneLoadingRequested += _ => FadeOut();
        sceneLoader.SceneLoaded += _ => FadeIn();
    }

    private void FadeOut()
    {
        if (!AudioManager.Instance.Exists())
            return;
        _isFadingOut = true;
        Fade(from: 1, to: 0).Then(Silence);
    }

    private void FadeIn()
    {
        if (!AudioManager.Instance.Exists())
            return;
        if (_isFadingOut)
            Silence();          // the scene may be loaded before the fade-out is complete, and loops would otherwise continue
        Fade(from: 0, to: 1);
    }

    private void Silence()
    {
        _isFadingOut = false;
        AudioManager.Instance!.StopAllFx();
    }

    private Tween Fade(float from, float to)
    {
        _tween?.Kill();
        AudioManager manager = AudioManager.Instance!;
        return _tween = Game.Current.Tweens.Start(manager, Duration, level => manager.ChannelFX.VolumeScalers[_id] = level, from, to).OnRealTime();
    }
}
