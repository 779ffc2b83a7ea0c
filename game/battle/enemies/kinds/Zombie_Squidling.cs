/// <summary>Ranged enemy that moves in jumps.</summary>
public sealed class Zombie_Squidling : RangedEnemy
{
    protected override void WalkForward()
    {
        if (ani?.GetBool("isMoving") == true)
            base.WalkForward();
    }
}
