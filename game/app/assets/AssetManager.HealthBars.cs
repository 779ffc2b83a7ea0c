partial class AssetManager
{
    /// <summary>A bar that follows its owner, from a pool. It goes back by itself when it has faded or the owner is gone.</summary>
    public HealthBarBillboard GetOrCreateHealthBar(SceneObject owner, Vector3 healthBarOffset, Action<SceneObject>? onDisposed = null)
    {
        HealthBarBillboard bar = ObjectPools.WithInit(unitHealthBar)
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
            Listen(args.instance);

        // A method of its own: with the lambda in here, something would be allocated for old bars, too.
        static void Listen(SceneObject instance) => instance.Get<HealthBarBillboard>()!.ReleaseRequested += (ref ReleaseRequest request) =>
        {
            request.Handled = true;
            ObjectPools.Return(instance);
        };
    }
}
