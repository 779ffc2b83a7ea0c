/// <summary>The Double Shotgun. Each shot is a volley from one barrel, and then from the other.</summary>
public sealed class Shotgun3 : Shotgun1
{
    private const float BetweenVolleys = 0.2f;

    protected override int Passes => 2;

    protected override void Shoot(Vector3 target, Enemy? enemy) => StartRoutine(FireBoth(target));

    private IEnumerator<Wait> FireBoth(Vector3 target)
    {
        FireVolley(0, target);
        yield return Wait.Seconds(BetweenVolleys);
        FireVolley(1, target);
    }
}
