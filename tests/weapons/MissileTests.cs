namespace Tests.Weapons;

public sealed class MissileTests : IDisposable
{
    private const float LaunchX = 35, Damage = 1;

    private readonly Battle.Field _field = new();

    public void Dispose() => _field.Dispose();

    [Theory]
    [InlineData(8)]
    [InlineData(20)]
    [InlineData(40)]
    [InlineData(70)]
    public void Every_rocket_hits_its_enemy_once(float distance)
    {
        Enemy enemy = AddStanding(LaunchX - distance);
        for (int i = 0; i < 30; i++)
            Launch<Missle>(RocketProjectiles.Rocket).SetTarget(enemy.Object, Damage);
        _field.Run(1.9f);
        Assert.Equal(30 * Damage, Lost(enemy), 0.01f);
    }

    [Theory]
    [InlineData(20, true)]
    [InlineData(50, false)]
    public void A_rocket_whose_target_goes_takes_another_only_near_its_launcher(float distance, bool isTaken)
    {
        Enemy target = AddStanding(-20, z: 15), neighbour = AddStanding(-20, z: 15), other = AddStanding(LaunchX - distance, z: -10);
        Launch<Missle>(RocketProjectiles.Rocket).SetTarget(target.Object, Damage);
        target.Object.Destroy();
        _field.Run(2);
        Assert.Equal(isTaken ? (Damage, 0) : (0, Damage), (Lost(other), Lost(neighbour)));
    }

    [Fact]
    public void A_lobbed_rocket_comes_down_on_its_point()
    {
        Enemy enemy = AddStanding(0);
        Launch<Missle>(RocketProjectiles.Rocket).SetTarget(enemy.Position, Damage, parabola: true);
        _field.Run(2);
        Assert.Equal(Damage, Lost(enemy));
    }

    [Theory]
    [InlineData(8)]
    [InlineData(14)]
    [InlineData(20)]
    [InlineData(40)]
    [InlineData(75)]
    public void A_splitting_rocket_brings_its_small_ones_down_round_the_point(float distance)
    {
        Vector3 point = Battlefield.At(LaunchX - distance, 0);
        var small = new HashSet<SceneObject>();
        for (int i = 0; i < 10; i++)
            Launch<RocketSkillMissile>(RocketProjectiles.Splitting1).SetTarget(point, Damage, splitCount: 6);
        for (int frame = 0; frame < 150; frame++)
        {
            _field.Game.RunFrames();
            small.UnionWith(Game.Current.Scenes.Active.Roots.Where(root => root.Get<SmallMissile>() is not null));
        }
        Assert.Equal(60, small.Count);
        Assert.All(small, rocket => Assert.False(rocket.Exists()));
        Assert.InRange(small.Max(rocket => Vector3.Distance(rocket.Transform.Position, point)), 3, 8.5f);
    }

    private static float Lost(Enemy enemy) => enemy.Stats.MaxHealth - enemy.Stats.Health;

    private static T Launch<T>(Template kind) where T : class =>
        kind.Instantiate(new Vector3(LaunchX, 13.5f, 0), Rotations.FromAngles(-45, -90, 0)).Get<T>()!;

    private Enemy AddStanding(float x, float z = 0)
    {
        Enemy enemy = _field.Add(Giants.Brute, x, z);
        enemy.MoveSpeedScaler[0] = 0;
        return enemy;
    }
}
