/// <summary>A hit before it lands. Handlers change what it will do.</summary>
public sealed class DamageValidationEventArgs(float damage, in DamageArgs originArgs)
{
    /// <summary>As it will be applied.</summary>
    public float Damage { get; set; } = damage;

    /// <summary>As it arrived.</summary>
    public DamageArgs OriginArgs { get; } = originArgs;

    public bool Handled { get; private set; }

    /// <summary>No further handler is asked. The damage stays as it is now.</summary>
    public void Handle() => Handled = true;
}
