using System.Diagnostics.CodeAnalysis;

namespace Orvane.Core.Inventory.ObservablePropertiesTree;

/// <summary>Property that replaces null by its default.</summary>
public class ObservablePropertyNotNull<T> : ObservableProperty<T>
{
    public ObservablePropertyNotNull(string key, string debugKey, T defaultValue = default!) : base(key, debugKey, defaultValue)
    {
        if (defaultValue is null)
            throw new ArgumentException("defaultValue can not be null");
    }

    public override void SetValueWithoutNotify([AllowNull] T value) => base.SetValueWithoutNotify(value ?? DefaultValue);
}
