/// <summary>Flies to a place and hurts whoever is there.</summary>
public sealed class FieldShot : Component
{
    private Field _field = null!;
    private Vector3 _from, _to;
    private float _age, _flight;
    private ShotKind _kind = null!;

    [Inject] private void Construct(Field field) => _field = field;

    public void Fly(ShotKind kind, Vector3 to)
    {
        (_kind, _from, _to, _age) = (kind, Transform.Position, to, 0);
        _flight = MathF.Max(0.05f, Vector3.Distance(_from, to) / kind.Speed);
        Transform.LookAt(to);
    }

    protected override void OnPhysicsStep()
    {
        _age += Clock.Delta;
        float way = _age / _flight;
        Transform.Position = Vector3.Lerp(_from, _to, way) + new Vector3(0, _kind.Arc * way * (1 - way), 0);
        if (way >= 1)
            Strike();
    }

    private void Strike()
    {
        ObjectPools.WithInit(_kind.Impact).WithPosition(_to).WithLocalScale(new Vector3(_kind.ImpactSize)).WithAutoReturn(3).GetOrCreate().Transform.LookAt(_from);
        if (_kind.BlastRadius > 0)
            _field.Blast(_to, _kind.BlastRadius, _kind.Damage, _kind.Number);
        else if (_field.Nearest(_to, 8) is { } struck)
            _field.Hurt(struck, _kind.Damage, _kind.Number > 0 && Game.Current.Random.Range(0, 6) == 0 ? Game.Current.Random.Range(_kind.Number / 2, _kind.Number * 2) : 0);
        ObjectPools.Return(this);
    }
}
