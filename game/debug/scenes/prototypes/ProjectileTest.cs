/// <summary>Fires a projectile in the XY plane when the space key is pressed: in an arc to a target, or with a fixed force at a random angle.</summary>
public sealed class ProjectileTest : Component
{
    private const float Lifetime = 7;

    /// <summary>Template with a <see cref="Body2D"/>.</summary>
    public required Template Projectile { get; init; }

    public required Transform Start { get; init; }
    public required Transform Target { get; init; }

    /// <summary>Min and max angle above the direct line, in degrees.</summary>
    public Vector2 ProjectileArc { get; init; }

    /// <summary>If true, the force is fixed.</summary>
    public bool PlayerLikeForce { get; init; }

    /// <summary>Min and max angle of a shot with a fixed force, in degrees.</summary>
    public Vector2 RandomAngle { get; init; }

    /// <summary>Returns the angle in degrees and the speed with which a shot reaches its target. The speed is 0 if it cannot.</summary>
    /// <param name="from">Start of the shot.</param>
    /// <param name="to">Target of the shot.</param>
    /// <param name="gravityScale">Factor on gravity.</param>
    /// <param name="arc">Angle above the direct line, in degrees.</param>
    public static (float Angle, float Speed) CalculateAngleAndSpeed(Vector2 from, Vector2 to, float gravityScale, float arc)
    {
        float gravity = Body2D.Gravity.Length() * (gravityScale > 0 ? gravityScale : 0.0001f);
        (float x, float y) = (to.X - from.X, to.Y - from.Y);
        float direct = MathF.Atan2(y, x);
        float angle = direct + (float.DegreesToRadians(arc) * MathF.Abs(MathF.Cos(direct)) * (x > 0 ? 1 : -1));
        float speed = x / MathF.Sqrt(2 * ((x * MathF.Tan(angle)) - y) / gravity) / MathF.Cos(angle);
        return (float.RadiansToDegrees(angle), float.IsNaN(speed) ? 0 : speed);
    }

    protected override void OnUpdate()
    {
        if (Game.Current.Keyboard.IsPressed(Key.Space))
            Shoot();
    }

    private void Shoot()
    {
        SceneObject shot = Projectile.Instantiate(Start.Position, Quaternion.Identity);
        Body2D body = shot.Get<Body2D>()!;
        (body.Velocity, body.IsSimulated) = (Vector2.Zero, true);
        body.AddForce(PlayerLikeForce ? AimAtRandom(shot.Transform) : AimAtTarget(body));
        shot.Destroy(Lifetime);
    }

    private Vector2 AimAtRandom(Transform shot)
    {
        shot.Rotation = Rotations.FromAngles(0, 0, Game.Current.Random.Range(RandomAngle.X, RandomAngle.Y));
        return Force.Get(shot);
    }

    /// <summary>Returns the force that gives the shot its speed within one physics step.</summary>
    private Vector2 AimAtTarget(Body2D body)
    {
        (float angle, float speed) = CalculateAngleAndSpeed(
            Start.Position.AsVector2(), Target.Position.AsVector2(), body.GravityScale, Game.Current.Random.Range(ProjectileArc.X, ProjectileArc.Y));
        (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(angle));
        return new Vector2(cos, sin) * (body.Mass * speed / Game.Current.Clock.StepLength);
    }

    public static class Force
    {
        public const float NumericValue = 5106;

        /// <summary>Returns the force along the projectile's right direction, reversed if the projectile is mirrored.</summary>
        public static Vector2 Get(Transform projectile) => projectile.Right.AsVector2() * (projectile.Scale.X > 0 ? NumericValue : -NumericValue);
    }
}
