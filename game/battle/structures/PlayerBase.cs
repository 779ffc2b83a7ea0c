/// <summary>The player's base: main building with its gun, turret slots and extension slots.</summary>
/// <param name="Group">Parent of them all.</param>
public sealed record PlayerBase(SceneObject Group)
{
    /// <summary>Rotation of the base around the vertical axis, in degrees.</summary>
    public const float Yaw = 50;
    private const int LastModelLevel = 20, LevelsPerModel = 5;

    public MainBuilding MainBuilding { get; } = Group.GetInChildren<MainBuilding>()!;

    public IReadOnlyList<TurretSlot> TurretSlots { get; } = Group.AllInChildren<TurretSlot>();

    /// <summary>Creates the base in the current scene as the save has it: turrets in their slots, main building with its gun, and extensions.</summary>
    /// <param name="layout">Main building, turret slots and extension slots, all still empty.</param>
    /// <param name="offsetFromCorner">Position relative to the upper right corner of the visible ground.</param>
    /// <param name="templates">Keeps the templates of the equipped items loaded.</param>
    public static async Task<PlayerBase> Create(Template layout, Vector3 offsetFromCorner, ItemTemplateLoader templates)
    {
        PlayerBase playerBase = Place(layout, offsetFromCorner);
        await playerBase.SetTurrets(templates);
        ProgressManager progress = ProgressManager.Instance;
        playerBase.MainBuilding.SetBuilding(ModelForLevel(progress.GetMainBuildingLevel()));
        if (await templates.LoadItem(progress.GetMainGun()!) is { } gun)
            playerBase.MainBuilding.SetGun(gun);
        playerBase.SetExtensions();
        return playerBase;
    }

    /// <summary>Creates the base in the current scene as its template has it.</summary>
    /// <inheritdoc cref="Create"/>
    public static PlayerBase Place(Template layout, Vector3 offsetFromCorner) =>
        new(layout.Instantiate(ScreenManager.Instance!.TopRight() + offsetFromCorner, Rotations.FromAngles(0, Yaw, 0)));

    /// <summary>Returns the main building's model. It changes at levels 5, 10, 15 and 20.</summary>
    public static Template ModelForLevel(int level) => ProgressManager.MainBuilding.Prefabs[Math.Min(level, LastModelLevel) / LevelsPerModel];

    /// <summary>Puts the equipped turrets into their slots. One that cannot be loaded leaves its slot empty.</summary>
    public async Task SetTurrets(ItemTemplateLoader templates)
    {
        ProgressManager progress = ProgressManager.Instance;
        for (int i = 0; i < TurretSlots.Count; i++)
        {
            int weaponId = progress.GetEquippedGunInSlot(i);
            try
            {
                if (weaponId >= 0 && await templates.LoadItem(progress.GetWeaponCurrentUpgrade(weaponId)) is { } turret)
                    TurretSlots[i].SetTurret(turret, withoutParticle: true);
            }
            catch (Exception exception)
            {
                Game.Current.Log.Error($"Creating the turret of slot {i}", exception);
            }
            TurretSlots[i].SetSlotID(i);
            TurretSlots[i].SetGunID(weaponId);
        }
    }

    public void SetExtensions()
    {
        List<BaseExtensionSlot> slots = Group.AllInChildren<BaseExtensionSlot>();
        for (int i = 0; i < slots.Count; i++)
            slots[i].Initialize(i);
    }

    /// <summary>Makes slots without a turret unclickable, as they are in a battle.</summary>
    public void CloseEmptySlots()
    {
        foreach (TurretSlot slot in TurretSlots.Where(slot => slot.IsEmpty))
            slot.SetEmpty();
    }
}
