namespace Orvane.Core.Storage;

/// <summary>Any <see cref="EquitableEnum{T}"/>, for whoever writes and reads them all.</summary>
internal interface IEquitableEnum
{
    int Number { get; }

    /// <exception cref="FormatException">No choice has this number.</exception>
    IEquitableEnum With(int number);
}
