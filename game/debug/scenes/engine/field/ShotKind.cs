/// <summary>What a gun of the staged battlefield fires.</summary>
public sealed record ShotKind(Template Body, Template Muzzle, Template Impact, float Speed)
{
    public float Arc { get; init; }
    public float ImpactSize { get; init; } = 1;
    public float BlastRadius { get; init; }
    public float Damage { get; init; } = 0.05f;

    /// <summary>The damage that is shown, now and then.</summary>
    public int Number { get; init; }
}
