namespace Orvane.Core.Storage;

/// <summary>Any <see cref="EquitableEnum{T}"/>, for whoever writes and reads them all.</summary>
internal interface IEquitableEnum
{
    int Number { get; }

    IEquitableEnum With(int number);
}
