using Orvane.Core.Dot;

/// <summary>The frost that a unit can be put under.</summary>
public interface IFreezable : IDotCompatible;
