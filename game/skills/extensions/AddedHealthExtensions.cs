/// <summary>Health after a change of the maximum.</summary>
internal static class AddedHealthExtensions
{
    /// <summary>Changes the current health by the same amount as the maximum, without the slot's repair effect.</summary>
    /// <remarks>Ignores new structures, which get full health in their first frame.</remarks>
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
