namespace Orvane.Core.Dot;

/// <summary>Behaviour of an effect that is applied again while it is running.</summary>
public enum DotMultipleActivationType
{
    Ignore,

    /// <summary>Same as <see cref="NewDuration"/>.</summary>
    MaxDuration,

    /// <summary>The new duration counts from the first start.</summary>
    NewDuration,

    AddDuration,
}
