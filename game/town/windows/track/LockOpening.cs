/// <summary>Animation of a lock that opens and falls off. Plays each time the object is shown.</summary>
public sealed class LockOpening : Component
{
    private const float Duration = 0.6f, Unlocked = 0.3f, Falling = 0.5f;

    public required Image Body { get; init; }
    public required Image Shackle { get; init; }

    /// <summary>Elements that fade out with the lock.</summary>
    public required Group Cover { get; init; }

    private Tween? _animation;

    protected override void OnShown() => _animation = Game.Current.Tweens.Start(this, Duration, Pose).Eased(Ease.Linear);

    protected override void OnHidden()
    {
        _animation?.Kill();
        Pose(0);
    }

    /// <param name="time">From 0 to 1: the lock shakes, opens and falls.</param>
    private void Pose(float time)
    {
        float shake = time < Unlocked ? MathF.Sin(time / Unlocked * MathF.Tau * 2) * 5 : 0;
        float open = Math.Clamp((time - Unlocked) / (Falling - Unlocked), 0, 1), fall = Math.Clamp((time - Falling) / (1 - Falling), 0, 1);
        Body.Area.AnchoredPosition = new Vector2(shake, -90 * fall * fall);
        Shackle.Area.AnchoredPosition = Body.Area.AnchoredPosition + new Vector2(10 * open, 16 * open);
        Shackle.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -0.5f * open);
        Cover.Alpha = 1 - fall;
    }
}
