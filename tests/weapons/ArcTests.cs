namespace Tests.Weapons;

public class ArcTests
{
    private static readonly Vector3 s_muzzle = Battlefield.At(50, 0) + new Vector3(0, 12, 0);

    [Theory]
    [InlineData(true, 5)]
    [InlineData(false, 0)]
    public void A_fireball_hits_a_lower_target_and_its_smoke_remains_for_a_while(bool isExplosive, float hurt)
    {
        using var field = new Battle.Field();
        Enemy near = field.AddStanding(Battle.Field.TestEnemy, -47), far = field.AddStanding(Battle.Field.TestEnemy, -42);
        float health = near.Stats.Health;
        Fireball shell = Shell(isExplosive);
        shell.Init(Battlefield.At(-50, 0), 5);

        field.Run(1.35f);
        Assert.True(shell.Exists());
        field.Run(0.2f);
        Assert.False(shell.Exists());
        Assert.Equal(Battlefield.At(-50, 0), shell.Transform.Position);
        Assert.Equal((health - hurt, health), (near.Stats.Health, far.Stats.Health));
        Assert.True(shell.gfx.Exists());
        field.Run(1.5f);
        Assert.False(shell.gfx.Exists());
    }

    [Fact]
    public void A_fireball_without_a_target_flies_to_the_fallback_position()
    {
        using var game = new HeadlessGame();
        Fireball shell = Shell(isExplosive: true);
        shell.Init(null, 5, Battlefield.At(20, 7));
        game.Run(2);
        Assert.Equal((false, Battlefield.At(20, 7)), (shell.Exists(), shell.Transform.Position));
    }

    [Theory]
    [InlineData(false, 93)]
    [InlineData(true, 100)]
    public void An_enemy_shot_explodes_once_at_a_barricade_unless_it_is_absorbed(bool isSwallowed, float health)
    {
        using var field = new Battle.Field();
        var wall = new Barricade { buildingHitSFX = ShellSounds.BuildingHit, structureRadius = 2 };
        field.Game.Scenes.Active.Add("Wall", o =>
        {
            o.Layer = Layers.PlayerBarricades;
            o.Transform.Position = Battlefield.At(0, 0);
            o.Add(new BoxCollider { Size = new Vector3(2, 40, 20) });
            o.Add(wall);
        });
        field.Game.RunFrames();
        wall.SetMaxHealth(100);
        EnemyFireball shot = EnemyShots.Acid.Instantiate(Battlefield.At(-10, 0), Quaternion.Identity).Get<EnemyFireball>()!;
        if (isSwallowed)
            shot.Collided += _ => shot.Release();
        shot.SetStats(Battlefield.At(30, 0), 7, 5);

        field.Run(3);
        Assert.Equal((false, health), (shot.Exists(), wall.CurrentHealth));
    }

    [Theory]
    [InlineData(0.5f, 60)]      // next to the mortar
    [InlineData(3, 60)]
    [InlineData(100, 60)]
    [InlineData(100, 10)]       // it moves several units per frame
    public void The_shell_of_the_mortar_skill_always_splits_above_its_target(float away, int framesPerSecond)
    {
        using var field = new Battle.Field();
        float radius = MortarProjectiles.Cluster.Sample.Get<MortarSkillProjectile>()!.explosionRadius;
        Enemy target = field.AddStanding(Battle.Field.TestEnemy, 50 - away), beyond = field.AddStanding(Battle.Field.TestEnemy, 50 - away, radius + 2);
        MortarProjectiles.Cluster.Instantiate(Battlefield.At(50, 0).WithY(15), Quaternion.Identity).Get<MortarSkillProjectile>()!.SetStats(target.Position, 5);

        for (int frame = 0; frame < 7 * framesPerSecond; frame++)
            field.Game.RunFrame(1f / framesPerSecond);
        Assert.Equal((5, 0), (target.Lost(), beyond.Lost()));
    }

    private static Fireball Shell(bool isExplosive) => Template.Of("shell", o => o.Add(new Fireball
    {
        gfx = o.AddChild("Gfx", MortarShots.AddBomb),
        parabolaAngle = 45, maxHitOffset = 0, explosive = isExplosive, explosionRadius = 5,
    })).Instantiate(s_muzzle, Quaternion.Identity).Get<Fireball>()!;
}
