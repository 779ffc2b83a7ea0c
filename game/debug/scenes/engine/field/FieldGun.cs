/// <summary>Turns to its target and fires in its rhythms.</summary>
public sealed class FieldGun : Component
{
    private const float TurnSpeed = 200;

    private Field _field = null!;
    private double _before;
    private SceneObject _head = null!;
    private SceneObject[] _muzzles = [];
    private int _shots;

    public required GunBody Body { get; init; }
    public required ShotKind Shot { get; init; }

    /// <summary>Each with the place that it fires at. None: whoever is nearest.</summary>
    public required (Rhythm Rhythm, Vector3? Target)[] Volleys { get; init; }

    public float Reach { get; init; } = 42;
    public float Spread { get; init; } = 1;

    /// <summary>Goes for the giant.</summary>
    public bool WantsGiant { get; init; }

    [Inject] private void Construct(Field field) => _field = field;

    protected override void OnCreated()
    {
        _head = Body.Part("turret");
        _head.Transform.IsInterpolated = true;
        _muzzles = [.. Enumerable.Range(0, Body.Model.Muzzles).Select(Body.Muzzle)];
    }

    protected override void OnPhysicsStep()
    {
        FieldCreature? prey = WantsGiant ? _field.Giant : _field.Nearest(Transform.Position, Reach);
        Vector3? nearest = prey is null ? null : prey.Transform.Position + new Vector3(0, prey.Height * 0.5f, 0);
        double now = Clock.Now;
        foreach ((Rhythm rhythm, Vector3? position) in Volleys)
        {
            if ((position ?? nearest) is { } target && rhythm.Beats(_before, now))
                Fire(target);
        }
        _before = now;
        if ((Volleys[0].Target ?? nearest) is { } aim)
            Turn(aim);
    }

    private void Turn(Vector3 aim)
    {
        Vector3 forward = _head.Transform.Forward, direction = aim - _head.Transform.Position;
        float off = (MathF.Atan2(direction.X, direction.Z) - MathF.Atan2(forward.X, forward.Z)) * 180 / MathF.PI;
        off = MathF.IEEERemainder(off, 360);
        float step = Math.Clamp(off, -TurnSpeed * Clock.Delta, TurnSpeed * Clock.Delta);
        _head.Transform.LocalRotation *= Quaternion.CreateFromYawPitchRoll(step * MathF.PI / 180, 0, 0);
    }

    private void Fire(Vector3 target)
    {
        RandomNumbers random = Game.Current.Random;
        int barrel = _shots++ % _muzzles.Length;
        Body.Fire(barrel);
        Vector3 muzzle = _muzzles[barrel].Transform.Position;
        target += new Vector3(random.Range(-Spread, Spread), 0, random.Range(-Spread, Spread));
        ObjectPools.WithInit(Shot.Muzzle).WithPosition(muzzle).WithAutoReturn(2).GetOrCreate().Transform.LookAt(target);
        ObjectPools.WithInit(Shot.Body).WithPosition(muzzle).GetOrCreate().Get<FieldShot>()!.Fly(Shot, target);
    }
}
