/// <summary>Lets the <see cref="Enemy"/> beside it show every blow: it lights up and reels, and where it dies the ground is stained.</summary>
/// <remarks>For the eye only: neither its place nor its pace changes.</remarks>
public sealed class Flinch : Component
{
    private const float Length = 0.16f, FlashLength = 0.05f;

    public required RigModel Model { get; init; }

    /// <summary>How far a blow pushes it aside, for each unit of its height.</summary>
    public required float Give { get; init; }

    public required Appearance Flash { get; init; }
    public required Stain Blood { get; init; }

    private Enemy _enemy = null!;
    private Vector3 _direction;
    private float _left;                // seconds

    protected override void OnCreated()
    {
        _enemy = Object.Get<Enemy>()!;
        _enemy.DamageTaken += Reel;
        _enemy.Killed += Bleed;
        IsEnabled = false;
    }

    protected override void OnUpdate()
    {
        float share = MathF.Max(0, _left / Length);
        Model.Lean = _direction * (Give * share * share);
        if (_left < Length - FlashLength)
            _enemy.MaterialsStack.RemoveMaterial(MaterialsStack.MaterialsStackKey.Hit);
        IsEnabled = _left > 0;
        _left -= Clock.Delta;
    }

    /// <summary>What eats at it from within comes from no direction, and is no blow.</summary>
    private void Reel(DamageArgs hit)
    {
        Vector3 direction = (hit.IsExplosionDamage ? _enemy.Position - hit.HitPoint : hit.HitDirection).WithY(0).Normalized();
        if (direction == default || _enemy.Stats.Health == _enemy.Stats.MaxHealth)
            return;
        (_direction, _left, IsEnabled) = (direction, Length, true);
        _enemy.MaterialsStack.SetMaterial(MaterialsStack.MaterialsStackKey.Hit, Flash);
    }

    private void Bleed(Enemy enemy) => Game.Current.Visuals.AddStain(Blood, enemy.Position + (2 * _direction), enemy.thisCol.Radius / 1.5f);
}
