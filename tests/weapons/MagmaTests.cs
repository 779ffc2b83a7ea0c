namespace Tests.Weapons;

public sealed class MagmaTests : RangeTests
{
    [Fact]
    public void Lump_explodes_once_at_the_first_enemy_in_its_path()
    {
        Enemy first = Field.AddStanding(Zombies.Walker, 18), target = Field.AddStanding(Zombies.Walker, -20);
        MagmaCannonFireball lump = Lob(MagmaProjectiles.Lump1, 20, target.Position);
        Field.Run(0.2f);
        lump.Explode();
        Assert.Equal(4, first.Lost());
        Assert.Single(TransformExtensions.FindInterfacesOfType<LavaArea>());
        Field.Run(2);
        Assert.Equal(0, target.Lost());
    }

    [Fact]
    public void A_lump_damages_a_shield_once_and_not_its_carrier()
    {
        var giant = (WalkingEnemy)Field.AddStanding(Giants.ShieldGiant, 0);
        Shield shield = giant.shield!;
        List<float> hits = [];
        shield.DamageValidation.AddHandler(0, hit => hits.Add(hit.Damage));
        Lob(MagmaProjectiles.Lump1, 5.5f, Battlefield.At(-30, 0));
        Field.Run(0.2f);
        Assert.Equal([4], hits);
        Assert.Equal(0, giant.Lost());
    }

    [Fact]
    public void Enemy_burns_for_a_second_and_a_half_after_leaving_lava()
    {
        Enemy inside = Field.AddStanding(Zombies.Walker, 5), outside = Field.AddStanding(Zombies.Walker, -8);
        LavaArea lava = MagmaProjectiles.Lava.Instantiate(new Vector3(0, MagmaCannonFireball.LavaHeight, 0), Quaternion.Identity).Get<LavaArea>()!;
        lava.FireDps = 1;
        lava.Initialize(10);
        Field.Run(3);
        Assert.Equal((true, 0), (inside.IsBurning(), outside.Lost()));
        Assert.InRange(inside.Lost(), 2.25f, 2.75f);

        inside.Transform.Position = Battlefield.At(30, 0);
        Field.Run(1.2f);
        Assert.True(inside.IsBurning());
        Field.Run(0.6f);
        Assert.False(inside.IsBurning());
    }

    [Theory]
    [InlineData(0.5f)]      // these particles are stopped after the area was removed
    [InlineData(3)]
    public void Lava_is_visible_while_it_burns_and_at_most_a_second_longer(float particleLife)
    {
        SceneObject surface = null!;
        LavaArea lava = Template.Of("lava", o =>
        {
            surface = o.AddChild("Surface", child => child.Add(new Particles { Emitters = [new Emitter { Rate = 30, Life = particleLife }], IsLooping = true }));
            o.Add(new LavaArea { Particles = surface.Get<Particles>()!, Positions = [] });
        }).Instantiate().Get<LavaArea>()!;
        lava.Initialize(4);
        Field.Run(4.1f);
        Assert.Equal((false, true), (lava.Exists(), surface.Exists()));
        Field.Run(1);
        Assert.False(surface.Exists());
    }

    [Fact]
    public void A_rift_runs_towards_the_main_building()
    {
        Game.Scenes.Active.Add("Command centre", o =>
        {
            o.Transform.Position = Battlefield.At(0, 40);
            MainBuildings.Build(o);
        });
        Lob(MagmaProjectiles.SkillLump2, 0, Battlefield.At(0, 0)).Explode();
        Field.Run(1);
        Enemy along = Field.AddStanding(Zombies.Walker, 0, 13), beside = Field.AddStanding(Zombies.Walker, 8);
        Field.Run(1);
        Assert.Equal((true, false), (along.IsBurning(), beside.IsBurning()));
    }

    [Theory]
    [InlineData(nameof(Zombies.Walker), -45)]
    [InlineData(nameof(Zombies.Raptor), 45)]        // it has arrived and attacks
    public void About_half_of_the_lumps_of_a_volcano_land_near_an_enemy(string kind, float x)
    {
        Enemy enemy = Field.Add((Template)typeof(Zombies).GetProperty(kind)!.GetValue(null)!, x);
        Field.AddVictim(50);
        enemy.Stats.P_MaxHealth = enemy.Stats.P_CurrentHealth = 1e5f;
        MagmaCannonFireball[] lumps = [.. Enumerable.Range(0, 40).Select(_ => Lob(MagmaProjectiles.SkillLump3, 40, default))];
        Field.Run(4);
        Assert.DoesNotContain(lumps, lump => lump.Exists());
        Assert.InRange(lumps.Count(lump => Vector3.Distance(lump.Transform.Position, enemy.Position) < 8), 12, 28);
    }

    private static MagmaCannonFireball Lob(Template kind, float fromX, Vector3 to)
    {
        MagmaCannonFireball lump = kind.Instantiate(Battlefield.At(fromX, 0).WithY(11), Quaternion.Identity).Get<MagmaCannonFireball>()!;
        lump.Init(to, 4);
        return lump;
    }
}
