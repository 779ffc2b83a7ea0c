/// <summary>Effect whose remaining time can be shown by a bar.</summary>
public interface IDurationImplementer
{
    /// <summary>Duration in seconds. Disabled until the time starts.</summary>
    OptionalField<float> Duration { get; }

    float ElapsedLifetime { get; }
    float RemainingLifetime { get; }
}
