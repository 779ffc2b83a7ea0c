namespace Engine.Audio;

public static class VoiceTweens
{
    /// <summary>Fades a sound in or out. At volume 0 it still plays; stop it in <see cref="Tween.Then"/>.</summary>
    public static Tween TweenVolume(this Voice voice, EngineObject owner, float to, float seconds) => Game.Current.Tweens.Start(
        owner, to, seconds, _ => voice.Volume, (_, value) => voice.Volume = value, float.Lerp);
}
