namespace Orvane.Core.Storage;

/// <summary>Non-generic access to an <see cref="EquitableEnum{T}"/>.</summary>
internal interface IEquitableEnum
{
    int Number { get; }

    /// <exception cref="FormatException">The enum has no member with this number.</exception>
    IEquitableEnum With(int number);
}
