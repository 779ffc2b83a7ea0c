namespace Orvane.Core.Dot;

/// <summary>What becomes of an effect that is applied again while it runs.</summary>
public enum DotMultipleActivationType
{
    Ignore,

    /// <summary>The same as <see cref="NewDuration"/>.</summary>
    MaxDuration,

    /// <summary>The new duration counts from the first start.</summary>
    NewDuration,

    AddDuration,
}
