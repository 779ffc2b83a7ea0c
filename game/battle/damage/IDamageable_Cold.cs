/// <summary>How much cold an enemy still bears. When it is used up, he freezes.</summary>
public interface IDamageable_Cold : IDamageable;
