/// <summary>Kinds of stats in an item's panel.</summary>
public enum StatType
{
    Damage = 0,
    DamagePercent = 1,
    Health = 2,
    Cooldown = 3,
    Mana = 4,
    ManaPercent = 5,
    ManaRegen = 6,
    Radius = 7,
    CPH = 8,
    CrystalCapacity = 9,
    GPH = 10,
    GoldCapacity = 11,
    Duration = 12,
    Energy = 13,
    EnergyRegen = 14,
}
