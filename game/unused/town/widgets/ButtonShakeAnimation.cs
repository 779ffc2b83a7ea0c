/// <summary>Shakes a button every three seconds to attract attention.</summary>
public sealed class ButtonShakeAnimation : Component
{
    private const float Interval = 3;

    /// <summary>Angles in degrees, and the seconds to reach each.</summary>
    private static readonly (float Angle, float Seconds)[] s_swings =
        [(5, 0.05f), (-5, 0.05f), (8, 0.07f), (-8, 0.07f), (11, 0.08f), (-11, 0.08f), (0, 0.05f)];

    public required SceneObject button { get; init; }

    /// <summary>Shown from the first shake on.</summary>
    public SceneObject? hintHand { get; init; }

    public void ShakeAnimation()
    {
        hintHand?.SetActive(true);
        float size = button.Transform.LocalScale.X;
        Sequence shake = Game.Current.Tweens.StartSequence(this).Append(button.TweenScale(size * 1.2f, 0.07f));
        foreach ((float angle, float seconds) in s_swings)
            shake.Append(button.TweenLocalRotation(Rotations.FromAngles(0, 0, angle), seconds));
        shake.Append(button.TweenScale(size * 1.3f, 0.04f)).Append(button.TweenScale(size * 0.9f, 0.06f)).Append(button.TweenScale(size, 0.04f)).Then(ShakeLater);
    }

    protected override void OnFirstFrame() => ShakeLater();

    private void ShakeLater() => Game.Current.Tweens.Call(this, Interval, ShakeAnimation).OnRealTime();
}
