/// <summary>Health of a unit or building, as opposed to other values that damage reduces, such as <see cref="IDamageable_Cold"/>.</summary>
public interface IDamageable_Health : IDamageable;
