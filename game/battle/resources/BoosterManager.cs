/// <summary>Battle bonuses of the town's buildings, in percent. Calculated once, at the start of the battle.</summary>
public sealed class BoosterManager : GameSceneManager
{
    private float _weaponBonus;
    private float _manaBonus;
    private float _skillBonus;
    private float _radiusBonus;
    private bool _weaponBooster;
    private bool _manaBooster;
    private bool _skillBooster;
    private bool _radiusBooster;

    static BoosterManager() => Statics.ResetWith(() => Instance = null);

    public static BoosterManager? Instance { get; private set; }

    public float GetWeaponBoost() => _weaponBonus;

    public float GetManaBoost() => _manaBonus;

    public float GetSkillBoost() => _skillBonus;

    public float GetRadiusBoost() => _radiusBonus;

    public bool IsWeaponBoostActive() => _weaponBooster;

    public bool IsManaBoostActive() => _manaBooster;

    public bool IsSkillBoostActive() => _skillBooster;

    public bool IsRadiusBoostActive() => _radiusBooster;

    protected override void InitManager()
    {
        Instance = this;
        UntilRemoved(() => Instance = null);
        DeviceTimeManager clock = DeviceTimeManager.Instance;
        _weaponBonus = BonusOf<ShopArsenal>(_weaponBooster = clock.IsWeaponBoostActive(), (building, level, isBoosted) => building.DamageBoost(level, isBoosted));
        _manaBonus = BonusOf<ShopEnergyStorage>(_manaBooster = clock.IsManaBoostActive(), (building, level, isBoosted) => building.ManaBoost(level, isBoosted));
        _skillBonus = BonusOf<ShopSynthesisCenter>(_skillBooster = clock.IsSkillBoostActive(), (building, level, isBoosted) => building.DamageBoost(level, isBoosted));
        _radiusBonus = BonusOf<ShopRadarTower>(_radiusBooster = clock.IsRadiusBoostActive(), (building, level, isBoosted) => building.RadiusBoost(level, isBoosted));
    }

    /// <summary>Returns the bonus in percent, or 0 if the building is not built.</summary>
    private static float BonusOf<T>(bool isBoosted, Func<T, int, bool, float> bonus) where T : ShopBuilding
    {
        T building = ProgressManager.Buildings.OfType<T>().First();
        int level = ProgressManager.Instance.GetBuildingLevel(building.Id);
        return level > 0 ? bonus(building, level, isBoosted) : 0;
    }
}
