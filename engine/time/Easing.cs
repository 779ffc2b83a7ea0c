namespace Engine.Time;

/// <summary>The curves of <see cref="Ease"/>, for whoever moves something without a tween.</summary>
public static class Easing
{
    private const float Overshoot = 1.70158f;       // a tenth of the way

    /// <param name="ease">The curve.</param>
    /// <param name="t">From 0 to 1. So is the result, but for the curves that swing.</param>
    public static float Apply(Ease ease, float t)
    {
        if (ease == Ease.Linear || t <= 0 || t >= 1)
            return Math.Clamp(t, 0, 1);
        Ease slowStart = ease - (((int)ease - 1) % 3);
        return (ease - slowStart) switch
        {
            0 => SpeedUp(slowStart, t),
            1 => 1 - SpeedUp(slowStart, 1 - t),
            _ => t < 0.5f ? SpeedUp(slowStart, 2 * t) / 2 : 1 - (SpeedUp(slowStart, 2 - (2 * t)) / 2),
        };
    }

    private static float SpeedUp(Ease slowStart, float t) => slowStart switch
    {
        Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
        Ease.InQuad => t * t,
        Ease.InCubic => t * t * t,
        Ease.InExpo => MathF.Pow(2, 10 * (t - 1)),
        Ease.InBack => t * t * (((Overshoot + 1) * t) - Overshoot),
        Ease.InElastic => -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.075f) * MathF.Tau / 0.3f),
        _ => 1 - Bounce(1 - t),
    };

    /// <summary>Four falls, each from a quarter of the height before.</summary>
    private static float Bounce(float t)
    {
        (float lowest, float height) = t switch
        {
            < 4 / 11f => (0, 0),
            < 8 / 11f => (6 / 11f, 0.75f),
            < 10 / 11f => (9 / 11f, 0.9375f),
            _ => (10.5f / 11f, 0.984375f),
        };
        return height + (7.5625f * (t - lowest) * (t - lowest));
    }
}
