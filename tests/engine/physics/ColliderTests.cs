using Tests;

namespace Engine.Tests.Physics;

public sealed class ColliderTests : IDisposable
{
    private const int Here = 3, Elsewhere = 4;

    private readonly HeadlessGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Query_uses_the_current_position()
    {
        SceneObject parent = _game.Scenes.Active.Add("parent", _ => { });
        SceneObject child = parent.AddChild("child", o =>
        {
            o.Layer = Here;
            o.Add(new CapsuleCollider { Radius = 1, Height = 4 });
        });
        CapsuleCollider capsule = child.Get<CapsuleCollider>()!;

        (string What, Action Change, Vector3? Place)[] changes =
        [
            ("made", () => { }, Vector3.Zero),
            ("moved", () => child.Transform.Position = new(10, 0, 0), new(10, 0, 0)),
            ("moved twice", () => { child.Transform.Position = new(20, 0, 0); child.Transform.Position = new(30, 0, 0); }, new(30, 0, 0)),
            ("moved with its parent", () => parent.Transform.Position = new(0, 0, 50), new(30, 0, 50)),
            ("given to the scene in its place", () => child.SetParent(null), new(30, 0, 50)),
            ("given back", () => { child.SetParent(parent); parent.Transform.Position = default; }, new(30, 0, 0)),
            ("switched off", () => parent.SetActive(false), null),
            ("moved meanwhile", () => child.Transform.LocalPosition = new(0, 0, 7), null),
            ("switched on", () => parent.SetActive(true), new(0, 0, 7)),
            ("disabled", () => capsule.IsEnabled = false, null),
            ("enabled", () => capsule.IsEnabled = true, new(0, 0, 7)),
            ("on another layer", () => child.Layer = Elsewhere, null),
            ("back on its layer", () => child.Layer = Here, new(0, 0, 7)),
            ("moved while the game is paused", () => { _game.Clock.Scale = 0; _game.RunFrames(3); child.Transform.Position = new(0, 0, 9); }, new(0, 0, 9)),
            ("moved within its object", () => capsule.Center = new(5, 0, 0), new(5, 0, 9)),
            ("marked as destroyed: it is there until the frame ends", () => child.Destroy(), new(5, 0, 9)),
            ("gone", () => _game.RunFrames(), null),
        ];
        foreach ((string what, Action change, Vector3? position) in changes)
        {
            change();
            Collider[] found = new Collider[4];
            int count = _game.Colliders.OverlapSphere(Vector3.Zero, 1000, LayerMask.Of(Here), found);
            Assert.True(count == (position is null ? 0 : 1), $"{what}: {count} found");
            if (position is { } there)
                Assert.True(_game.Colliders.OverlapSphere(there, 0.01f, LayerMask.Of(Here), found) == 1, $"{what}: not at {there}");
        }
    }

    private sealed class Witness(List<string> journal) : Component
    {
        protected override void OnCreated() => Record("created");
        protected override void OnShown() => Record("shown");
        protected override void OnHidden() => Record("hidden");
        protected override void OnRemoved() => Record("removed");

        private void Record(string hook) =>
            journal.Add($"{hook} {Game.Current.Colliders.OverlapSphere(default, 100, LayerMask.All, new Collider[9])}");
    }

    [Fact]
    public void Queries_find_colliders_before_the_first_hook_and_not_after_their_removal_begins()
    {
        List<string> journal = [];
        SceneObject parent = _game.Scenes.Active.Add("parent", o =>
        {
            o.Add(new Witness(journal));
            o.Add(new SphereCollider());
            o.AddChild("child", child => child.Add(new BoxCollider()));
        });
        parent.SetActive(false);
        parent.SetActive(true);
        parent.Destroy();
        _game.RunFrames();
        Assert.Equal(["created 2", "shown 2", "hidden 0", "shown 2", "hidden 0", "removed 0"], journal);
    }

    [Fact]
    public void First_hit_ignores_overlaps_at_the_start_and_a_cast_for_all_includes_them()
    {
        Add("around", new Vector3(0, 0, 0), new SphereCollider { Radius = 2 });
        Add("far", new Vector3(20, 0, 0), new BoxCollider { Size = new(2, 2, 2) });
        Add("near", new Vector3(10, 0, 0), new CapsuleCollider { Radius = 1, Height = 6 });
        Add("volume", new Vector3(5, 0, 0), new SphereCollider { Radius = 1, IsTrigger = true });

        var hits = new CastHit[9];
        Colliders space = _game.Colliders;
        Assert.True(space.CastSphere(new(1, 0, 0), 0.5f, Vector3.UnitX * 7, 100, LayerMask.All, out CastHit first));
        Assert.Equal(("near", 7.5f, new Vector3(9, 0, 0), -Vector3.UnitX), (first.Collider!.Object.Name, first.Distance, first.Point, first.Normal));
        Assert.False(space.CastSphere(new(1, 0, 0), 0.5f, Vector3.UnitX, 7.4f, LayerMask.All, out first));
        Assert.Equal(default, first);

        Assert.Equal("around near far", Names(space.CastSphere(new(1, 0, 0), 0.5f, Vector3.UnitX, 100, LayerMask.All, hits)));
        Assert.Equal((0, new Vector3(1, 0, 0)), (hits[0].Distance, hits[0].Point));
        Assert.Equal("around", Names(space.CastBox(new(1, 0, 0), new(0.5f), Quaternion.Identity, default, 100, LayerMask.All, hits)));
        Assert.Equal("near far", Names(space.CastRay(new(1, 0, 0), Vector3.UnitX, 100, LayerMask.All, hits)));
        Assert.Equal("volume near far", Names(space.CastRay(new(3, 0, 0), Vector3.UnitX, float.PositiveInfinity, LayerMask.All, hits, withTriggers: true)));
        Assert.Equal("around near", Names(space.CastCapsule(new(1, 0, 0), 0.5f, 3, Vector3.UnitX, 100, LayerMask.All, hits.AsSpan(0, 2))));

        string Names(int count) => string.Join(' ', hits.Take(count).Select(hit => hit.Collider!.Object.Name));
    }

    [Fact]
    public void Queries_allocate_nothing()
    {
        for (int i = 0; i < 20; i++)
            Add("thing", new Vector3(i * 3, 0, 0), i % 2 == 0 ? new BoxCollider() : new CapsuleCollider());
        var found = new Collider[5];
        var hits = new CastHit[5];
        Ask();
        Allocations.AssertNone(Ask);

        void Ask()
        {
            foreach (SceneObject thing in _game.Scenes.Active.Roots)
                thing.Transform.Position += Vector3.UnitZ * 0.01f;
            _game.Colliders.CastRay(new(-5, 0, 0), Vector3.UnitX, 100, LayerMask.All, out _);
            _game.Colliders.CastSphere(new(-5, 0, 0), 1, Vector3.UnitX, 100, LayerMask.All, hits);
            _game.Colliders.CastCapsule(new(-5, 0, 0), 1, 3, Vector3.UnitX, 100, LayerMask.All, hits);
            _game.Colliders.CastBox(new(-5, 0, 0), Vector3.One, Quaternion.Identity, Vector3.UnitX, 100, LayerMask.All, hits);
            _game.Colliders.OverlapBox(default, new(9), Quaternion.Identity, LayerMask.All, found);
        }
    }

    private void Add(string name, Vector3 position, Collider collider) => _game.Scenes.Active.Add(name, o =>
    {
        o.Transform.Position = position;
        o.Add(collider);
    });
}
