/// <summary>Bolt that slows an enemy while it sticks in it. Several bolts do not add up.</summary>
public sealed class CrossbowSlowingBullet : StickingBolt
{
    private const string Slowing = "crossbow2";

    /// <summary>Change of the enemy's speed in percent. Negative values slow it.</summary>
    public float slowPercent { get; init; } = -10;

    public float slowDuration { get; init; } = 2;

    protected override float Stay => slowDuration;

    public override void RemoveBullet()
    {
        Game.Current.Log.Info(hitEnemy.Exists() ? "HAVE ENEMY? = True" : "HAVE ENEMY? = False");
        if (hitEnemy.Exists() && hitEnemy.MoveSpeedScaler.Activators.TryGet(Slowing, out ExtraValuesCollection.SingleActivator? slowing))
            slowing.Activator.TryDeactivate(InstanceId);
        base.RemoveBullet();
    }

    protected override void OnStuck(Enemy enemy)
    {
        enemy.MoveSpeedScaler.Activators.GetOrCreate(Slowing, 1 + (slowPercent / 100)).Activator.Activate(InstanceId);
        if (enemy.Object.GetInParents<ExplicitStuckProjectileY>() is { } height)
            Transform.Position = Transform.Position.WithY(height.Y);
    }
}
