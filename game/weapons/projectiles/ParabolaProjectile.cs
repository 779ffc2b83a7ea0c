/// <summary>Projectile that flies in an arc to a point. <see cref="Projectile.MoveSpeed"/> is its gravity.</summary>
public abstract class ParabolaProjectile : Projectile
{
    /// <summary>Model, which faces the direction of flight.</summary>
    public SceneObject? gfx { get; init; }

    /// <summary>Start angle in degrees.</summary>
    public float parabolaAngle { get; init; } = 40;

    protected Vector3 TargetPos { get; set; }

    protected virtual IEnumerator<Wait> ParabolaMovement() => Parabola.Fly(Transform, gfx, TargetPos, parabolaAngle, MoveSpeed, Arrive);

    /// <summary>Called at the end of the arc.</summary>
    protected abstract void Arrive();
}
