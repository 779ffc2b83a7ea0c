namespace Tests.Town;

public class SetUpTests
{
    private const int MachineGun = 1;

    [Theory]
    [InlineData(4, 0)]
    [InlineData(5, 1)]
    [InlineData(19, 3)]
    [InlineData(20, 4)]
    [InlineData(27, 4)]
    public void The_model_of_the_main_building_follows_its_level(int level, int model)
    {
        using var town = new RunningTown(prepare: () => Inventory.MainBase.Level.Value = level);
        Assert.Same(CommandCentres.Stages[model], RunningTown.Menu.mainBuilding.Object.GetInChildren<RigModel>()!.Rig);
    }

    [Fact]
    public void Slots_show_the_evolved_turrets_and_unknown_ids_leave_slots_empty()
    {
        using var town = new RunningTown(prepare: () =>
        {
            ProgressManager.Instance.UnlockWeapon(MachineGun);
            ProgressManager.Instance.PromoteWeapon(MachineGun, 3);
            ProgressManager.Instance.SetEquippedGunInSlot(2, MachineGun);
            Inventory.Weapons.Slots.GetSlotAt(0).Value = "99";
            Inventory.Weapons.Slots.GetSlotAt(1).Value = "x";
            Inventory.Buildings.Slots.GetSlotAt(3).Value = "99";
        });
        Assert.Equal([-1, -1, MachineGun, -1, -1], RunningTown.Menu.turretSlots.Select(slot => slot.GunID()));
        Assert.Equal([true, true, false, true, true], RunningTown.Menu.turretSlots.Select(slot => slot.IsEmpty));
        Assert.Equal("Triple Machine Gun", RunningTown.Menu.turretSlots[2].GunInSlot()!.weapon.ItemName);
        Assert.Equal((9, false), (RunningTown.Menu.buildingSlots.Count, RunningTown.Menu.buildingSlots[3].Occupied));
    }

    [Fact]
    public void An_equipped_main_gun_is_shown_at_once()
    {
        using var town = new RunningTown();
        MainGun first = RunningTown.Menu.mainBuilding.mainGun!;
        Inventory.MainBase.MainGun.Slot.Value = ProgressManager.MainWeapons[1].Id.ToString(System.Globalization.CultureInfo.InvariantCulture);
        Assert.NotSame(first, RunningTown.Menu.mainBuilding.mainGun);
    }

    private static Inventory Inventory => ProgressManager.Instance.StorageContainer.Inventory;
}
