/// <summary>Keeps the squad on its object close to the nearest troop of another squad. Supporters never follow supporters.</summary>
public sealed class AlliesGroupSupporters : Component
{
    public required float FollowDistance { get; init; }

    private AlliesGroup _group = null!;
    private Predicate<ITarget>? _canLead;
    private Vector3? _initialPosition;

    protected override void OnShown() => _group = Object.Get<AlliesGroup>()!;

    protected override void OnUpdate()
    {
        _initialPosition ??= _group.TargetPosition;
        Vector3 middle = _group.AvgPosition;
        if (AllyManager.Instance!.ClosestAlly(middle, float.MaxValue, _canLead ??= CanLead) is not { } leader)
        {
            _group.TargetPosition = _initialPosition.Value;
            return;
        }
        Vector3 way = middle - leader.Position;
        _group.MoveMiddleTo(way.Length() > FollowDistance ? leader.Position + (way.Normalized() * FollowDistance) : middle);
    }

    private bool CanLead(ITarget target) =>
        target is Ally troop && troop.Group != _group && troop.Object.GetInParents<AlliesGroupSupporters>() is null;
}
