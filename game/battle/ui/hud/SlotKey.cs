/// <summary>Shows the key of a turret slot beside it while the turret's skill is ready.</summary>
public sealed class SlotKey : Component
{
    private const float DistanceFromTurret = 5.6f;        // away from the main building

    public required int Slot { get; init; }
    public required Graphic Cap { get; init; }

    public static void Build(SceneObject o)
    {
        const int Slots = 5;
        o.Add(new Canvas { SortingOrder = -1 });
        for (int slot = 0; slot < Slots; slot++)
        {
            SceneObject key = o.Group($"Key {slot}").At(Side.Middle, 0, 0, 28, 28);
            key.Add(new SlotKey { Slot = slot, Cap = key.Add(new Shortcut { Key = Key.F1 + slot, IsDisplayOnly = true, IsEnabled = false }) });
        }
    }

    protected override void OnLateUpdate()
    {
        Gun? gun = Slot < TurretSlot.Instances.Count ? TurretSlot.Instances[Slot].GunInSlot() : null;
        Cap.IsEnabled = gun.Exists() && gun.SkillReady() && AbilityManager.Instance is { IsOver: false }
            && UIManager.Instance is not { endGamePanel.IsActive: true };
        if (Cap.IsEnabled && Camera.Main is { } camera && MainBuilding.Instance.Exists())
        {
            Vector3 outwards = (gun!.Position - MainBuilding.Instance.Position).WithY(0).Normalized();
            Transform.Position = new Vector3(camera.ToScreen(gun.Position + (outwards * DistanceFromTurret)), 0);
        }
    }
}
