/// <summary>Loops and long sounds of one object. They stop when the object is disabled, and pause with the game.</summary>
public sealed class HeldSounds : Component
{
    private readonly List<Voice> _voices = [];

    /// <returns>The playing sound, which the caller can stop earlier.</returns>
    public static Voice Play(Component owner, AudioEvent? sound, bool loop = true)
    {
        if (sound is null)
            return default;
        Voice voice = sound.PlayAt(owner.Transform.Position, loop);
        if (PauseStack.IsGamePaused)        // game logic still runs in the frame of the pause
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
