using System.Diagnostics;
using Orvane.Duskmere.Gameplay;

/// <summary>An extreme battle: 150 enemies, 40 corpses, 150 bullets and ten explosions per second, with all bars and damage numbers.</summary>
public sealed class BattleBenchmark : Benchmark
{
    private const int Enemies = 150, Corpses = 40;
    private const float StepLength = 0.02f;

    private static readonly Template[] s_kinds = [Zombies.Walker, Zombies.Walker, Zombies.Claw, Zombies.Long, Zombies.Raptor, Worms.Biting, Crabs.Red, Zombies.Stabber];

    public override void Run(Options options)
    {
        using (var game = new HeadlessGame(BootstrapInstaller.Install))
        {
            game.Scenes.Load(new SceneTemplate("Battle", Build));
            Time("simulated", () => game.RunFrame(StepLength));
        }
        using WindowGame window = Player.OpenWindow(options);
        window.Scenes.Load(new SceneTemplate("Battle", Build));
        Time("drawn", () => window.DrawFrame(StepLength));
        window.Renderer.Times.IsOn = true;
        double posing = Enumerable.Range(0, 20).Min(_ =>
        {
            window.DrawFrame(StepLength);
            return window.Renderer.Times[Pass.Collect];
        });
        Console.WriteLine($"{"of that",-12}{posing,8:0.00} ms for posing and collecting; the rest is the graphics card's, on {window.Renderer.Quality.Name}");
        Renderer renderer = window.Renderer;
        Console.WriteLine($"{renderer.Draws} draw calls, {renderer.Solids} models, {renderer.Triangles} triangles, {renderer.Sprites} sprites");
        if (options.Out is not null)
            window.SavePicture(options.Out);
    }

    private static void Time(string what, Action step)
    {
        const int WarmUp = 600, Steps = 300;
        for (int i = 0; i < WarmUp; i++)
            step();
        double[] times = new double[Steps];
        long memory = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < Steps; i++)
        {
            long start = Stopwatch.GetTimestamp();
            step();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        memory = GC.GetAllocatedBytesForCurrentThread() - memory;
        Array.Sort(times);
        Console.WriteLine($"{what,-12}{times[Steps / 2],8:0.00} ms, the worst {times[^1],6:0.0} ms,{memory / Steps,8} bytes in a step");
    }

    private static void Build(Scene scene)
    {
        Battlefield.Build(scene);
        for (int i = 0; i < 8; i++)
            Victim.Add(Battlefield.At(15, -35 + (i * 10)));
        for (int i = 0; i < Enemies + Corpses; i++)
            s_kinds[i % s_kinds.Length].Instantiate(Battlefield.At(-40 + (i / 19 * 5), -36 + (i % 19 * 4)), Rotations.FromAngles(0, 90, 0));
        scene.Add("Interface", BattleInterface.BuildMarks);
        scene.Add("Storm", o => o.Add(new Storm()));
    }

    /// <summary>Fires and explodes continuously at enemies that cannot die.</summary>
    private sealed class Storm : Component
    {
        private const int BulletsInStep = 2, StepsToBlast = 5, MaxBullets = 240;

        private static readonly Template s_bullet = MainGunBullets.Tracer;

        private int _step;

        protected override void OnFirstFrame()
        {
            ObjectPools.Fill(s_bullet, MaxBullets);        // in a battle this happens behind the loading screen
            ObjectPools.Fill(s_bullet.Sample.Get<ProjectileParticles>()!.Particles, MaxBullets);
            EventManager.Instance!.DMGIndicators(true);
            Enemy[] enemies = [.. EnemyManager.Instance!.ActiveEnemies];
            for (int i = 0; i < enemies.Length; i++)
            {
                enemies[i].destroyTime = float.MaxValue;
                enemies[i].Stats.P_MaxHealth = 1e9f;
                enemies[i].Stats.SetHealth(1e9f);
                if (i % 5 == 0 && i / 5 < Corpses)
                    enemies[i].TakeDamage(2e9f, enemies[i].Position + Vector3.UnitX, -Vector3.UnitX, 1.5f, explosion: false);
            }
        }

        protected override void OnPhysicsStep()
        {
            _step++;
            for (int i = 0; i < BulletsInStep; i++)
            {
                Vector3 direction = Vector3.Transform(-Vector3.UnitX, Rotations.FromAngles(0, (((_step * 7) + (i * 31)) % 100) - 50, 0));
                ProjectileFactory.Instance.GetProjectile(s_bullet, Battlefield.At(55, 0) + new Vector3(0, 2, 0), Rotations.LookRotation(direction, Vector3.UnitY)).Shoot(direction * 40);
            }
            if (_step % StepsToBlast == 0)
                EnemyManager.Instance!.Explosion(1, Battlefield.At((_step % 60) - 30, (_step * 3 % 60) - 30), 8, 10);
        }
    }
}
