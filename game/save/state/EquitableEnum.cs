using System.Globalization;

namespace Orvane.Core.Storage;

/// <summary>Enum value that is saved as a number, so that the enum's members can be renamed.</summary>
public readonly record struct EquitableEnum<T>(T Value) : IEquitableEnum where T : struct, Enum
{
    int IEquitableEnum.Number => Convert.ToInt32(Value, CultureInfo.InvariantCulture);

    public static implicit operator EquitableEnum<T>(T value) => new(value);

    public static implicit operator T(EquitableEnum<T> wrapped) => wrapped.Value;

    public override string ToString() => Value.ToString();

    IEquitableEnum IEquitableEnum.With(int number)
    {
        var value = (T)Enum.ToObject(typeof(T), number);
        return Enum.IsDefined(value) ? new EquitableEnum<T>(value) : throw new FormatException($"{typeof(T).Name} has no number {number}.");
    }
}
