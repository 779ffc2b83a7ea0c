/// <summary>Model of a gun instance, with its recoil, idle movements and lights.</summary>
public sealed class GunBody : Component, IGunAnimator
{
    private const float RecoilsPerSecond = 5, StrainsPerSecond = 3, SpinTime = 0.35f;

    private float[] _kicks = [];            // recoil of each muzzle; 1 directly after a shot
    private float[] _empty = [];            // seconds until each muzzle is loaded again
    private MeshModel[] _solids = [];
    private Crackle? _sparks;
    private Mark? _glow;
    private Vector2 _glowSize;
    private float _kick;                    // max of all muzzles
    private float _time;
    private float _spin;                    // seconds of firing in total
    private float _busy;
    private float _strainLeft;              // seconds
    private float _strain;                  // 1: the barrels are fully pulled back

    public required GunModel Model { get; init; }

    /// <summary>Objects in the order of the model's parts.</summary>
    public required SceneObject[] Parts { get; init; }

    public float Charge { get; set; }
    public float ReadyLight { get; set; } = 1;

    public IEnumerable<SceneObject> Muzzles => Enumerable.Range(0, Model.Muzzles).Select(Muzzle);

    /// <summary>Returns the part with a given name, for rotating, moving or hiding it.</summary>
    public SceneObject Part(string name) => Parts[Model.Rig.FindPart(name)];

    public SceneObject Muzzle(int index) => Object.FindDepthFirst($"muzzle{index}") ?? throw new ArgumentOutOfRangeException(nameof(index));

    public void Fire(int muzzle = 0, float reload = 0.5f)
    {
        _kicks[muzzle] = 1;
        _empty[muzzle] = reload;
        _busy = SpinTime;
    }

    public void Load(int muzzle) => _empty[muzzle] = 0;

    public void WindUp(float seconds) => _strainLeft = seconds;

    protected override void OnCreated()
    {
        _kicks = new float[Model.Muzzles];
        _empty = new float[Model.Muzzles];
        _solids = [.. Parts.Select(part => part.Get<MeshModel>()!)];
        _sparks = Object.GetInChildren<Crackle>();
        _glow = (Object.FindDepthFirst("spark") ?? Object.FindDepthFirst("charge"))?.GetInChildren<Mark>();
        _glowSize = _glow?.Size ?? default;
        _time = Object.InstanceId * 0.618034f % 1 * 10;
    }

    protected override void OnUpdate()
    {
        _time += Clock.Delta;
        _busy -= Clock.Delta;
        if (_busy > 0)
            _spin += Clock.Delta;
        _strainLeft -= Clock.Delta;
        _strain = Math.Clamp(_strain + (Clock.Delta * (_strainLeft > 0 ? StrainsPerSecond : -RecoilsPerSecond)), 0, 1);
        _kick = 0;
        for (int i = 0; i < _kicks.Length; i++)
        {
            _kicks[i] = MathF.Max(0, _kicks[i] - Clock.Delta * RecoilsPerSecond);
            _kick = MathF.Max(_kick, _kicks[i]);
            _empty[i] -= Clock.Delta;
        }
        for (int i = 0; i < Parts.Length; i++)
            Move(i);
        ShowCharge();
    }

    /// <summary>Updates the effects of the charge, such as sparks and light.</summary>
    private void ShowCharge()
    {
        _sparks?.Count = 0.33f + (6 * Charge);
        _glow?.Size = _glowSize * (1 + Charge);
        _glow?.Opacity = 0.5f + (0.5f * Charge);
    }

    private void Move(int index)
    {
        GunPart part = Model.Parts[index];
        if (part.Moves)
        {
            (Vector3 joint, Quaternion rest) = (Model.Rig.Parts[index].Joint, Model.Rig.Parts[index].Rest);
            float kick = part.Muzzle < 0 ? _kick : _kicks[part.Muzzle];
            float back = MathF.Max(kick * (2 - kick), _strain * (1.5f + (0.4f * MathF.Sin(_time * 70))));
            Transform transform = Parts[index].Transform;
            transform.LocalPosition = joint + new Vector3(0, part.Float * MathF.Sin(_time * 2.6f), 0)
                - Vector3.Transform(Vector3.UnitZ, rest) * (part.Recoil * back);
            if (part.SpinAxis != default)
                transform.LocalRotation = rest * Quaternion.CreateFromAxisAngle(part.SpinAxis,
                    (_time * part.SpinIdle + _spin * part.SpinFire) * MathF.PI / 180);
        }
        if (part.IsLoad)
            _solids[index].IsEnabled = _empty[part.Muzzle] <= 0;
        if (part.Charges)
            Shine(index, 0.35f + 1.6f * Charge, 1);
        if (index == GunModel.Lamp)
            Shine(index, ReadyLight, 0.2f + 0.8f * ReadyLight);
    }

    /// <param name="part">Index of the part.</param>
    /// <param name="glow">1: as painted. Max 2.</param>
    /// <param name="bright">Brightness. Values below 1 darken the colour.</param>
    private void Shine(int part, float glow, float bright) =>
        _solids[part].Appearance = _solids[part].Appearance with { Tint = new Color(bright, bright, bright, Math.Clamp(glow / 2, 0, 1)).Pack() };
}
