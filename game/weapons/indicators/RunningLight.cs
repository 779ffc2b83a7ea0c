/// <summary>Changes the opacity of its mark so that a light seems to run along a row of arrows.</summary>
public sealed class RunningLight : Component
{
    private const float Speed = 22, Gap = 15, MinOpacity = 0.4f;

    private Mark _mark = null!;

    protected override void OnCreated() => _mark = Object.Get<Mark>()!;

    protected override void OnUpdate()
    {
        float ahead = Vector3.Dot(Transform.Position, -Transform.Right);
        float phase = (float)((ahead - (Clock.RealNow * Speed)) / Gap % 1);
        float wave = 0.5f + (0.5f * MathF.Cos(phase * MathF.Tau));
        _mark.Opacity = MinOpacity + ((1 - MinOpacity) * wave * wave);
    }
}
