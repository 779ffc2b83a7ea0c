namespace Tests.Battle;

public class StructureTests
{
    [Fact]
    public void A_structure_falls_once_and_repairs_are_clamped()
    {
        using var game = new HeadlessGame();
        game.Scenes.Active.Add("Manager", o => o.Add(new StructureManager()));
        var wall = new Barricade { buildingHitSFX = ShellSounds.BuildingHit };
        game.Scenes.Active.Add("Wall", o => o.Add(wall));
        wall.SetMaxHealth(100);
        List<string> journal = [];
        wall.HealthChanged += args => journal.Add($"{args.OldValue} to {args.NewValue}");
        wall.Killed += args => journal.Add(args.IsKilledByDamage ? "killed by a hit" : "killed");

        wall.Repair(-70);
        wall.Repair(200);
        wall.GodMode(true);
        wall.TakeDamage(new DamageArgs(50, default));
        wall.GodMode(false);
        wall.TakeDamage(new DamageArgs(250, default));
        wall.Kill();
        Assert.Equal(["100 to 30", "30 to 230", "230 to 100", "100 to -150", "-150 to 0", "killed by a hit"], journal);
    }

    [Theory]
    [InlineData(6, 2, true)]        // outside the structure, 4 from its edge
    [InlineData(1, 8, false)]       // inside a large structure, 7 from its edge
    public void An_explosion_hits_a_structure_if_its_edge_is_within_the_radius(float distance, float structureRadius, bool isHit)
    {
        using var game = new HeadlessGame();
        game.Scenes.Active.Add("Manager", o => o.Add(new StructureManager()));
        var wall = new Barricade { buildingHitSFX = ShellSounds.BuildingHit, structureRadius = structureRadius };
        game.Scenes.Active.Add("Wall", o =>
        {
            o.Transform.Position = new Vector3(0, 10.5f, 0);
            o.Add(wall);
        });
        wall.SetMaxHealth(100);
        StructureManager.Instance!.AddStructure(wall);
        StructureManager.Instance.Explosion(10, new Vector3(distance, 3, 0), 5);
        Assert.Equal(isHit ? 90 : 100, wall.CurrentHealth);
    }

    [Fact]
    public void A_turret_that_cannot_be_loaded_leaves_only_its_own_slot_empty()
    {
        using var field = new Field();
        ShopWeapon broken = ProgressManager.Weapons[0], sound = ProgressManager.Weapons[1];
        Loadout.EquipTurret(broken, slot: 0);
        Loadout.EquipTurret(sound, slot: 1);
        ProgressManager.Instance.StorageContainer.Inventory.Weapons[broken.Id].Evolution.Value = (Weapon.Evolutions)7;

        var playerBase = PlayerBase.Place(BaseGroups.Battle, BaseGroups.OffsetFromCorner);
        playerBase.SetTurrets(new ItemTemplateLoader()).Forget();
        Assert.Single(field.Game.TakeErrors());
        Assert.Equal([null, sound, null, null, null], playerBase.TurretSlots.Select(slot => slot.gunInSlot?.weapon));
    }
}
