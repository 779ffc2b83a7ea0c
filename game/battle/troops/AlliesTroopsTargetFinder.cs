/// <summary>Finds the nearest enemy in range and in the vision sector. If there is none, finds the nearest enemy base in range.</summary>
public sealed class AlliesTroopsTargetFinder : Component, ITargetFinder
{
    public ITarget? FindTarget(ITargetFinderParent parent)
    {
        Vector3 position = parent.Position;
        float range = parent.AttackRange;
        return (ITarget?)ClosestEnemy(parent, position, range) ?? EnemyBase.Closest(position, range);
    }

    private static Enemy? ClosestEnemy(ITargetFinderParent parent, Vector3 position, float range)
    {
        EnemyManager enemies = EnemyManager.Instance!;
        NonAllocList<Enemy> inRange = enemies.EnemyListsPool.GetOrCreate();
        enemies.GetAllCloseEnemiesNonAlloc(position, range, inRange);
        Enemy? closest = null;
        float min = float.MaxValue;
        for (int i = 0; i < inRange.Count; i++)
        {
            Enemy enemy = inRange[i];
            if (!enemy.Exists() || !enemy.IsValid)
                continue;
            float distance = Vector3.DistanceSquared(enemy.Position, position);
            if (distance < min && parent.IsInVisionRange(enemy.Position))
                (closest, min) = (enemy, distance);
        }
        enemies.EnemyListsPool.Release(inRange);
        return closest;
    }
}
