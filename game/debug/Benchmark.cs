/// <summary>Measures something and prints it. Never a timed test: the machine decides over the figures.</summary>
public abstract class Benchmark
{
    public abstract void Run(Options options);
}
