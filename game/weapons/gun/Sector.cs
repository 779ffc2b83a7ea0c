/// <summary>What lies in front of a turret's head: all that a flame or a spray reaches. No shield covers anybody from it.</summary>
/// <param name="Head">Its tip, and its direction.</param>
/// <param name="Reach">To the nearest point of an enemy.</param>
/// <param name="Cosine">Of its angle to each side.</param>
/// <param name="IsLevel">It is judged from above, whatever the heights are.</param>
public readonly record struct Sector(Transform Head, float Reach, float Cosine, bool IsLevel)
{
    private const float Power = 1;

    /// <summary>Hits everybody in it once.</summary>
    public void Hurt(float damage)
    {
        if (EnemyManager.Instance is not { } manager)
            return;
        NonAllocList<Enemy> near = manager.EnemyListsPool.GetOrCreate();
        manager.GetAllCloseEnemiesNonAlloc(Head.Position, Reach, near);
        for (int i = 0; i < near.Count; i++)
        {
            Enemy enemy = near[i];
            Vector3 direction = enemy.Position - Head.Position;
            if (Vector3.Dot((IsLevel ? direction.WithY(0) : direction).Normalized(), Head.Forward) > Cosine)
                enemy.TakeDamage(damage, enemy.Position, Vector3.Zero, Power, explosion: false);
        }
        manager.EnemyListsPool.Release(near);
    }

    public void DrawGizmo() => WeaponGizmos.DrawSector(Head.Position, Head.Forward * Reach, MathF.Acos(Cosine));
}
