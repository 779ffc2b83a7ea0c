/// <summary>Ranged worm.</summary>
public sealed class Zombie_Bugworm_Ranged : RangedEnemy
{
    protected override string[] Walks => ["walk_R"];

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        ani?.SetBool("isRanged", true);
    }
}
