/// <summary>The bar of the troops. It is empty until there are troops.</summary>
public sealed class TroopsSlotsUI : Component
{
    static TroopsSlotsUI() => Statics.ResetWith(() => Instance = null);

    public static TroopsSlotsUI? Instance { get; private set; }

    protected override void OnCreated() => Instance = this;
}
