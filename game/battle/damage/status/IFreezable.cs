/// <summary>Freeze effect that can be applied to a unit.</summary>
public interface IFreezable : IDotCompatible;
