using Jitter2.Collision.Shapes;

namespace Engine.Physics;

/// <summary>A shape that physics queries find on the layer of its object.</summary>
/// <remarks>
/// A collider follows its object. Changes are applied by the next query, so a query always uses the current position,
/// also in a creation hook and while the game is paused.
/// </remarks>
public abstract class Collider : Component
{
    private LayerShapes? _home;         // list that holds the shape now
    private bool _isMarked;
    private bool _isSolid;              // known to the falling bodies

    /// <summary>True: everything passes through. Only rays can find triggers, if requested.</summary>
    public bool IsTrigger { get; set; }

    /// <summary>True: falling bodies lie on this collider instead of passing through.</summary>
    public bool StopsBodies { get; set { field = value; MarkChanged(); } }

    /// <summary>Centre of the shape in local space.</summary>
    public Vector3 Center { get; set { field = value; MarkChanged(); } }

    /// <summary>Bounding box in world space.</summary>
    public abstract Bounds Bounds { get; }

    /// <summary>True if queries can find the collider.</summary>
    private bool IsOn => IsEnabled && IsOnActiveObject && !IsDestroyed;

    /// <summary>Index in the list of shapes, or -1.</summary>
    internal int Slot { get; set; } = -1;

    /// <summary>Returns the nearest point of the collider, or the point itself if it is inside.</summary>
    public abstract Vector3 ClosestPoint(Vector3 point);

    internal override void AttachTo(SceneObject target)
    {
        base.AttachTo(target);
        target.Changed += MarkChanged;
        MarkChanged();
    }

    internal override void FinishDestruction()
    {
        base.FinishDestruction();
        Object.Changed -= MarkChanged;
    }

    /// <summary>Writes the current shape into the list of its layer, or removes it.</summary>
    internal void UpdateShape(LayerShapes[] layers)
    {
        _isMarked = false;
        LayerShapes? home = IsOn ? layers[Object.Layer] : null;
        if (home != _home && _home is not null)
            Leave(_home);
        _home = home;
        if (home is not null)
            Enter(home);
        if (StopsBodies || _isSolid)
        {
            _isSolid = StopsBodies && home is not null;
            Game.Current.Bodies.ChangeSolid(this, _isSolid);
        }
    }

    /// <summary>Creates the shape for the physics library, centred at its origin.</summary>
    internal abstract RigidBodyShape MakeSolid();

    /// <summary>Marks the shape as changed.</summary>
    private protected void MarkChanged()
    {
        if (_isMarked || (_home is null && !IsOnActiveObject))
            return;
        _isMarked = true;
        Game.Current.Colliders.MarkChanged(this);
    }

    /// <summary>Adds the shape to a layer, or updates it there.</summary>
    private protected abstract void Enter(LayerShapes layer);

    private protected abstract void Leave(LayerShapes layer);
}
