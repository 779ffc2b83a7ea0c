namespace Orvane.Core.Dot;

/// <summary>Whoever can be put under an effect of this type.</summary>
public interface IDotCompatibleProvider<T>
{
    T Dot { get; }
}
