using Engine.Physics;

namespace Engine.Render.Models;

/// <summary>
/// Poses a model as a ragdoll on the <see cref="Body"/> of the same object. Only the torso, the model's first part,
/// collides. The limbs follow it by their weight, so that many corpses are cheap.
/// </summary>
/// <remarks>It is on an object below the model, together with its body, and is enabled when the creature dies.</remarks>
public sealed class LimpLimbs : Component, IPoser
{
    private const float Drag = 2;                   // after 1 / Drag seconds, 37 % of a limb's speed is left
    private const float Thickness = 0.3f;           // distance between the ground and the centre of a limb

    private readonly Pose _pose = new();
    private Limb[] _limbs = [];
    private Body _body = null!;
    private RigModel _model = null!;
    private IPoser? _poserBefore;
    private Matrix4x4 _offset;                      // of the model relative to the body
    private float _ground;

    private struct Limb
    {
        public Quaternion Start;                    // rotation on the joint when the creature died
        public Vector3 Weight;                      // centre of mass relative to the joint
        public Vector3 Middle, Speed;               // centre of mass in the world, and its velocity
        public Vector3 Joint;                       // in the world
        public Quaternion Rotation;                 // in the world
    }

    /// <summary>Max angle between a limb and its direction when the creature died, in degrees.</summary>
    public float Bend { get; init; } = 70;

    public void Apply(Pose pose) => pose.Mix(_pose, _pose, 0);

    protected override void OnCreated()
    {
        _body = Object.Get<Body>()!;
        _model = Object.GetInParents<RigModel>()!;
    }

    protected override void OnShown()
    {
        _poserBefore = _model.Poser;
        _pose.Reset();
        _poserBefore?.Apply(_pose);
        Matrix4x4.Invert(Transform.RenderMatrix, out Matrix4x4 back);
        _offset = _model.Transform.RenderMatrix * back;
        _ground = _model.Transform.Position.Y;

        ReadOnlySpan<Part> parts = _model.Rig.Parts;
        if (_limbs.Length != parts.Length)
            _limbs = new Limb[parts.Length];
        for (int i = 0; i < parts.Length; i++)
        {
            Vector3 sum = default;
            foreach (Vector3 corner in parts[i].Shape.Hull)
                sum += corner;
            _limbs[i].Weight = sum / Math.Max(1, parts[i].Shape.Hull.Length);
            _limbs[i].Start = parts[i].Rest * _pose.Turn[i];
        }
        _model.Poser = this;
        Swing(0);
    }

    protected override void OnUpdate()
    {
        if (Clock.Delta > 0 && !_body.IsAsleep)
            Swing(Clock.Delta);
    }

    protected override void OnHidden()
    {
        _model.Root = null;
        _model.Poser = _poserBefore;
    }

    private void Swing(float seconds)
    {
        Matrix4x4 root = _offset * Transform.RenderMatrix;
        _model.Root = root;
        Matrix4x4.Decompose(root, out Vector3 scale, out Quaternion rotation, out Vector3 origin);
        ReadOnlySpan<Part> parts = _model.Rig.Parts;
        for (int i = 0; i < parts.Length; i++)
        {
            ref Limb limb = ref _limbs[i];
            int parent = parts[i].Parent;
            (Vector3 from, Quaternion frame) = parent < 0 ? (origin, rotation) : (_limbs[parent].Joint, _limbs[parent].Rotation);
            limb.Joint = from + Vector3.Transform((parts[i].Joint + _pose.Shift[i]) * scale, frame);
            limb.Rotation = frame * parts[i].Rest * _pose.Turn[i];
            if (i > 0 && seconds > 0)
            {
                Quaternion turn = Quaternion.Conjugate(frame) * Fall(limb, scale, seconds);
                turn = Limit(limb.Start, turn);
                _pose.Turn[i] = Quaternion.Conjugate(parts[i].Rest) * turn;
                limb.Rotation = frame * turn;
            }
            Vector3 middle = limb.Joint + Vector3.Transform(limb.Weight * scale, limb.Rotation);
            limb.Speed = seconds > 0 ? (middle - limb.Middle) / seconds : _body.Velocity;
            limb.Middle = middle;
        }
        _model.Invalidate();
    }

    /// <summary>Moves the limb freely, and then rotates it so that it stays attached to its joint.</summary>
    private Quaternion Fall(in Limb limb, Vector3 scale, float seconds)
    {
        Vector3 speed = (limb.Speed + (Game.Current.Bodies.Gravity * seconds)) * MathF.Exp(-Drag * seconds);
        Vector3 middle = limb.Middle + (speed * seconds);
        middle.Y = MathF.Max(middle.Y, _ground + Thickness);
        Vector3 before = Vector3.Transform(limb.Weight * scale, limb.Rotation);
        return Quaternion.Normalize(Rotations.FromTo(before, middle - limb.Joint) * limb.Rotation);
    }

    private Quaternion Limit(Quaternion start, Quaternion turn)
    {
        float angle = 2 * MathF.Acos(MathF.Min(1, MathF.Abs(Quaternion.Dot(start, turn))));
        float max = float.DegreesToRadians(Bend);
        return angle <= max ? turn : Quaternion.Slerp(start, turn, max / angle);
    }
}
