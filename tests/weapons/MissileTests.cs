namespace Tests.Weapons;

public sealed class MissileTests : RangeTests
{
    private const float LaunchX = 35, Damage = 1;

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
        Field.Run(1.9f);
        Assert.Equal(30 * Damage, enemy.Lost(), 0.01f);
    }

    [Theory]
    [InlineData(20, true)]
    [InlineData(50, false)]
    public void A_rocket_without_its_target_chooses_another_only_near_its_launcher(float distance, bool isTaken)
    {
        Enemy target = AddStanding(-20, z: 15), neighbour = AddStanding(-20, z: 15), other = AddStanding(LaunchX - distance, z: -10);
        Launch<Missle>(RocketProjectiles.Rocket).SetTarget(target.Object, Damage);
        target.Object.Destroy();
        Field.Run(2);
        Assert.Equal(isTaken ? (Damage, 0) : (0, Damage), (other.Lost(), neighbour.Lost()));
    }

    [Fact]
    public void A_rocket_on_a_parabola_hits_its_target_position()
    {
        Enemy enemy = AddStanding(0);
        Launch<Missle>(RocketProjectiles.Rocket).SetTarget(enemy.Position, Damage, parabola: true);
        Field.Run(2);
        Assert.Equal(Damage, enemy.Lost());
    }

    [Theory]
    [InlineData(8)]
    [InlineData(14)]
    [InlineData(20)]
    [InlineData(40)]
    [InlineData(75)]
    public void The_small_rockets_of_a_splitting_rocket_land_around_its_target(float distance)
    {
        Vector3 point = Battlefield.At(LaunchX - distance, 0);
        var small = new HashSet<SceneObject>();
        for (int i = 0; i < 10; i++)
            Launch<RocketSkillMissile>(RocketProjectiles.Splitting1).SetTarget(point, Damage, splitCount: 6);
        for (int frame = 0; frame < 150; frame++)
        {
            Game.RunFrames();
            small.UnionWith(Game.Scenes.Active.Roots.Where(root => root.Get<SmallMissile>() is not null));
        }
        Assert.Equal(60, small.Count);
        Assert.All(small, rocket => Assert.False(rocket.Exists()));
        Assert.InRange(small.Max(rocket => Vector3.Distance(rocket.Transform.Position, point)), 3, 8.5f);
    }

    [Fact]
    public void The_rotation_speed_of_a_rocket_grows_by_one_radian_per_second_each_second()
    {
        var steering = new Steering { RotateSpeed = 5 };
        Game.Scenes.Active.Add("Rocket", o => o.Add(new EachStep { Action = () => steering.IncreaseRotateSpeed(0.1f) }));
        Game.Run(3);
        Assert.Equal(8, steering.RotateSpeed, 0.11f);
    }

    private static T Launch<T>(Template kind) where T : class =>
        kind.Instantiate(new Vector3(LaunchX, 13.5f, 0), Rotations.FromAngles(-45, -90, 0)).Get<T>()!;

    private Enemy AddStanding(float x, float z = 0) => Field.AddStanding(Giants.Brute, x, z);

    private sealed class EachStep : Component
    {
        public required Action Action { get; init; }

        protected override void OnPhysicsStep() => Action();
    }
}
