using Engine.Audio.Synthesis;

namespace Engine.Tests.Audio;

public sealed class FingerprintTests
{
    /// <summary>The following classes contain the same function, with changes in or around it.</summary>
    private static class Before
    {
        public static Func<double, double[]> Sound => x => [Helper(x), .. Steps(3)];

        private static double Helper(double x) => x * 2;

        private static IEnumerable<double> Steps(int count)
        {
            for (int i = 0; i < count; i++)
                yield return i * 0.5;
        }
    }

    private static class WithNewNeighbours
    {
        public static Func<int, int> Other => x => x + 1;
        public static Func<double, double[]> Sound => x => [Helper(x), .. Steps(3)];

        private static IEnumerable<int> OtherSteps()
        {
            yield return Other(3);
        }

        private static double Helper(double x) => x * 2;

        private static IEnumerable<double> Steps(int count)
        {
            for (int i = 0; i < count; i++)
                yield return i * 0.5;
        }
    }

    private static class WithOtherHelper
    {
        public static Func<double, double[]> Sound => x => [Helper(x), .. Steps(3)];

        private static double Helper(double x) => x * 3;

        private static IEnumerable<double> Steps(int count)
        {
            for (int i = 0; i < count; i++)
                yield return i * 0.5;
        }
    }

    private static class WithOtherSteps
    {
        public static Func<double, double[]> Sound => x => [Helper(x), .. Steps(3)];

        private static double Helper(double x) => x * 2;

        private static IEnumerable<double> Steps(int count)
        {
            for (int i = 0; i < count; i++)
                yield return i * 0.6;
        }
    }

    [Fact]
    public void Fingerprint_changes_with_the_function_but_not_with_neighbouring_code()
    {
        string print = Fingerprint.Of(Before.Sound);
        Assert.Equal(print, Fingerprint.Of(WithNewNeighbours.Sound));
        Assert.NotEqual(print, Fingerprint.Of(WithOtherHelper.Sound));
        Assert.NotEqual(print, Fingerprint.Of(WithOtherSteps.Sound));
    }

    [Fact]
    public void Fingerprint_changes_with_captured_values()
    {
        Assert.Equal(Fingerprint.Of(Times(2)), Fingerprint.Of(Times(2)));
        Assert.NotEqual(Fingerprint.Of(Times(2)), Fingerprint.Of(Times(2.5)));
        Assert.NotEqual(Fingerprint.Of(Recipe(0.1).Render), Fingerprint.Of(Recipe(0.2).Render));

        static Func<double, double> Times(double factor) => x => x * factor;
        static Recipe Recipe(double room) => new("tone", 0.1, -6, take => take.Tone(440)) { Room = room };
    }
}
