using Engine.Audio;

namespace Tests.Content;

public class LoopedSoundsTests
{
    [Fact]
    public void The_tones_of_a_loop_have_no_gap_where_it_repeats()
    {
        (AudioEvent Loop, double Hz)[] tones = [(LandingSounds.DomeLoop, 73.5), (LandingSounds.DomeLoop, 110), (TurretLoops.Plasma, 73.5), (TurretLoops.Tesla, 100)];
        foreach ((AudioEvent loop, double hz) in tones)
        {
            float[] samples = loop.Recipe!.Render(variant: 0).Channel(0);
            Assert.True(LevelAt(0.2) > LevelAt(1.2) / 3, $"{loop.Recipe.Name}: {hz} Hz is too quiet after 0.2 s.");

            // Level of the frequency in a tenth of a second.
            double LevelAt(double middle)
            {
                const int Length = Samples.Rate / 10;
                int start = (int)(middle * Samples.Rate) - (Length / 2);
                Complex sum = 0;
                for (int i = 0; i < Length; i++)
                    sum += samples[start + i] * Math.Sin(Math.PI * i / Length) * Complex.Exp(new Complex(0, -Math.Tau * hz * i / Samples.Rate));
                return sum.Magnitude;
            }
        }
    }
}
