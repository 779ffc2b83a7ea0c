/// <summary>Sets the reference size of its canvas by the ratio of the window.</summary>
public sealed class UICanvasScaler : Component
{
    private const float Wide = 1.99f, Narrow = 1.4f;

    public float ResolutionX { get; init; } = 800;

    /// <summary>Height for windows with a ratio of about 2:1 or wider.</summary>
    public float ResolutionY { get; init; } = 600;

    public float ResolutionYMid { get; init; } = 700;

    /// <summary>Height for windows with a ratio of about 4:3 or narrower.</summary>
    public float ResolutionY43 { get; init; } = 800;

    public void Rescale()
    {
        GameWindow window = Game.Current.Window;
        float aspect = (float)window.Width / window.Height;
        Object.Get<Canvas>()!.Reference = new Vector2(ResolutionX, aspect > Wide ? ResolutionY : aspect > Narrow ? ResolutionYMid : ResolutionY43);
    }

    protected override void OnFirstFrame() => Rescale();
}
