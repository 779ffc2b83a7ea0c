using Orvane.Core;

/// <summary>Slows its victim for as long as it sticks in him. Several of them slow him no more than one.</summary>
public sealed class CrossbowSlowingBullet : StickingBolt
{
    private const string Slowing = "crossbow2";

    /// <summary>How his speed changes: below 0.</summary>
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
