/// <summary>What is heard and seen while the main building comes down. The <see cref="Animator"/> beside it says when.</summary>
public sealed class MainBuildingLandingSFX : Component
{
    /// <summary>What the landing calls out.</summary>
    public const string Braking = "braking", Touchdown = "touchdown";

    public required AudioEvent landingSFX { get; init; }

    /// <summary>They burn below it until it stands.</summary>
    public required IReadOnlyList<Particles> Engines { get; init; }

    /// <summary>Rolls away over the ground when it stands.</summary>
    public required Particles Dust { get; init; }

    public void PlaySFX() => landingSFX.Play();

    protected override void OnCreated() => Object.Get<Animator>()!.EventFired += Hear;

    private void Hear(string word)
    {
        bool isBraking = word == Braking;
        foreach (Particles engine in Engines)
        {
            if (isBraking)
                engine.Play();
            else
                engine.Stop();
        }
        if (isBraking)
        {
            PlaySFX();
            return;
        }
        Dust.Play();
        Camera.Main?.Object.Get<CameraShake>()?.Shake(0.4f, 0.3f);
    }
}
