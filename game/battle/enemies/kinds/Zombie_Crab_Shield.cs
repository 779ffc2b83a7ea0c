/// <summary>Two claws held before a body. Torn off, they fall.</summary>
public sealed class Zombie_Crab_Shield : Shield
{
    public required SceneObject[] realClaws { get; init; }

    /// <summary>The same once more, to fall. Switched off while the shield stands.</summary>
    public required SceneObject[] fakeClaws { get; init; }

    public override void DestroyShield()
    {
        if (!IsActive())
            return;
        foreach (SceneObject claw in realClaws)
            claw.SetActive(false);
        FallApart(fakeClaws);
    }
}
