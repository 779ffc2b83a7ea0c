/// <summary>In the first waves it says how to shoot, until the player has kept the gun firing for a moment.</summary>
public sealed class FireHint : Component
{
    private const int LastWave = 3;
    private const float Learnt = 0.8f, FadeTime = 0.25f, Beat = 1.3f;

    public required Group Fade { get; init; }
    public required Label Text { get; init; }

    /// <summary>Spreads from the place that is pressed, over and over.</summary>
    public required Graphic Ripple { get; init; }

    private float _fired;

    protected override void OnFirstFrame()
    {
        Object.SetActive(ProgressManager.Instance.CurrentWave <= LastWave);
        EventManager.OnGameEnded += Dismiss;
        UntilRemoved(() => EventManager.OnGameEnded -= Dismiss);
    }

    protected override void OnUpdate()
    {
        bool isFiring = MainGun.Instance is { shooting: true };
        _fired += isFiring ? Clock.Delta : 0;
        bool isWanted = !isFiring && _fired < Learnt && !PauseStack.IsGamePaused && AbilityManager.Instance is not { SlotsBlocker.IsActive: true };
        Fade.Alpha = Math.Clamp(Fade.Alpha + ((isWanted ? Clock.RealDelta : -Clock.RealDelta) / FadeTime), 0, 1);
        if (Fade.Alpha == 0 && _fired >= Learnt)
            Dismiss();

        Text.Text = SettingsManager.Instance.GetJoystickState() ? "Hold and drag to aim the gun" : "Hold the pointer on the ground to fire";
        float phase = (float)(Clock.RealNow % Beat) / Beat;
        Ripple.Transform.LocalScale = new Vector3(0.45f + (0.55f * Easing.Apply(Ease.OutQuad, phase)));
        Ripple.Color = Color.White.Fade(1 - phase);
    }

    private void Dismiss() => Object.SetActive(false);
}
