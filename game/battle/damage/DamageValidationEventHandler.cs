/// <summary>Calls the handlers in order until one of them marks the hit as handled.</summary>
public sealed class DamageValidationEventHandler : OrderableEvent<DamageValidationEventArgs>
{
    /// <summary>Returns the damage to apply, at least 0.</summary>
    public float Validate(in DamageArgs hit)
    {
        if (!HasHandlers)
            return MathF.Max(0, hit.Damage);        // avoids an allocation for most hits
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
