/// <summary>Lets the arrows of a row light up one after the other, wherever each of them stands.</summary>
public sealed class RunningLight : Component
{
    private const float Speed = 22, Gap = 15, Faintest = 0.4f;

    private Mark _mark = null!;

    protected override void OnCreated() => _mark = Object.Get<Mark>()!;

    protected override void OnUpdate()
    {
        float ahead = Vector3.Dot(Transform.Position, -Transform.Right);
        float phase = (float)((ahead - (Clock.RealNow * Speed)) / Gap % 1);
        float wave = 0.5f + (0.5f * MathF.Cos(phase * MathF.Tau));
        _mark.Opacity = Faintest + ((1 - Faintest) * wave * wave);
    }
}
