/// <summary>Hand that taps repeatedly.</summary>
public sealed class TutorialHand : Component
{
    public required Image handImage { get; init; }
    public required Image tapImage { get; init; }

    /// <summary>Shown while the hand is up.</summary>
    public required Image fxImage { get; init; }

    public required Picture handUP { get; init; }
    public required Picture handDown { get; init; }

    /// <summary>Seconds between two changes.</summary>
    public float animationSpeed { get; init; } = 0.5f;

    /// <summary>True if the next change lowers the hand.</summary>
    public bool down { get; private set; }

    private double _timeToPass;

    protected override void OnPhysicsStep()
    {
        if (_timeToPass >= Clock.Now)
            return;
        _timeToPass = Clock.Now + animationSpeed;
        handImage.Picture = down ? handDown : handUP;
        fxImage.Object.SetActive(!down);
        tapImage.Object.SetActive(true);
        down = !down;
    }
}
