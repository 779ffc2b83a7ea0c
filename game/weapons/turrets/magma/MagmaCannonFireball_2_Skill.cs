/// <summary>Beside its cinders it tears a burning rift into the ground, along the enemies' way to the main building.</summary>
public sealed class MagmaCannonFireball_2_Skill : MagmaCannonFireball_2
{
    /// <summary>In seconds.</summary>
    public float RiftDuration { get; init; } = 5;

    protected override void SpawnMagmaImpact(SceneObject impact)
    {
        base.SpawnMagmaImpact(impact);
        Vector3 direction = MainBuilding.Instance.Exists() ? MainBuilding.Instance.Transform.Position - Transform.Position : Transform.Forward;
        impact.Transform.LookAlong(direction.WithY(0));
        PourLava(impact, RiftDuration);
    }
}
