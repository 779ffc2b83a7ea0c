/// <summary>Flies until it hits an enemy or reaches its max age, and is then fired again.</summary>
public sealed class CrowdBullet : Component
{
    private const float Radius = 0.3f, Speed = 50;
    private const int Oldest = 60;

    private Vector3 _direction;

    public required CrowdField Field { get; init; }
    public required CrowdGun Gun { get; init; }

    /// <summary>Age in physics steps.</summary>
    public required int Age { get; set; }

    protected override void OnCreated()
    {
        int age = Age;
        Fire();
        Age = age;
    }

    protected override void OnUpdate()
    {
        Vector3 position = Transform.Position;
        float way = Speed * Clock.Delta;
        if (Strikes(position, way))
        {
            Field.Hits++;
            Fire();
        }
        else if (++Age == Oldest)
        {
            Field.Expired++;
            Fire();
        }
        else
        {
            Transform.Position = position + (_direction * way);
        }
    }

    /// <summary>Includes enemies that the bullet overlaps at the start, which a cast ignores.</summary>
    private bool Strikes(Vector3 position, float way)
    {
        Colliders space = Game.Current.Colliders;
        LayerMask enemies = LayerMask.Of(CrowdField.EnemyLayer);
        return space.CastSphere(position, Radius, _direction, way, enemies, out _)
            || space.CastSphere(position + (_direction * way), Radius, -_direction, way, enemies, out _);
    }

    private void Fire()
    {
        Vector3 from = Gun.Transform.Position + new Vector3(0, 3, 0);
        Vector3 aim = Gun.Target is { } target ? target.Transform.Position + new Vector3(0, 2.5f, 0) : new Vector3(-65, 2.5f, -4);
        _direction = Vector3.Normalize(aim - from);
        Age = 0;
        Transform.Position = from;
        Transform.LookAlong(_direction);
    }
}
