namespace Engine.Render.Models;

/// <summary>Draws a model in the pose of the <see cref="Animator"/> on the same object, or of another <see cref="IPoser"/>.</summary>
/// <remarks>The pose is computed when the model is drawn or one of its sockets is read, at most once per change.</remarks>
public sealed class RigModel : Visual, IPoseSource
{
    private readonly Pose _pose = new();
    private readonly List<(Transform Transform, Socket Socket)> _followers = [];

    private IPoser? _poser;
    private Matrix4x4[] _matrices = [];
    private uint _hiddenParts;
    private bool _isPosed;

    public required Rig Rig { get; set; }

    /// <summary>The <see cref="Animator"/> of the same object, unless another is set.</summary>
    public IPoser? Poser
    {
        get => _poser;
        set
        {
            _poser = value;
            Invalidate();
        }
    }

    /// <summary>Transform for drawing, if it differs from the object's, for example of a thrown body.</summary>
    public Matrix4x4? Root { get; set; }

    /// <summary>Horizontal offset per unit of height, in world space. Sockets are not affected.</summary>
    public Vector3 Lean { get; set; }

    /// <summary>Transforms of the parts when they were last computed.</summary>
    public ReadOnlySpan<Matrix4x4> Places => _matrices;

    /// <summary>Creates a child object that follows a socket. Its position is only computed when it is read.</summary>
    public SceneObject Follow(string socket)
    {
        int index = Rig.FindSocket(socket);
        return index < 0 ? throw new ArgumentException($"{Path} has no socket \"{socket}\".") : Follow(Rig.Sockets[index]);
    }

    /// <summary>Creates a child object that follows the joint of a part.</summary>
    public SceneObject Follow(string name, int part) => Follow(new Socket(name, part, default));

    public void Hide(int part) => _hiddenParts |= 1u << part;

    public void Show(int part) => _hiddenParts &= ~(1u << part);

    /// <summary>Called when the pose has changed.</summary>
    public void Invalidate()
    {
        _isPosed = false;
        for (int i = 0; i < _followers.Count; i++)
            _followers[i].Transform.MarkDirty();
    }

    /// <summary>Computes the transforms of all parts.</summary>
    public void Place()
    {
        BringPoseUpToDate();
        if (_matrices.Length != Rig.Parts.Length)
            _matrices = new Matrix4x4[Rig.Parts.Length];
        Matrix4x4 root = Root ?? Transform.RenderMatrix;
        (root.M21, root.M22, root.M23) = (root.M21 + Lean.X, root.M22 + Lean.Y, root.M23 + Lean.Z);
        Rig.Place(_pose, root, _matrices);
    }

    public override void Draw(IDrawList list)
    {
        Place();
        Appearance appearance = Rig.ApplyTint(Appearance);
        for (int i = 0; i < _matrices.Length; i++)
        {
            if (_pose.Size[i] > 0 && (_hiddenParts >> i & 1) == 0)
                list.Add(Rig.Parts[i].Shape.Mesh, _matrices[i], appearance);
        }
    }

    /// <summary>Returns the bounds of the rest pose.</summary>
    public override bool TryGetBounds(out Bounds bounds)
    {
        var extents = new Vector3(Rig.Footprint, Rig.Height / 2, Rig.Footprint);
        bounds = new Bounds(extents with { X = 0, Z = 0 }, extents).Placed(Transform);
        return true;
    }

    (Vector3 Position, Quaternion Rotation) IPoseSource.GetPose(int index)
    {
        BringPoseUpToDate();
        (Vector3 position, Quaternion rotation) = Rig.Locate(_followers[index].Socket, _pose);
        if (Root is not { } root)
            return (position, rotation);
        Matrix4x4.Decompose(root, out _, out Quaternion turn, out _);
        return (Transform.ToLocal(Vector3.Transform(position, root)), Quaternion.Conjugate(Transform.Rotation) * turn * rotation);
    }

    protected override void OnCreated()
    {
        if (Object.Get<Animator>() is { } animator)
        {
            _poser ??= animator;
            animator.Drive(this);
        }
    }

    private SceneObject Follow(Socket socket)
    {
        SceneObject follower = Object.AddChild(socket.Name);
        _followers.Add((follower.Transform, socket));
        follower.Transform.Follow(this, _followers.Count - 1);
        return follower;
    }

    private void BringPoseUpToDate()
    {
        if (_isPosed)
            return;
        _isPosed = true;
        _poser?.Apply(_pose);
    }
}
