using System.Diagnostics;
using System.Reflection;

/// <summary>Measures building all models, lists the creatures by their number of distant triangles, and measures a crowd of walking creatures.</summary>
public sealed class ModelsBenchmark : Benchmark
{
    private const int Crowd = 150, Frames = 2000;

    public override void Run(Options options)
    {
        Creature[] creatures = [.. Entries<Creature>(typeof(Creatures))];
        GunModel[] guns = [.. Entries<IReadOnlyList<GunModel>>(typeof(Turrets)).SelectMany(forms => forms), .. Entries<GunModel>(typeof(MainGuns))];
        var built = new List<(string Name, double Seconds, int Near, int Far)>();
        Measure(creatures[0].Name, creatures[0].Variants, []);         // the first one includes JIT compilation

        long start = Stopwatch.GetTimestamp();
        foreach (Creature creature in creatures)
            Measure(creature.Name, creature.Variants, built);
        Console.WriteLine($"{creatures.Length} creatures one by one: {Stopwatch.GetElapsedTime(start).TotalSeconds:0.00} s");
        start = Stopwatch.GetTimestamp();
        Meshes.Prepare(guns.Select(gun => gun.Rig)).Wait();
        Console.WriteLine($"{guns.Length} guns side by side: {Stopwatch.GetElapsedTime(start).TotalSeconds:0.00} s");
        foreach ((string name, double seconds, int near, int far) in built.OrderByDescending(one => one.Far))
            Console.WriteLine($"  {name,-14} {seconds * 1000,5:0} ms  {near,5} triangles near, {far,4} far");

        Walk(creatures);
    }

    private static IEnumerable<T> Entries<T>(Type type) =>
        type.GetProperties(BindingFlags.Public | BindingFlags.Static).Where(entry => entry.PropertyType == typeof(T)).Select(entry => (T)entry.GetValue(null)!);

    private static void Measure(string name, Rig[] looks, List<(string, double, int, int)> results)
    {
        long start = Stopwatch.GetTimestamp();
        Meshes.Prepare(looks).Wait();
        double seconds = Stopwatch.GetElapsedTime(start).TotalSeconds;
        Part[] parts = looks[0].Parts.ToArray();
        results.Add((name, seconds, parts.Sum(part => part.Shape.Mesh.Data.Near.Indices.Length / 3), parts.Sum(part => part.Shape.Mesh.Data.Far.Indices.Length / 3)));
    }

    private static void Walk(Creature[] creatures)
    {
        using var game = new HeadlessGame();
        RigModel[] models = new RigModel[Crowd];
        for (int i = 0; i < Crowd; i++)
        {
            Creature creature = creatures[i % creatures.Length];
            SceneObject walker = game.Scenes.Active.Add(creature.Name, o => models[i] = creature.AddTo(o, i));
            Animator animator = walker.Get<Animator>()!;
            animator.SetFloat("speed", 1);
            animator.Play(creature.Walks[0].State, i * 0.618f % 1);
        }
        game.RunFrames(500);

        double animating = Time(() => game.RunFrames());
        double posing = Time(() =>
        {
            game.RunFrames();
            foreach (RigModel model in models)
                model.Place();
        });
        Console.WriteLine($"{Crowd} walking creatures: {animating:0.000} ms a frame, {posing:0.000} ms when all are posed");
    }

    /// <summary>Returns the median in milliseconds.</summary>
    private static double Time(Action frame)
    {
        double[] times = new double[Frames];
        for (int i = 0; i < Frames; i++)
        {
            long start = Stopwatch.GetTimestamp();
            frame();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Array.Sort(times);
        return times[Frames / 2];
    }
}
