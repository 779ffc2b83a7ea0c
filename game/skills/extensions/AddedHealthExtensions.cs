/// <summary>Health after a change of the maximum.</summary>
internal static class AddedHealthExtensions
{
    /// <summary>Changes the current health by as much as the maximum has changed, without the repair effect of a turret's slot.</summary>
    /// <remarks>A new structure has no maximum yet, and fills itself on its first frame.</remarks>
    public static void RepairAddedHealth(this Structure structure, float oldMaxHealth)
    {
        float maxHealth = structure.MaxHealth;
        if (maxHealth <= 0 || maxHealth == oldMaxHealth)
            return;
        if (structure is Gun gun)
            gun.SkipOneHealHxCall = true;
        structure.Repair((maxHealth - oldMaxHealth) / maxHealth * 100);
    }
}
