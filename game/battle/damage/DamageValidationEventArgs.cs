/// <summary>A hit before it is applied. Handlers can change its damage.</summary>
public sealed class DamageValidationEventArgs(float damage, in DamageArgs originArgs)
{
    /// <summary>Damage that will be applied.</summary>
    public float Damage { get; set; } = damage;

    /// <summary>Unchanged parameters of the hit.</summary>
    public DamageArgs OriginArgs { get; } = originArgs;

    public bool Handled { get; private set; }

    /// <summary>Skips the remaining handlers. The damage keeps its current value.</summary>
    public void Handle() => Handled = true;
}
