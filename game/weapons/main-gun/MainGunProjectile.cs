/// <summary>Wide projectile of the main gun. Its height is not lowered for the hit detection.</summary>
public sealed class MainGunProjectile : Bullet
{
    private const float Radius = 1;

    protected override void CheckCollision(Vector3 previousPosition)
    {
        Vector3 direction = Transform.Position - previousPosition;
        float length = direction.Length();
        Colliders colliders = Game.Current.Colliders;
        if (colliders.CastRay(previousPosition, direction, length, Interactions, out CastHit hit)
            || colliders.CastSphere(previousPosition, Radius, direction, length, Interactions, out hit))
        {
            OnCollision(hit);
        }
    }
}
