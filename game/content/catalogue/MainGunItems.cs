using static RowParts;

/// <summary>Guns of the main building. The player owns the first one from the start.</summary>
public static class MainGunItems
{
    public static ShopMainWeapon[] Rows() =>
    [
        MainGun(0, "Gatling Gun",  PlayerGuns.Gatling,     wave: null, price: 0,     damage: 5,  perLevel: 3, rate: 10, "Ten bullets a second, wherever you point."),
        MainGun(1, "Laser Gun",    PlayerGuns.Laser,       wave: 15,   price: 3000,  damage: 30, perLevel: 7, rate: 5,  "Slower than the Gatling Gun, but every beam burns deep."),
        MainGun(2, "Triple Laser", PlayerGuns.TripleLaser, wave: 35,   price: 12000, damage: 45, perLevel: 5, rate: 10, "Three lasers fire in turn, without a pause."),
    ];

    /// <param name="rate">Bullets per second.</param>
    private static ShopMainWeapon MainGun(int id, string name, Template gun, int? wave, int price, double damage, double perLevel, int rate, string text) => new()
    {
        Id = id,
        ItemName = name,
        PurchasePrice = price,
        BaseDamage = (float)damage,
        DamageGrowth = (float)perLevel,
        ShotsPerSecond = rate,
        ShopData = new ShopData
        {
            MinWaveToUnlock = new(wave ?? 0, wave is not null),
            PrefabsReferences = [gun],
            Icons = [new ModelPicture(name, gun)],
            Description = text,
            LevelPrices = LinearPrices(100, 30, 11),
            PriceGrowthRanges = GrowthRanges((11, 30, 30), (31, null, 50)),
        },
    };
}
