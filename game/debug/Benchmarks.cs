public static class Benchmarks
{
    /// <param name="name">With or without "Benchmark" at its end.</param>
    public static Benchmark Find(string name) => Discovery.Find(Discovery.MakeAll<Benchmark>(), name, "Benchmark");
}
