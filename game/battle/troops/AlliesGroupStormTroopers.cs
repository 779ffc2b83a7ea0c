/// <summary>Leads the squad beside it to the nearest enemy, or to the nearest enemy base.</summary>
public sealed class AlliesGroupStormTroopers : Component
{
    private const float FarBehind = 5;

    private AlliesGroup _group = null!;

    protected override void OnShown() => _group = Object.Get<AlliesGroup>()!;

    protected override void OnUpdate()
    {
        Vector3 middle = _group.AvgPosition;
        if (EnemyManager.Instance!.ClosestEnemy(middle, float.MaxValue) is { } enemy)
            _group.TargetPosition = enemy.Position;
        else if (ClosestBase(middle) is { } nest)
            _group.TargetPosition = nest.Position;
        else if (Vector3.Distance(_group.TargetPosition, middle) > FarBehind)
            _group.TargetPosition = middle;
    }

    private static EnemyBase? ClosestBase(Vector3 position)
    {
        EnemyBase? closest = null;
        float min = float.MaxValue;
        for (int i = 0; i < EnemyBase.Instances.Count; i++)
        {
            float distance = Vector3.DistanceSquared(EnemyBase.Instances[i].Position, position);
            if (distance < min)
                (closest, min) = (EnemyBase.Instances[i], distance);
        }
        return closest;
    }
}
