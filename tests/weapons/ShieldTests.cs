using Orvane.Duskmere.Gameplay;

namespace Tests.Weapons;

public sealed class ShieldTests : RangeTests
{
    private const bool Shot = false, Skill = true;

    [Theory]
    // Bullets, shells and balls stop at the shield.
    [InlineData("Machine Gun", Shot, true, false)]
    [InlineData("Siege Cannon", Shot, true, false)]
    [InlineData("Crossbow", Shot, true, false)]
    [InlineData("Barbed Crossbow", Shot, true, false)]
    [InlineData("Ice Cannon", Shot, true, false)]
    [InlineData("Storm Coil", Shot, true, false)]
    [InlineData("Plasma Gun", Shot, true, false)]
    [InlineData("Plasma Gun", Skill, true, false)]
    // Explosions in front of the shield do not reach its carrier.
    [InlineData("Mortar", Shot, true, false)]
    [InlineData("Mortar", Skill, true, false)]
    [InlineData("Rocket Launcher", Shot, true, false, 4.5f)]       // its rockets explode before their target position
    [InlineData("Poison Gun", Shot, true, false)]
    [InlineData("Ice Cannon", Skill, true, false)]
    // Piercing shots damage shield and carrier.
    [InlineData("Cannon", Skill, true, true)]
    [InlineData("Crossbow", Skill, true, true)]
    [InlineData("Triple Crossbow", Shot, true, true)]
    [InlineData("Triple Crossbow", Skill, true, true)]
    [InlineData("Glacier Cannon", Shot, true, true)]
    [InlineData("Plasma Lance", Skill, true, true)]
    [InlineData("Plasma Projector", Skill, true, true)]
    // Flames, sprays and lightning ignore the shield.
    [InlineData("Flame Thrower", Shot, false, true)]
    [InlineData("Toxic Sprayer", Skill, false, true)]
    [InlineData("Tesla Coil", Shot, false, true)]
    public void A_shield_stops_only_shots_that_do_not_pierce(string name, bool isSkill, bool hurtsShield, bool hurtsCarrier, float before = 6.8f)
    {
        Gun gun = AddTurret(name);
        var giant = (WalkingEnemy)TurretRange.AddDummy(Battlefield.At(-MathF.Min(12 + (0.4f * gun.shootRadius), 36), 0), Giants.ShieldGiant);
        gun.AutoFire(false);
        Game.RunFrames(3);
        gun.damage = gun.skillDamage = 1;
        bool isHit = false;
        giant.shield!.DamageValidation.AddHandler(0, _ => isHit = true);

        Vector3 beforeIt = giant.Position + new Vector3(before, 0, 0);
        if (isSkill)
            TurretRange.Cast(gun, beforeIt);
        else
            gun.ShootManual(beforeIt.WithY(gun.firePoints[0].Transform.Position.Y));
        Game.Run(4);
        Assert.Equal((hurtsShield, hurtsCarrier), (isHit, giant.Lost() > 0));
    }

    [Fact]
    public void A_bolt_that_explodes_on_a_shield_does_not_damage_its_carrier()
    {
        Enemy giant = TurretRange.AddDummy(Battlefield.At(-22, 0), Giants.ShieldGiant);
        Game.RunFrames();
        var bolt = (Bullet)ProjectileFactory.Instance.GetProjectile(CrossbowProjectiles.ExplodingBolt, new Vector3(0, 12.5f, 0), Quaternion.Identity);
        bolt.Init(bolt.Transform.Position, -Vector3.UnitX, damage: 1);
        Game.Run(2);
        Assert.Equal((0, true), (giant.Lost(), ObjectPools.IsInPool(bolt)));
    }
}
