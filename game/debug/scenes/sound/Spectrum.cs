/// <summary>Computes the frequency spectrum of a sound.</summary>
public static class Spectrum
{
    /// <summary>Returns the power of each frequency in a window that starts at the given sample, which may be before the first or after the last one.</summary>
    /// <param name="window">Length of the window, a power of two.</param>
    public static double[] Of(ReadOnlySpan<float> samples, int from, int window)
    {
        double[] real = new double[window], imaginary = new double[window];
        for (int i = 0; i < window; i++)
        {
            if (from + i >= 0 && from + i < samples.Length)
                real[i] = samples[from + i] * (0.5 - 0.5 * Math.Cos(2 * Math.PI * i / window));
        }
        Transform(real, imaginary);
        var power = new double[window / 2];
        for (int i = 0; i < power.Length; i++)
            power[i] = (real[i] * real[i] + imaginary[i] * imaginary[i]) * 10.67 / ((double)window * window);
        return power;
    }

    /// <summary>Fast Fourier transform.</summary>
    private static void Transform(double[] real, double[] imaginary)
    {
        for (int i = 1, j = 0; i < real.Length; i++)
        {
            int bit = real.Length >> 1;
            for (; (j & bit) != 0; bit >>= 1)
                j ^= bit;
            j ^= bit;
            if (i < j)
                (real[i], real[j], imaginary[i], imaginary[j]) = (real[j], real[i], imaginary[j], imaginary[i]);
        }
        for (int size = 2; size <= real.Length; size <<= 1)
        {
            double cos = Math.Cos(2 * Math.PI / size), sin = -Math.Sin(2 * Math.PI / size);
            for (int block = 0; block < real.Length; block += size)
            {
                double c = 1, s = 0;
                for (int k = block; k < block + size / 2; k++)
                {
                    int other = k + size / 2;
                    double x = real[other] * c - imaginary[other] * s, y = real[other] * s + imaginary[other] * c;
                    (real[other], imaginary[other]) = (real[k] - x, imaginary[k] - y);
                    (real[k], imaginary[k]) = (real[k] + x, imaginary[k] + y);
                    (c, s) = (c * cos - s * sin, c * sin + s * cos);
                }
            }
        }
    }
}
