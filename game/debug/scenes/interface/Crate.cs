/// <summary>Object of the scene behind the interface, which grows when it is pressed.</summary>
public sealed class Crate : Component, IPointerDown
{
    public required Area InFront { get; init; }

    public int Presses { get; private set; }

    public void OnPointerDown(PointerEvent pointer)
    {
        Presses++;
        this.TweenScale(new Vector3(1.2f), 0.1f).Yoyo(2);
    }

    protected override void OnFirstFrame() => StandBehind();

    protected override void OnUpdate() => StandBehind();

    private void StandBehind()
    {
        GameWindow window = Game.Current.Window;
        Object.Parent!.Transform.LocalScale = new Vector3(MathF.Min(4.2f, 2.3f * window.Width / window.Height));     // Scales with the interface.
        Vector3 middle = InFront.Transform.Position;
        if (Camera.Main is { } camera)
            Transform.Position = camera.ToGround(new Vector2(middle.X, middle.Y), 0);
    }
}
