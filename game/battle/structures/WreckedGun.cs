/// <summary>Wreck of a gun or building. Throws its loose parts off in random directions.</summary>
public sealed class WreckedGun : Component
{
    private const float Impulse = 30;

    public required IReadOnlyList<Body> parts { get; init; }

    /// <summary>Range of each axis of the direction before normalisation. 0: parts are not thrown.</summary>
    public float maxForce { get; init; } = 15;

    protected override void OnFirstFrame()
    {
        foreach (Body body in parts)
        {
            body.IsKinematic = false;
            Vector3 direction = new Vector3(DrawForce(), DrawForce(), DrawForce()).Normalized();
            Vector3 offCenter = new Vector3(direction.Z, 0, -direction.X) * 0.2f;           // it tumbles
            body.Push(direction * Impulse, body.Transform.ToWorld(body.Collider.Center) + offCenter);
        }
    }

    private float DrawForce() => Game.Current.Random.Range(-maxForce, maxForce);
}
