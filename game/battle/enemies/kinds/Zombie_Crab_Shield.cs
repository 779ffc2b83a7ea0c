/// <summary>Shield made of a crab's claws, which fall off when it breaks.</summary>
public sealed class Zombie_Crab_Shield : Shield
{
    public required SceneObject[] realClaws { get; init; }

    /// <summary>Copies of the claws that fall off. Inactive until the shield breaks.</summary>
    public required SceneObject[] fakeClaws { get; init; }

    public override void DestroyShield()
    {
        if (!IsActive())
            return;
        foreach (SceneObject claw in realClaws)
            claw.SetActive(false);
        BreakInto(fakeClaws);
    }
}
