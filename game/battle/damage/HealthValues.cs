/// <summary>Current and maximum health of one object, and the hit that it is processing.</summary>
public sealed class HealthValues
{
    private readonly DamageValidationEventHandler _validation = new();

    public IOrderableEvent<DamageValidationEventArgs> Validation => _validation;
    public ExtraValuesCollection BaseMaxAdder { get; } = new();
    public ExtraValuesCollection MaxScaler { get; } = new();
    public ExtraValuesCollection ExtraMaxAdder { get; } = new();

    /// <summary>Maximum before modifiers.</summary>
    public float RawMax { get; set; }

    public float Max => ((RawMax + BaseMaxAdder.Adder) * MaxScaler.Multiplier) + ExtraMaxAdder.Adder;
    public float Current { get; set; }

    /// <summary>Validated hit that is being processed, or null.</summary>
    public DamageArgs? Hit { get; private set; }

    /// <summary>Limits a value to the range from 0 to the maximum.</summary>
    public float Clamp(float health) => MathF.Max(0, MathF.Min(health, Max));

    /// <summary>Validates a hit. Call <see cref="EndHit"/> afterwards, even after an exception.</summary>
    /// <param name="args">The hit.</param>
    /// <param name="isLimited">True: the damage is at most the current health.</param>
    public DamageArgs BeginHit(in DamageArgs args, bool isLimited = false)
    {
        float damage = _validation.Validate(args);
        DamageArgs hit = args with { Damage = isLimited ? MathF.Min(damage, Current) : damage };
        Hit = hit;
        return hit;
    }

    public void EndHit() => Hit = null;

    public void ClearModifiers()
    {
        BaseMaxAdder.Clear();
        MaxScaler.Clear();
        ExtraMaxAdder.Clear();
    }
}
