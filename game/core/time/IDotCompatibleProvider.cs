namespace Orvane.Core.Dot;

/// <summary>Object to which an effect of this type can be applied.</summary>
public interface IDotCompatibleProvider<T>
{
    T Dot { get; }
}
