/// <summary>The player's base as the save has it: turrets in their slots, main building with its gun, and extensions.</summary>
public sealed record PlayerBase(MainBuilding MainBuilding, IReadOnlyList<TurretSlot> TurretSlots)
{
    /// <summary>Rotation of the base around the vertical axis, in degrees.</summary>
    public const float Yaw = 50;
    private const int LastModelLevel = 20, LevelsPerModel = 5;

    /// <summary>Creates the base in the current scene.</summary>
    /// <param name="layout">Main building, turret slots and extension slots, all still empty.</param>
    /// <param name="offsetFromCorner">Position relative to the upper right corner of the visible ground.</param>
    /// <param name="templates">Keeps the templates of the equipped items loaded.</param>
    public static async Task<PlayerBase> Create(Template layout, Vector3 offsetFromCorner, ItemTemplateLoader templates)
    {
        SceneObject group = layout.Instantiate(ScreenManager.Instance!.TopRight() + offsetFromCorner, Rotations.FromAngles(0, Yaw, 0));
        ProgressManager progress = ProgressManager.Instance;
        List<TurretSlot> turretSlots = group.AllInChildren<TurretSlot>();
        for (int i = 0; i < turretSlots.Count; i++)
        {
            int weaponId = progress.GetEquippedGunInSlot(i);
            if (weaponId >= 0 && await templates.LoadItem(progress.GetWeaponCurrentUpgrade(weaponId)) is { } turret)
                turretSlots[i].SetTurret(turret, withoutParticle: true);
            turretSlots[i].SetSlotID(i);
            turretSlots[i].SetGunID(weaponId);
        }

        MainBuilding mainBuilding = group.GetInChildren<MainBuilding>()!;
        mainBuilding.SetBuilding(ModelForLevel(progress.GetMainBuildingLevel()));
        if (await templates.LoadItem(progress.GetMainGun()!) is { } gun)
            mainBuilding.SetGun(gun);
        List<BaseExtensionSlot> extensionSlots = group.AllInChildren<BaseExtensionSlot>();
        for (int i = 0; i < extensionSlots.Count; i++)
            extensionSlots[i].Initialize(i);
        return new PlayerBase(mainBuilding, turretSlots);
    }

    /// <summary>Returns the main building's model. It changes at levels 5, 10, 15 and 20.</summary>
    public static Template ModelForLevel(int level) => ProgressManager.MainBuilding.Prefabs[Math.Min(level, LastModelLevel) / LevelsPerModel];
}
