namespace Engine.Audio;

/// <summary>Lowers the other effects while an important one plays.</summary>
internal sealed class Ducking
{
    /// <summary>Share of the volume that is taken away.</summary>
    private const float Depth = 0.5f;

    /// <summary>Mean square from which an important sound counts: -40 dB.</summary>
    private const float Audible = 1e-4f;

    private const float LowerSeconds = 0.01f, RestoreSeconds = 0.25f;

    /// <summary>Factor for the other effects.</summary>
    public float Gain { get; private set; } = 1;

    /// <param name="power">Mean square of the important effects in the next block.</param>
    /// <param name="rarity">1 for single ones. Lower if many play, which would otherwise silence the others for a long time.</param>
    /// <param name="seconds">Length of the block.</param>
    public void Measure(float power, float rarity, float seconds)
    {
        float target = power > Audible ? 1 - (Depth * rarity) : 1;
        Gain += (target - Gain) * (1 - MathF.Exp(-seconds / (target < Gain ? LowerSeconds : RestoreSeconds)));
    }
}
