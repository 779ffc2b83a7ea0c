/// <summary>Sums up what the turrets and the command centre lose in a running battle, less what is repaired. A destroyed building is restored at once, otherwise a single lucky hit could decide the battle.</summary>
public sealed class BaseLosses
{
    private bool _isRestoring;

    public BaseLosses()
    {
        foreach (Structure structure in TurretSlot.Instances.Select(slot => slot.GunInSlot()).OfType<Structure>().Append(MainBuilding.Instance!))
            structure.HealthChanged += change => Add(structure, change.OldValue - change.NewValue);
    }

    public float Health { get; private set; }

    /// <summary>Lost health as a multiple of a building's max health.</summary>
    public float Buildings { get; private set; }

    private void Add(Structure structure, float lost)
    {
        if (_isRestoring)
            return;
        Health += lost;
        Buildings += lost / structure.MaxHealth;
        _isRestoring = !structure.IsAlive;
        if (_isRestoring)
            structure.Repair(100);
        _isRestoring = false;
    }
}
