/// <summary>Ruin and smoke of an enemy base, hidden until the base is destroyed.</summary>
public sealed class EnemyBaseKillParticles : Component
{
    public required AudioEvent Sound { get; init; }

    protected override void OnShown() => Sound.Play();
}
