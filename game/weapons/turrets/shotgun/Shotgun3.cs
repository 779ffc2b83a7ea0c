/// <summary>The Double Shotgun, whose two barrels fire one after the other.</summary>
public sealed class Shotgun3 : Shotgun1
{
    private const float BetweenVolleys = 0.2f;

    public Shotgun3() => coneLength = 30;

    protected override int Passes => 2;

    protected override void Shoot(Vector3 target, Enemy? enemy) => StartRoutine(FireBoth(target));

    private IEnumerator<Wait> FireBoth(Vector3 target)
    {
        FireAndChangeBarrel(target);
        yield return Wait.Seconds(BetweenVolleys);
        FireAndChangeBarrel(target);
    }

    private void FireAndChangeBarrel(Vector3 target)
    {
        FireVolley(target);
        Barrel = Barrel == 0 ? 1 : 0;
    }
}
