using Orvane.IngameDebug;

namespace Orvane.Pooling.IngameDebug;

/// <summary>Lists all object pools with the number of free and used objects.</summary>
public sealed class ObjectsPoolsDebugger : Component
{
    private sealed class PresenterInfo(ObjectPool pool, SceneObject presenter)
    {
        public SceneObject Presenter { get; } = presenter;

        private Label InPool { get; } = LabelOf(presenter, InPoolName);

        private Label InUse { get; } = LabelOf(presenter, InUseName);

        /// <summary>Only changes the label if the number has changed.</summary>
        public void ShowCounts()
        {
            InPool.Set(pool.ReleasedInstancesCount);
            InUse.Set(pool.CreatedInstancesCount - pool.ReleasedInstancesCount);
        }
    }

    private const string TitleName = "pool-title", DestroyName = "destroy-on-load", InPoolName = "in-pool", InUseName = "in-use";
    private const int NumberWidth = 150;

    private readonly Dictionary<ObjectPool, PresenterInfo> _presenters = [];
    private bool _isInitialized;
    private bool _isStale = true;       // True if pools have been created or removed since the rows were built.

    /// <summary>Parent of the rows.</summary>
    public required SceneObject _parent { get; init; }

    private static Template Row => Template.Of("debug-panel/pool", o =>
    {
        o.Add(new Area()).SizeDelta = new Vector2(0, 32);
        o.Add(new Stack { Gap = 16 });
        AddLabels(o, "", "", "", "", Theme.Body with { Color = Theme.Text });
    });

    internal static void Build(SceneObject pages)
    {
        SceneObject page = pages.Group("Pools");
        AddLabels(page.Row().Wide(Side.Top, 0, 32).Object, "Template", "Ends with scene", "In pool", "In use", Theme.Caption);
        page.Add(new ObjectsPoolsDebugger { _parent = page.Scroll(isVertical: true, gap: 4).Fill(top: 44).Content.Object });
        page.Add(new ObjectsPoolsDebuggerInitializer());
    }

    public void Initialize()
    {
        if (_isInitialized)
            return;
        _isInitialized = true;
        ObjectPools.Created += NotePool;
        ObjectPools.Clean += NotePools;
    }

    protected override void OnCreated() => Initialize();

    /// <summary>Updated once per frame and only while visible, because a battle uses and returns hundreds of objects per second.</summary>
    protected override void OnUpdate()
    {
        if (_isStale)
            MakeRows();
        foreach (PresenterInfo row in _presenters.Values)
            row.ShowCounts();
    }

    protected override void OnRemoved()
    {
        ObjectPools.Created -= NotePool;
        ObjectPools.Clean -= NotePools;
    }

    private static void AddLabels(SceneObject row, string title, string destroy, string inPool, string inUse, TextStyle style)
    {
        row.Label(title, style).Named(TitleName).Sized(grow: 1);
        row.Label(destroy, style, Side.Right).Named(DestroyName).Sized(NumberWidth);
        row.Label(inPool, style, Side.Right).Named(InPoolName).Sized(NumberWidth);
        row.Label(inUse, style, Side.Right).Named(InUseName).Sized(NumberWidth);
    }

    private static Label LabelOf(SceneObject row, string name) => row.FindDeepChildB(name)!.Get<Label>()!;

    private void NotePool(ObjectPool created) => _isStale = true;

    private void NotePools(IReadOnlyCollection<ObjectPool> remaining) => _isStale = true;

    /// <summary>Pools that survive scene changes come first, then by title, descending.</summary>
    private void MakeRows()
    {
        _isStale = false;
        _presenters.Clear();
        _parent.RemoveAllChildren();
        foreach (ObjectPool pool in ObjectPools.Pools.Values.OrderBy(pool => pool.DestroyOnLoad).ThenByDescending(pool => pool.Prefab!.Sample.Name, StringComparer.Ordinal))
        {
            SceneObject row = Row.Instantiate(_parent);
            LabelOf(row, TitleName).Text = pool.Prefab!.Sample.Name;
            LabelOf(row, DestroyName).Text = pool.DestroyOnLoad.ToString();
            _presenters.Add(pool, new PresenterInfo(pool, row));
        }
    }
}
