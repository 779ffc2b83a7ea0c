/// <summary>Lets each handler change a hit, until one of them has settled it.</summary>
public sealed class DamageValidationEventHandler : OrderableEvent<DamageValidationEventArgs>
{
    /// <summary>The damage that a hit will really do, at least 0.</summary>
    public float Validate(in DamageArgs hit)
    {
        if (!HasHandlers)
            return MathF.Max(0, hit.Damage);        // most hits: nothing is made for them
        var args = new DamageValidationEventArgs(hit.Damage, hit);
        Execute(args);
        return MathF.Max(0, args.Damage);
    }

    protected override void InternalExecute(SortedList<int, Action<DamageValidationEventArgs>> handlers, DamageValidationEventArgs args)
    {
        for (int i = 0; i < handlers.Count && !args.Handled; i++)
            handlers.GetValueAtIndex(i)(args);
    }
}
