namespace Tests.Core;

public sealed class ObjectPoolsTests
{
    private sealed class Shell : Component, IPoolable
    {
        public int Takes { get; private set; }
        public int Returns { get; private set; }
        public Vector3 ShownAt { get; private set; }

        public void InitOnGotFromPool() => Takes++;
        public void DisposeOnReturnedToPool() => Returns++;

        protected override void OnShown() => ShownAt = Transform.Position;
    }

    private static readonly SceneTemplate s_battle = new("Battle", _ => { });

    // Creates a new template at every call, like the templates of the game's content.
    private static Template Shot => Template.Of("test/shot", o =>
    {
        o.Transform.LocalScale = new(2);
        o.Add(new Shell());
    });

    [Fact]
    public void Returned_object_is_reused_and_positioned_before_its_hooks_run()
    {
        using var game = new HeadlessGame();
        SceneObject gun = game.Scenes.Active.Add("gun", o => o.Transform.LocalScale = new(4));
        SceneObject first = ObjectPools.WithInit(Shot, null, new(1, 2, 3)).GetOrCreate();
        SceneObject second = ObjectPools.GetOrCreate(Shot);
        second.Transform.LocalScale = new(9);
        ObjectPools.Return(second);
        ObjectPools.Return(first.Get<Shell>());
        ObjectPools.Return(first);

        bool? isNew = null, wasAwake = null;
        SceneObject again = ObjectPools.WithInit(Shot)
            .WithParent(gun).WithLocalPosition(Vector3.UnitX).WithLossyScale(new(1))
            .WithPreInitialization(args => (isNew, wasAwake) = (args.isNewInstance, args.instance.IsActive))
            .GetOrCreate();

        Assert.Same(first, again);
        Assert.Equal((false, false), (isNew, wasAwake));
        Assert.Equal((new Vector3(4, 0, 0), Vector3.One), (again.Get<Shell>()!.ShownAt, again.Transform.Scale));
        Assert.Equal((2, 1), (again.Get<Shell>()!.Takes, again.Get<Shell>()!.Returns));
        Assert.Equal("pool-t-shot", second.Parent!.Name);
        ObjectPool pool = Assert.Single(ObjectPools.Pools.Values);
        Assert.Equal((2, 1), (pool.CreatedInstancesCount, pool.ReleasedInstancesCount));
        Assert.Equal(new Vector3(2), ObjectPools.GetOrCreate(Shot).Transform.LocalScale);
    }

    [Fact]
    public void An_object_with_a_pending_return_can_be_returned_only_once()
    {
        using var game = new HeadlessGame();
        int returns = 0;
        SceneObject early = ObjectPools.WithInit(Shot).WithAutoReturn(1).WithReturningCallback(_ => returns++).GetOrCreate();
        SceneObject late = ObjectPools.GetOrCreate(Shot);
        ObjectPools.ReturnDelayed(late, 1);
        ObjectPools.ReturnDelayed(late, 0.1f);
        game.Run(seconds: 0.5f);
        Assert.False(ObjectPools.IsInPool(late));

        ObjectPools.Return(early);
        Assert.Same(early, ObjectPools.GetOrCreate(Shot));
        game.Run(seconds: 0.6f);

        Assert.Equal((1, false, true), (returns, ObjectPools.IsInPool(early), ObjectPools.IsInPool(late)));
    }

    [Fact]
    public void Destroyed_object_is_never_reused()
    {
        using var game = new HeadlessGame();
        SceneObject waiting = ObjectPools.GetOrCreate(Shot);
        SceneObject flying = ObjectPools.WithInit(Shot).WithAutoReturn(0.1f).GetOrCreate();
        ObjectPools.Return(waiting);
        waiting.Destroy();
        flying.Destroy();

        Assert.NotSame(waiting, ObjectPools.GetOrCreate(Shot));     // in the same frame as the destruction
        game.Run(seconds: 0.2f);
        Assert.Equal(1, ObjectPools.Pools[Shot].CreatedInstancesCount);
    }

    [Fact]
    public void A_pool_of_an_unknown_collection_type_logs_an_error_and_uses_a_stack()
    {
        using var game = new HeadlessGame();
        var pool = new ObjectPool(Shot, new ObjectPool.PoolInitSettings { collectionType = (ObjectPool.CollectionType)7, initialCapacity = 2 });
        Assert.Equal("7. Using Stack instead.", Assert.Single(game.TakeErrors()));
        SceneObject last = pool.WithInit().GetOrCreate();
        pool.Return(last);
        Assert.Same(last, pool.WithInit().GetOrCreate());
    }

    [Fact]
    public void Object_without_a_pool_is_not_returned()
    {
        using var game = new HeadlessGame();
        SceneObject stranger = Shot.Instantiate();
        ObjectPools.Return(stranger);
        ObjectPools.ReturnDelayed(stranger, 0);
        ObjectPools.Return(null);
        game.RunFrames(2);
        Assert.True(stranger.Exists() && stranger.IsActive);
    }

    [Fact]
    public void Creating_a_pooled_object_may_request_another_one()
    {
        using var game = new HeadlessGame();
        SceneObject? inner = null;
        SceneObject outer = ObjectPools.WithInit(Shot)
            .WithPreInitialization(_ => inner = ObjectPools.WithInit(Shot).WithPosition(Vector3.UnitY).GetOrCreate())
            .WithReturningCallback(o => o.Name = "returned")
            .GetOrCreate();
        ObjectPools.Return(inner);
        ObjectPools.Return(outer);
        Assert.Equal(("shot", "returned"), (inner!.Name, outer.Name));
    }

    [Fact]
    public void Pools_are_new_after_a_scene_change()
    {
        using var game = new HeadlessGame();
        game.Scenes.Load(s_battle);
        game.RunFrames();
        ObjectPools.InitializePool(Template.Of("test/lasting", _ => { }), new() { destroyPoolOnSceneLoaded = false, initialCapacity = 2 });
        SceneObject lasting = ObjectPools.GetOrCreate(Template.Of("test/lasting", _ => { }));
        lasting.SurvivesSceneChanges = true;
        ObjectPools.WithInit(lasting).WithReturningCallback(_ => throw new InvalidOperationException("boom")).GetOrCreate().SurvivesSceneChanges = true;
        SceneObject old = ObjectPools.GetOrCreate(Shot);
        ObjectPools.Clean += _ => ObjectPools.GetOrCreate(Shot);

        game.Scenes.Load(s_battle);
        game.RunFrame(0.02f);

        Assert.Equal(2, game.TakeErrors().Length);      // from the callback, and from the handler that requested a pool while the pools were being cleared
        Assert.False(old.Exists());
        Assert.Empty(game.Scenes.Active.Roots);
        Assert.Equal(["test/lasting"], ObjectPools.Pools.Keys.Select(template => template.Id));
        Assert.NotSame(old, ObjectPools.GetOrCreate(Shot));
    }
}
