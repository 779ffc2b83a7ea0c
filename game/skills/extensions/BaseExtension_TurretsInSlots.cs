namespace Orvane.Duskmere.Skills.Base;

/// <summary>Extension that modifies the turrets in all enabled slots.</summary>
public abstract class BaseExtension_TurretsInSlots(string parameter) : BaseExtension_Parameter(parameter)
{
    private Routine? _delayer;

    protected static IEnumerable<Gun> Guns => TurretSlot.Instances.Select(slot => slot.GunInSlot()).OfType<Gun>().Where(gun => gun.Exists());

    protected abstract ExtraValuesCollection ScalerOf(Gun gun);

    protected override void Initialize() => TurretSlot.InstancesListChanged += ListChanged;

    protected override void Dispose() => TurretSlot.InstancesListChanged -= ListChanged;

    protected override (ExtraValuesCollection Collection, float Value)[]? GetExtraValuesCollections() =>
        [.. Guns.Select(gun => (ScalerOf(gun), Modifier))];

    /// <summary>Writes the modifiers one frame later, once for all changes of a frame.</summary>
    private void ListChanged()
    {
        if (_delayer is not { IsDone: false })
            _delayer = this.InvokeSkipOneFrame(TryApplyBuff);
    }
}
