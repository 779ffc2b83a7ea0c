/// <summary>Area in front of a turret's head that a flame or spray damages. Shields give no protection.</summary>
/// <param name="Head">Position and direction of the sector.</param>
/// <param name="Range">Maximum distance to the nearest point of an enemy.</param>
/// <param name="MinCosine">Cosine of half the sector's angle.</param>
/// <param name="IgnoresHeight">True: the angle is measured on the ground plane.</param>
public readonly record struct Sector(Transform Head, float Range, float MinCosine, bool IgnoresHeight)
{
    private const float Power = 1;

    /// <summary>Damages each enemy in the sector once.</summary>
    public void DamageEnemies(float damage)
    {
        if (EnemyManager.Instance is not { } manager)
            return;
        NonAllocList<Enemy> near = manager.EnemyListsPool.GetOrCreate();
        manager.GetAllCloseEnemiesNonAlloc(Head.Position, Range, near);
        for (int i = 0; i < near.Count; i++)
        {
            Enemy enemy = near[i];
            Vector3 direction = enemy.Position - Head.Position;
            if (Vector3.Dot((IgnoresHeight ? direction.WithY(0) : direction).Normalized(), Head.Forward) > MinCosine)
                enemy.TakeDamage(damage, enemy.Position, Vector3.Zero, Power, explosion: false);
        }
        manager.EnemyListsPool.Release(near);
    }

    public void DrawGizmo() => WeaponGizmos.DrawSector(Head.Position, Head.Forward * Range, MathF.Acos(MinCosine));
}
