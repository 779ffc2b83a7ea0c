/// <summary>Sound and particles of the main building's landing, started by animation events.</summary>
public sealed class MainBuildingLandingSFX : Component
{
    /// <summary>Names of the landing's animation events.</summary>
    public const string Braking = "braking", Touchdown = "touchdown";

    public required AudioEvent landingSFX { get; init; }

    /// <summary>Engine flames, played until touchdown.</summary>
    public required IReadOnlyList<Particles> Engines { get; init; }

    /// <summary>Dust at touchdown.</summary>
    public required Particles Dust { get; init; }

    public void PlaySFX() => landingSFX.Play();

    protected override void OnCreated() => Object.Get<Animator>()!.EventFired += OnAnimatorEvent;

    private void OnAnimatorEvent(string name)
    {
        bool isBraking = name == Braking;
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
