using Orvane.Core;

/// <summary>The loops and long sounds of one object. They fall silent when it goes, and while the game is paused.</summary>
public sealed class HeldSounds : Component
{
    private readonly List<Voice> _voices = [];

    /// <returns>Whoever wants it to end sooner stops it.</returns>
    public static Voice Play(Component owner, AudioEvent? sound, bool loop = true)
    {
        if (sound is null)
            return default;
        Voice voice = sound.Play(loop);
        if (PauseStack.IsGamePaused)        // what was due in the frame of the pause still happens
            voice.Hold();

        List<Voice> voices = (owner.Object.Get<HeldSounds>() ?? owner.Object.Add(new HeldSounds()))._voices;
        voices.RemoveAll(static other => !other.IsPlaying);
        voices.Add(voice);
        return voice;
    }

    protected override void OnHidden()
    {
        foreach (Voice voice in _voices)
            voice.Stop();
    }
}
