using Jitter2.Collision.Shapes;

namespace Engine.Physics;

/// <summary>A shape that queries find on the layer of its object, while both are switched on.</summary>
/// <remarks>
/// It follows its object by itself. A change is only noted; the next query looks at what has become of it. So a query
/// sees the pose that was written last, also in a creation hook and while the game is paused.
/// </remarks>
public abstract class Collider : Component
{
    private LayerShapes? _home;         // where it is filed now
    private bool _isNoted;
    private bool _isSolid;              // bodies know of it

    /// <summary>A volume that lets everything through. Queries leave it out unless they ask for it.</summary>
    public bool IsTrigger { get; set; }

    /// <summary>Falling bodies come to lie on it. The others they pass through.</summary>
    public bool StopsBodies { get; set { field = value; Note(); } }

    /// <summary>The middle of the shape, seen from its object.</summary>
    public Vector3 Center { get; set { field = value; Note(); } }

    /// <summary>The box around it in the world.</summary>
    public abstract Bounds Bounds { get; }

    /// <summary>Queries find it.</summary>
    internal bool IsOn => IsEnabled && IsOnActiveObject && !IsDestroyed;

    /// <summary>How often that has come to an end.</summary>
    internal int SwitchedOff { get; private set; }

    /// <summary>Its place in its list of shapes, or -1.</summary>
    internal int Slot { get; set; } = -1;

    /// <summary>The point itself when it is inside.</summary>
    public abstract Vector3 ClosestPoint(Vector3 point);

    internal override void AttachTo(SceneObject target)
    {
        base.AttachTo(target);
        target.Changed += Note;
        Note();
    }

    internal override void FinishDestruction()
    {
        base.FinishDestruction();
        Object.Changed -= Note;
    }

    /// <summary>Files its shape as it is now, or takes it out.</summary>
    internal void Settle(LayerShapes[] layers)
    {
        _isNoted = false;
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

    /// <summary>The same shape for the physics library, around its own middle.</summary>
    internal abstract RigidBodyShape MakeSolid();

    /// <summary>To be called whenever the shape has changed.</summary>
    private protected void Note()
    {
        if (!IsOn)
            SwitchedOff++;
        if (_isNoted || (_home is null && !IsOnActiveObject))
            return;
        _isNoted = true;
        Game.Current.Colliders.Note(this);
    }

    /// <summary>Also when it is there already: then it only writes its shape.</summary>
    private protected abstract void Enter(LayerShapes layer);

    private protected abstract void Leave(LayerShapes layer);
}
