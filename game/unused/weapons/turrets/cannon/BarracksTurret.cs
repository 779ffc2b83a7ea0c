/// <summary>Turret with settings for sending troops. It turns to enemies but never fires, and the shop does not sell it.</summary>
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
