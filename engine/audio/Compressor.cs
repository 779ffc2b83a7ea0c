namespace Engine.Audio;

/// <summary>Finds the volume at which loud passages are not much louder than others. It reacts slowly, so that single sounds keep their attack.</summary>
/// <param name="threshold">Mean square of both channels above which the volume is reduced.</param>
internal sealed class Compressor(float threshold)
{
    /// <summary>At 2/3, three decibels more become one.</summary>
    private const float Strength = 2 / 3f;

    private const float RiseSeconds = 0.4f, FallSeconds = 0.8f;

    private float _power;

    /// <summary>Factor for the samples.</summary>
    public float Gain => _power <= threshold ? 1 : MathF.Pow(threshold / _power, Strength / 2);

    /// <param name="power">Mean square of both channels in the next block.</param>
    /// <param name="seconds">Length of the block.</param>
    public void Measure(float power, float seconds) =>
        _power += (power - _power) * (1 - MathF.Exp(-seconds / (power > _power ? RiseSeconds : FallSeconds)));
}
