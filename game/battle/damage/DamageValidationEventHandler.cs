/// <summary>Lets each handler change a hit, until one of them has settled it.</summary>
public sealed class DamageValidationEventHandler : OrderableEvent<DamageValidationEventArgs>
{
    protected override void InternalExecute(SortedList<int, Action<DamageValidationEventArgs>> handlers, DamageValidationEventArgs args)
    {
        for (int i = 0; i < handlers.Count && !args.Handled; i++)
            handlers.GetValueAtIndex(i)(args);
    }
}
