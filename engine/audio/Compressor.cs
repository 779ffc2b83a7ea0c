namespace Engine.Audio;

/// <summary>
/// Volume of the effects: lower while many of them play, so that a full battle is not much louder than a quiet one, and while
/// an important one plays. The first reacts slowly, so that single sounds keep their attack.
/// </summary>
internal sealed class Compressor
{
    /// <summary>Mean square of both channels above which the volume is reduced: -24 dB.</summary>
    private const float Threshold = 0.004f;

    /// <summary>At 2/3, three decibels more become one.</summary>
    private const float Strength = 2 / 3f;

    private const float RiseSeconds = 0.4f, FallSeconds = 0.8f;

    /// <summary>Volume while an important sound plays.</summary>
    private const float Lowered = 0.5f;

    /// <summary>Mean square from which an important sound counts: -40 dB.</summary>
    private const float Audible = 1e-4f;

    private const float LowerSeconds = 0.01f, RestoreSeconds = 0.25f;

    private float _power;
    private float _room = 1;

    /// <summary>Factor for all effects that are not important.</summary>
    public float Gain => _room * (_power <= Threshold ? 1 : MathF.Pow(Threshold / _power, Strength / 2));

    /// <param name="power">Mean square of the other effects in the next block.</param>
    /// <param name="importantPower">Mean square of the important ones.</param>
    /// <param name="seconds">Length of the block.</param>
    public void Update(float power, float importantPower, float seconds)
    {
        Approach(ref _power, power, seconds, power > _power ? RiseSeconds : FallSeconds);
        float room = importantPower > Audible ? Lowered : 1;
        Approach(ref _room, room, seconds, room < _room ? LowerSeconds : RestoreSeconds);
    }

    private static void Approach(ref float value, float target, float seconds, float duration) =>
        value += (target - value) * (1 - MathF.Exp(-seconds / duration));
}
