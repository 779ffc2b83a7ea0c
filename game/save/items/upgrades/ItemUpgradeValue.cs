public readonly record struct ItemUpgradeValue(float Value, UpgradeValueType ValueType = UpgradeValueType.Flat)
{
    public static implicit operator ItemUpgradeValue(float value) => new(value);
    public static implicit operator ItemUpgradeValue(UpgradeValueType valueType) => new(0, valueType);
}
