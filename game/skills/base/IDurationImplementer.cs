/// <summary>Something with a remaining time that a bar can show.</summary>
public interface IDurationImplementer
{
    /// <summary>Disabled as long as the time does not run yet.</summary>
    OptionalField<float> Duration { get; }

    float ElapsedLifetime { get; }
    float RemainingLifetime { get; }
}
