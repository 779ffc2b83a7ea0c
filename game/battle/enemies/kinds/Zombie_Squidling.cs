/// <summary>Hops: between two leaps it rests.</summary>
public sealed class Zombie_Squidling : RangedEnemy
{
    protected override void StepForward()
    {
        if (ani?.GetBool("isMoving") == true)
            base.StepForward();
    }
}
