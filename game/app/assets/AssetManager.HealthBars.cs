partial class AssetManager
{
    /// <summary>A bar that follows its owner, from a pool. It goes back by itself when it has faded or the owner is gone.</summary>
    public HealthBarBillboard GetOrCreateHealthBar(SceneObject owner, Vector3 healthBarOffset, Action<SceneObject>? onDisposed = null)
    {
        HealthBarBillboard bar = ObjectPools.WithInit(GetUnitHealthBarPrefab())
            .WithPreInitialization(TakeBackWhenReleased)
            .WithReturningCallback(onDisposed)
            .WithPosition(owner.Transform.Position + healthBarOffset)
            .WithRotation(Quaternion.Identity)
            .GetOrCreate().Get<HealthBarBillboard>()!;
        bar.Init(owner, healthBarOffset);
        return bar;
    }

    private static void TakeBackWhenReleased(PreInitializationArgs args)
    {
        if (args.isNewInstance)
            args.instance.Get<HealthBarBillboard>()!.ReleaseRequested += ReleaseRequest.ToPool(args.instance);
    }
}
