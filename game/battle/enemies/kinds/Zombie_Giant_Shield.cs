/// <summary>Iron shield of a giant, which breaks into pieces.</summary>
public sealed class Zombie_Giant_Shield : Shield
{
    /// <summary>At least two loose pieces. Inactive until the shield breaks.</summary>
    public required SceneObject[] shieldPieces { get; init; }

    private EnemyShieldBig _holder = null!;

    public override void InitShield(float health, Enemy holder)
    {
        base.InitShield(health, holder);
        _holder = holder.Object.Get<EnemyShieldBig>()!;
    }

    public override void DestroyShield()
    {
        if (!IsActive())
            return;
        BreakInto(shieldPieces);
        _holder.ShieldOFF();
    }
}
