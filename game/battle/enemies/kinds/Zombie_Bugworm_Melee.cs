/// <summary>Melee worm.</summary>
public sealed class Zombie_Bugworm_Melee : WalkingEnemy
{
    protected override string[] Walks => ["walk_M"];

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        ani?.SetBool("isRanged", false);
    }
}
