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
}
