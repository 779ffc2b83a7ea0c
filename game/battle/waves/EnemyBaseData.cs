/// <summary>The nest of a zone.</summary>
public sealed record EnemyBaseData(Template Prefab);
