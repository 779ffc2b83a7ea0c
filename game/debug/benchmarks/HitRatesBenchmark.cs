using System.Globalization;

/// <summary>Measures how many full hits per second each turret form lands, in up to three waves in which the player can have it. The catalogue needs these numbers for the damage per second in the panels.</summary>
public sealed class HitRatesBenchmark : Benchmark
{
    private const float Tolerance = 1.3f;

    private static readonly int[] s_waves = [15, 30, 45];

    public override void Run(Options options)
    {
        Console.WriteLine($"{"Hits a second",-20}{"catalogue",10}{"measured",10}");
        foreach (ShopWeapon family in Catalogue.Create().Weapons)
        {
            foreach ((int i, ShopWeapon form) in family.Upgrades.Prepend(family).Index())
            {
                double measured = s_waves.Where(wave => wave > family.WaveUnlockCondition).Average(wave => Fight(family.Id, i, wave)), factor = measured / form.HitsPerSecond;
                Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{form.ItemName,-20}{form.HitsPerSecond,10:0.0}{measured,10:0.0}{(factor is > Tolerance or < 1 / Tolerance ? "  differs" : "")}"));
            }
        }
    }

    private static double Fight(int family, int form, int wave)
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        (Gun gun, _) = TurretPowerBenchmark.Open(game, family, form, wave, seed: 1);
        var fighter = new BattleFighter(game, new RandomNumbers(1)) { Casts = false };
        var health = new Dictionary<Enemy, float>();
        double end = game.Clock.Now + TurretPowerBenchmark.LongestBattle, busy = 0, hits = 0;
        while (!Battles.IsOver && game.Clock.Now < end)
        {
            foreach (Enemy enemy in EnemyManager.Instance!.ActiveEnemies)
            {
                if (health.TryAdd(enemy, 0))
                    enemy.DamageTaken += hit => Count(enemy, hit.Damage);
                health[enemy] = enemy.Stats.Health;
            }
            if (EnemyManager.Instance.ClosestEnemy(gun.Position, gun.CurrentShootRadius) is not null)
                busy += HeadlessGame.FrameLength;
            fighter.Play();
        }
        return hits / busy;

        void Count(Enemy enemy, float damage)
        {
            float left = MathF.Max(0, enemy.Stats.Health);
            if (Digits(damage) == Digits(gun.damage))
                hits += (health[enemy] - left) / gun.damage;
            health[enemy] = left;
        }
    }

    /// <summary>Returns the bits that a number shares with its double and its half. A hit does not name its gun, but burning and poison deal a quarter of the gun's damage, and no two guns have the same.</summary>
    private static int Digits(float value) => BitConverter.SingleToInt32Bits(value) & 0x7FFFFF;
}
