/// <summary>Hit reaction of an <see cref="Enemy"/>: a flash, a lean away from the hit, and blood on the ground at death.</summary>
/// <remarks>Visual only: position and speed do not change.</remarks>
public sealed class Flinch : Component
{
    private const float Length = 0.16f, FlashLength = 0.05f;

    public required RigModel Model { get; init; }

    /// <summary>Maximum sideways lean per unit of height.</summary>
    public required float LeanPerHeight { get; init; }

    public required Appearance Flash { get; init; }
    public required Stain Blood { get; init; }

    /// <summary>Share of the deaths that leave blood, from 0 to 1.</summary>
    public float BloodChance { get; init; } = 1;

    private Enemy _enemy = null!;
    private Vector3 _direction;
    private float _secondsLeft;

    protected override void OnCreated()
    {
        _enemy = Object.Get<Enemy>()!;
        _enemy.DamageTaken += OnDamageTaken;
        _enemy.Killed += OnKilled;
        IsEnabled = false;
    }

    protected override void OnUpdate()
    {
        float share = MathF.Max(0, _secondsLeft / Length);
        Model.Lean = _direction * (LeanPerHeight * share * share);
        if (_secondsLeft < Length - FlashLength)
            _enemy.MaterialsStack.RemoveMaterial(MaterialsStack.MaterialsStackKey.Hit);
        IsEnabled = _secondsLeft > 0;
        _secondsLeft -= Clock.Delta;
    }

    /// <summary>Ignores damage without a direction, such as fire and poison.</summary>
    private void OnDamageTaken(DamageArgs hit)
    {
        Vector3 direction = (hit.IsExplosionDamage ? _enemy.Position - hit.HitPoint : hit.HitDirection).WithY(0).Normalized();
        if (direction == default || _enemy.Stats.Health == _enemy.Stats.MaxHealth)
            return;
        _direction = direction;
        _secondsLeft = Length;
        IsEnabled = true;
        _enemy.MaterialsStack.SetMaterial(MaterialsStack.MaterialsStackKey.Hit, Flash);
    }

    private void OnKilled(Enemy enemy)
    {
        if (Object.InstanceId * 0.618034f % 1 < BloodChance)
            Game.Current.Visuals.AddStain(Blood, enemy.Position + (2 * _direction), enemy.Radius / 1.5f);
    }
}
