/// <summary>The real health of a unit or building, as opposed to other things on it that can be worn down.</summary>
public interface IDamageable_Health : IDamageable;
