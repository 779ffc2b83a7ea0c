partial class AssetManager
{
    /// <summary>Returns a pooled health bar that follows its owner. It returns to the pool when it has faded or the owner is destroyed.</summary>
    public HealthBarBillboard GetOrCreateHealthBar(SceneObject owner, Vector3 healthBarOffset, Action<SceneObject>? onDisposed = null)
    {
        HealthBarBillboard bar = ObjectPools.WithInit(GetUnitHealthBarPrefab())
            .WithPreInitialization(ReturnToPoolWhenReleased)
            .WithReturningCallback(onDisposed)
            .WithPosition(owner.Transform.Position + healthBarOffset)
            .WithRotation(Quaternion.Identity)
            .GetOrCreate().Get<HealthBarBillboard>()!;
        bar.Init(owner, healthBarOffset);
        return bar;
    }

    private static void ReturnToPoolWhenReleased(PreInitializationArgs args)
    {
        if (args.isNewInstance)
            args.instance.Get<HealthBarBillboard>()!.ReleaseRequested += ReleaseRequest.ToPool(args.instance);
    }
}
