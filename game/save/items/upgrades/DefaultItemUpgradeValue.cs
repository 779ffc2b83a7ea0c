/// <summary>Default of a value that items can override.</summary>
public readonly record struct DefaultItemUpgradeValue(ItemUpgradeValue UpgradeValue, UpgradeMetaType MetaType = UpgradeMetaType.Custom)
{
    public static implicit operator DefaultItemUpgradeValue(float value) => new(value);
    public static implicit operator DefaultItemUpgradeValue((float Value, UpgradeValueType ValueType) pair) => new(new ItemUpgradeValue(pair.Value, pair.ValueType));
    public static implicit operator DefaultItemUpgradeValue(UpgradeValueType valueType) => new(valueType);
    public static implicit operator DefaultItemUpgradeValue(UpgradeMetaType metaType) => new(0, metaType);
}
