namespace Engine.Audio.Synthesis;

/// <summary>
/// Several players on the same note, each with slightly different tuning, timing and position between left and right. Both
/// channels hear each player at slightly different times, which makes the group sound wide.
/// </summary>
public static class Ensemble
{
    private const int Step = 64;                    // samples between two evaluations of the pitch

    /// <param name="cents">Max detuning.</param>
    /// <param name="vibrato">Depth in cents.</param>
    /// <param name="scoop">Start of the note, in cents below its pitch.</param>
    public static StereoWave Play(int players, Table tone, double hz, double seconds, ulong seed, double cents = 7, double vibrato = 8, double scoop = 0)
    {
        Wave left = Wave.OfSeconds(seconds), right = players == 1 ? left : Wave.OfSeconds(seconds);
        float[] table = tone.For((float)(hz * 1.02));
        for (int player = 0; player < players; player++)
        {
            ulong hand = seed + (ulong)player;
            var random = new SoundRandom(seed + (ulong)player * 977);
            double place = players == 1 ? 0.5 : (double)player / (players - 1), off = cents * (2 * place - 1) + random.Signed();
            double rate = random.Range(4.5, 5.9), swing = random.Unit(), depth = vibrato * random.Range(0.7, 1.3), rise = random.Range(0.25, 0.6);
            uint phase = random.Next(), ears = Table.Phase(hz * random.Range(-0.0012, 0.0012));
            float side = players == 1 ? 0.5f : (float)((player * 3 + 1) % players) / (players - 1);
            float toLeft = MathF.Cos(side * MathF.PI / 2) / MathF.Sqrt(players), toRight = MathF.Sin(side * MathF.PI / 2) / MathF.Sqrt(players);
            for (int i = 0; i < left.Length; i += Step)
            {
                double time = (double)i / Samples.Rate;
                double bend = off + depth * Math.Min(1, time / rise) * Math.Sin(2 * Math.PI * (rate * time + swing))
                    + 5 * SoundRandom.Smooth((float)time * 2.3f, hand) - scoop * Math.Exp(-time / 0.035);
                uint move = Table.Phase(hz * Math.Pow(2, bend / 1200) / Samples.Rate);
                int length = Math.Min(Step, left.Length - i);
                if (players == 1)
                    AddTo(left.Samples.Slice(i, length), table, phase, move, 1);
                else
                {
                    AddTo(left.Samples.Slice(i, length), table, phase, move, toLeft);
                    AddTo(right.Samples.Slice(i, length), table, phase + ears, move, toRight);
                }
                phase += move * (uint)length;
            }
        }
        return new StereoWave(left, right);
    }

    private static void AddTo(Span<float> samples, float[] table, uint phase, uint move, float level)
    {
        foreach (ref float sample in samples)
        {
            sample += Table.Read(table, phase) * level;
            phase += move;
        }
    }
}
