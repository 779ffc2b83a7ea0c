/// <summary>Leads the squad on its object to the nearest enemy, or to the nearest enemy base.</summary>
public sealed class AlliesGroupStormTroopers : Component
{
    private const float MaxDistance = 5;

    private AlliesGroup _group = null!;

    protected override void OnShown() => _group = Object.Get<AlliesGroup>()!;

    protected override void OnUpdate()
    {
        Vector3 middle = _group.AvgPosition;
        if (EnemyManager.Instance!.ClosestEnemy(middle, float.MaxValue) is { } enemy)
            _group.TargetPosition = enemy.Position;
        else if (EnemyBase.Closest(middle) is { } enemyBase)
            _group.TargetPosition = enemyBase.Position;
        else if (Vector3.Distance(_group.TargetPosition, middle) > MaxDistance)
            _group.MoveMiddleTo(middle);
    }
}
