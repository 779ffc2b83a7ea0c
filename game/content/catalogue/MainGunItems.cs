using static RowParts;

/// <summary>Guns of the main building. The player owns the first one from the start.</summary>
public static class MainGunItems
{
    public static ShopMainWeapon[] Rows() =>
    [   // damage: at level 0, and per level
        MainGun(0, "Gatling Gun",  PlayerGuns.Gatling,     wave: null, price: 0,     levels: [100, 160, 240, 350, .. LinearPrices(530, 300, HighestLevel)], damage: (8, 5.2),  rate: 10, "Ten bullets a second, wherever you point."),
        MainGun(1, "Laser Gun",    PlayerGuns.Laser,       wave: 15,   price: 2700,  levels: LinearPrices(1100, 350, HighestLevel),                          damage: (88, 11),  rate: 5,  "Slower than the Gatling Gun, but every beam burns deep."),
        MainGun(2, "Triple Laser", PlayerGuns.TripleLaser, wave: 35,   price: 7500,  levels: LinearPrices(3000, 900, HighestLevel),                          damage: (85, 15),  rate: 10, "Three lasers fire in turn, without a pause."),
    ];

    /// <param name="levels">Prices of the levels from 2 on.</param>
    /// <param name="rate">Bullets per second.</param>
    private static ShopMainWeapon MainGun(int id, string name, Template gun, int? wave, int price, int[] levels, (double Base, double PerLevel) damage, int rate, string text) => new()
    {
        Id = id,
        ItemName = name,
        PurchasePrice = price,
        BaseDamage = (float)damage.Base,
        DamageGrowth = (float)damage.PerLevel,
        ShotsPerSecond = rate,
        ShopData = new ShopData
        {
            MinWaveToUnlock = new(wave ?? 0, wave is not null),
            PrefabsReferences = [gun],
            Icons = [new ModelPicture(name, gun)],
            Description = text,
            LevelPrices = [levels[0], .. levels],
        },
    };
}
