/// <summary>The settings of a turret that sends out troops. It turns to the enemy and fires nothing; the shop does not offer it.</summary>
public sealed class BarracksTurret : Gun
{
    public Template? allyPrefab { get; init; }
    public Template? flagPrefab { get; init; }
    public float spawnDelay { get; init; } = 1;
    public float allyAggroRadius { get; init; } = 20;
    public Vector3 pointOffset { get; init; }
    public int numberOfAllies { get; init; } = 3;

    protected override void Shoot(Vector3 target, Enemy? enemy) { }
}
