using System.Diagnostics;

/// <summary>Measures what five turrets in an extreme battle with 45 enemies add to a physics step and a frame.</summary>
public sealed class TurretsBenchmark : Benchmark
{
    private const int Rounds = 8;           // the first ones fill the pools and include JIT compilation
    private const float Rest = 5;

    public override void Run(Options options)
    {
        Console.WriteLine($"{"",-34}{"step",10}{"frame",10}{"casts a step",14}{"bytes a second",16}");
        Cost crowd = Measure(family: -1, form: 0, seconds: 3);
        Print("The crowd alone", crowd);
        Print("Double Shotguns, all skills", Measure(family: 2, form: 2, seconds: 1.5f) - crowd);
        Print("Triple Machine Guns, rampage", Measure(family: 1, form: 2, seconds: 5, isRampage: true) - crowd);
        Print("Five acid pools", Measure(family: 9, form: 0, seconds: 4.5f) - crowd);
    }

    private static void Print(string what, Cost cost) => Console.WriteLine($"{what,-34}{cost.Step,7:0.000} ms{cost.Frame,7:0.000} ms{cost.Casts,14:0}{cost.Bytes,16:N0}");

    /// <summary>Returns the best round.</summary>
    private static Cost Measure(int family, int form, float seconds, bool isRampage = false)
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        game.Scenes.Load(new SceneTemplate("Range", TurretRange.Build));
        game.RunFrames(2);
        Gun[] guns = family < 0 ? [] : [.. Enumerable.Range(-2, 5).Select(i => TurretRange.AddTurret(TurretRange.FormsOf(family)[form], Battlefield.At(45, i * 7)))];
        Enemy[] crowd = TurretRange.AddCrowd(Battlefield.At(-8, 0), rows: 5, abreast: 9);
        guns.ForEach(gun => gun.AutoFire(isRampage));

        // A frame consists of the physics step up to the simulation, and everything else.
        long frameStart = 0, stepTicks = 0;
        game.Simulating += _ => stepTicks += Stopwatch.GetTimestamp() - frameStart;
        var rounds = new List<Cost>();
        for (int round = 0; round < Rounds; round++)
        {
            game.Run(Rest);
            while (!guns.All(gun => gun.SkillReady()))
                game.RunFrames();
            foreach (Gun gun in guns)
            {
                if (isRampage)
                    gun.OnRampage(seconds);
                TurretRange.Cast(gun, crowd[18].Position);
            }

            int frames = (int)(seconds / HeadlessGame.FrameLength);
            (long start, long memory, long casts) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread(), game.Colliders.Queries);
            stepTicks = 0;
            for (int frame = 0; frame < frames; frame++)
            {
                frameStart = Stopwatch.GetTimestamp();
                game.RunFrames();
            }
            double whole = Stopwatch.GetElapsedTime(start).TotalMilliseconds / frames, step = Stopwatch.GetElapsedTime(0, stepTicks).TotalMilliseconds / frames;
            rounds.Add(new Cost(step, whole - step, (game.Colliders.Queries - casts) / (double)frames, (GC.GetAllocatedBytesForCurrentThread() - memory) / seconds));
        }
        return new Cost(rounds.Min(cost => cost.Step), rounds.Min(cost => cost.Frame), rounds[^1].Casts, rounds.Min(cost => cost.Bytes));
    }

    private readonly record struct Cost(double Step, double Frame, double Casts, double Bytes)
    {
        public static Cost operator -(Cost all, Cost part) => new(all.Step - part.Step, all.Frame - part.Frame, all.Casts - part.Casts, all.Bytes - part.Bytes);
    }
}
