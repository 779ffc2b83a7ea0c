using Orvane.Core;

/// <summary>Takes the sounds of a scene away with it: they fade out when another scene is asked for, and none is left in the new one.</summary>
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
            Silence();          // the scene came sooner than the fade's end: a loop of the old one would go on in the new one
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
