/// <summary>Also leaves a burning crack in the ground, in the direction of the main building.</summary>
public sealed class MagmaCannonFireball_2_Skill : MagmaCannonFireball_2
{
    /// <summary>Duration in seconds.</summary>
    public float RiftDuration { get; init; } = 5;

    protected override void SpawnMagmaImpact(SceneObject impact)
    {
        base.SpawnMagmaImpact(impact);
        Vector3 direction = MainBuilding.Instance.Exists() ? MainBuilding.Instance.Transform.Position - Transform.Position : Transform.Forward;
        impact.Transform.LookAlong(direction.WithY(0));
        StartLava(impact, RiftDuration);
    }
}
