/// <summary>The ruin and smoke of an enemy base, hidden until it falls.</summary>
public sealed class EnemyBaseKillParticles : Component
{
    public required AudioEvent Sound { get; init; }

    protected override void OnShown() => Sound.Play();
}
