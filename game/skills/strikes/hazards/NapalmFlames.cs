/// <summary>Particle effects of a fire.</summary>
public sealed class NapalmFlames : Component
{
    public required Particles[] particles { get; init; }

    /// <param name="duration">Seconds that the effects emit particles.</param>
    public void Init(float duration)
    {
        foreach (Particles part in particles)
        {
            part.Duration = duration;
            part.Play();
        }
    }

    /// <summary>Ends the emission. Slow motion keeps the last particles for no longer than their lifetime in real time.</summary>
    public void Stop()
    {
        foreach (Particles part in particles)
        {
            part.Stop();
            Game.Current.Tweens.Call(this, part.LongestLife, part.Clear).OnRealTime();
        }
    }
}
