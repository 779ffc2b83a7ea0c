/// <summary>Rotates the part "head" of its object's model.</summary>
public sealed class TurningHead : Component, IPoser
{
    public float DegreesPerSecond { get; init; } = 40;

    private RigModel? _model;
    private int _head;

    void IPoser.Apply(Pose pose) => pose.Set(_head, 0, (float)(Clock.Now * DegreesPerSecond % 360));

    protected override void OnCreated()
    {
        _model = Object.Get<RigModel>()!;
        _head = _model.Rig.FindPart("head");
        _model.Poser = this;
    }

    protected override void OnUpdate() => _model!.Invalidate();
}
