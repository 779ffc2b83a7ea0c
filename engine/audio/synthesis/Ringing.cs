namespace Engine.Audio.Synthesis;

/// <summary>Decaying sine tones, several at a time. Each is a rotating vector that shrinks.</summary>
public sealed class Ringing
{
    private readonly float[] _x;
    private readonly float[] _y;
    private readonly float[] _cos;
    private readonly float[] _sin;

    public Ringing(int tones)
    {
        int size = (tones + Vector<float>.Count - 1) / Vector<float>.Count * Vector<float>.Count;
        (_x, _y, _cos, _sin) = (new float[size], new float[size], new float[size], new float[size]);
    }

    /// <param name="ring">Seconds until the tone has dropped by 60 dB.</param>
    public void Set(int tone, double hz, double level, double ring, double phase = 0)
    {
        double keep = Math.Pow(0.001, 1 / (ring * Samples.Rate)), turn = 2 * Math.PI * hz / Samples.Rate;
        (_x[tone], _y[tone]) = ((float)(level * Math.Cos(phase)), (float)(level * Math.Sin(phase)));
        (_cos[tone], _sin[tone]) = ((float)(keep * Math.Cos(turn)), (float)(keep * Math.Sin(turn)));
    }

    public void AddTo(Wave wave)
    {
        Span<float> samples = wave.Samples;
        for (int group = 0; group < _x.Length; group += Vector<float>.Count)
        {
            Vector<float> x = new(_x, group), y = new(_y, group), cos = new(_cos, group), sin = new(_sin, group);
            for (int i = 0; i < samples.Length; i++)
            {
                samples[i] += Vector.Sum(y);
                (x, y) = (x * cos - y * sin, x * sin + y * cos);
                if ((i & 1023) == 0 && Vector.Sum(x * x + y * y) < 1e-14f)
                    break;              // inaudible
            }
        }
    }
}
