/// <summary>Loose part of a wreck that fades out and is destroyed.</summary>
public sealed class WreckedPart : Component
{
    private const float Mass = 2;

    /// <summary>Seconds until the part starts to fade.</summary>
    public float destroyTime { get; init; } = 2;

    /// <summary>Duration of the fade in seconds.</summary>
    public float fadeTime { get; init; } = 1;

    protected override void OnCreated()
    {
        Object.Layer = Layers.Wrecked;
        Object.Get<Body>()?.Mass = Mass;
    }

    protected override void OnFirstFrame() => Game.Current.Tweens.Call(this, destroyTime, Fade);

    private void Fade()
    {
        Visual solid = Object.Get<Visual>()!;
        Game.Current.Tweens.Start(this, fadeTime, opacity => solid.Appearance = solid.Appearance with { Opacity = opacity }, from: 1, to: 0).Then(() => Object.Destroy());
    }
}
