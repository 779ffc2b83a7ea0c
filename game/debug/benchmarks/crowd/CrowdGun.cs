/// <summary>Finds the nearest enemy in every frame and turns towards it.</summary>
public sealed class CrowdGun : Component
{
    public required CrowdField Field { get; init; }
    public required float Range { get; init; }

    public CrowdEnemy? Target { get; private set; }

    protected override void OnUpdate()
    {
        // The horizontal distance to an enemy's centre, because all have the same radius.
        Vector3 position = Transform.Position;
        float nearest = (Range + 1) * (Range + 1);
        Target = null;
        foreach (CrowdEnemy enemy in Field.Enemies)
        {
            float distance = Vector3.DistanceSquared(enemy.Transform.Position, position);
            if (distance < nearest)
                (nearest, Target) = (distance, enemy);
        }
        if (Target is null)
            return;
        Vector3 direction = Target.Transform.Position - position;
        Transform.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.Atan2(direction.X, direction.Z));
        Field.Found++;
        Field.Distances += MathF.Sqrt(nearest) - 1;
    }
}
