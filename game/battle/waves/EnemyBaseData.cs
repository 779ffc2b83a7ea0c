/// <summary>Enemy base of a zone.</summary>
public sealed record EnemyBaseData(Template Prefab);
