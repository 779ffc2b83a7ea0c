/// <summary>Ranged enemy that spits acid.</summary>
public sealed class EnemyAcidSpitter : RangedEnemy
{
    protected override string WalkingBool => "run";
    protected override string[] Walks => ["Run1", "Run2"];

    /// <summary>Adds a random offset on the ground. <see cref="RangedEnemy.maxSpread"/> is a distance here, not an angle.</summary>
    protected override Vector3 Spread(Vector3 point)
    {
        RandomNumbers random = Game.Current.Random;
        float z = random.Range(-maxSpread, maxSpread), x = random.Range(-maxSpread, maxSpread);
        Vector3 target = point + new Vector3(x, 0, z);
        Game.Current.Log.Info($"TARGET POS:{target}");
        return target;
    }
}
