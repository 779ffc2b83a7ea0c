namespace Orvane.Duskmere.Skills.Base;

/// <summary>Extension that writes modifiers under its own instance id, so that several of one kind combine.</summary>
public abstract class BaseExtension_ExtraValues : BaseExtension
{
    protected override void InternalActivate() => TryApplyBuff();

    protected override void InternalDeactivate() => TryRemoveBuff();

    /// <summary>Writes the modifiers, replacing those written before.</summary>
    protected virtual void TryApplyBuff()
    {
        foreach ((ExtraValuesCollection collection, float value) in GetExtraValuesCollections() ?? [])
            collection[InstanceId] = value;
    }

    /// <summary>Removes the modifiers from the collections that are targets now.</summary>
    protected virtual void TryRemoveBuff()
    {
        foreach ((ExtraValuesCollection collection, _) in GetExtraValuesCollections() ?? [])
            collection.Remove(InstanceId);
    }

    /// <summary>Returns the collections to modify and their values. Null: the target does not exist at present.</summary>
    protected abstract (ExtraValuesCollection Collection, float Value)[]? GetExtraValuesCollections();
}
