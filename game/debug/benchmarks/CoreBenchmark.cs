/// <summary>Measures operations that a battle calls very often.</summary>
public sealed class CoreBenchmark : Benchmark
{
    private static float s_result;          // keeps the compiler from removing unused results

    public override void Run(Options options)
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        Switches();
        Labels();
        Space(game.Random);
        Pools();
        Timers(game);
    }

    private static void Switches()
    {
        var scaler = new ExtraValuesCollection { [1] = 2, [2] = 0.5f, [3] = 1.1f };
        var pause = new ActivationStack();
        Measure("Multiplier", () => s_result = scaler.Multiplier);
        Measure("Adder", () => s_result = scaler.Adder);
        Measure("IsActive", () => s_result = pause.IsActive ? 1 : 0);
        Measure("Switch on and off by id", () =>
        {
            pause.Activate(7);
            pause.TryDeactivate(7);
        });
    }

    private static void Labels()
    {
        decimal amount = 1_234_567;
        Measure("One amount as a label", () => s_result = FormattingNumbers.FormatCompactExtended(amount++).DisplayValue.Length);
    }

    private static void Space(RandomNumbers random)
    {
        var walkers = new object[200];
        var places = new Vector3[walkers.Length];
        for (int i = 0; i < walkers.Length; i++)
            (walkers[i], places[i]) = (new object(), new Vector3(random.Range(-75f, 75f), 0, random.Range(-75f, 75f)));

        var map = new MultiQuadrantMap<object>(15, _ => new List<object>(walkers.Length));
        float time = 0;
        Measure("200 walkers filed again, one in seven in another cell", () =>
        {
            time += 0.1f;
            var shift = new Vector3(20 * MathF.Sin(time), 0, 0);
            for (int i = 0; i < walkers.Length; i++)
                map.AddOrUpdateItem(places[i] + shift, walkers[i]);
        });
    }

    private static void Pools()
    {
        Template bullet = Template.Of("bullet", o =>
        {
            o.Add(new Part());
            o.Add(new Part());
            o.Add(new PoolableParent());
        });
        Measure("Take and return one pooled object", () => ObjectPools.Return(ObjectPools.WithInit(bullet).WithPosition(Vector3.UnitX).GetOrCreate()));

        SceneObject enemy = Game.Current.Scenes.Active.Add("enemy", o => o.Add(new Part()));
        SceneObject finger = enemy.AddChild("arm").AddChild("hand").AddChild("finger");
        Measure("TryGetComponentInParent, three levels up", () => s_result = finger.TryGetComponentInParent(out Part? _) ? 1 : 0);
    }

    private static void Timers(HeadlessGame game)
    {
        Measure("A frame without timers", () => game.RunFrame(0.02f));
        for (int i = 0; i < 1000; i++)
            TickTimer.StartNew(1, 0.25f, isLooped: true);
        Measure("A frame with 1000 timers", () => game.RunFrame(0.02f));
    }

    private sealed class Part : Component;
}
