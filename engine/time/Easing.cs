namespace Engine.Time;

/// <summary>Evaluates the curves of <see cref="Ease"/>, for animations without a tween.</summary>
public static class Easing
{
    private const float Overshoot = 1.70158f;       // 10% of the distance

    /// <param name="t">Progress from 0 to 1. The result has the same range, except for Back and Elastic.</param>
    public static float Apply(Ease ease, float t)
    {
        if (ease == Ease.Linear || t <= 0 || t >= 1)
            return Math.Clamp(t, 0, 1);
        Ease easeIn = ease - (((int)ease - 1) % 3);
        return (ease - easeIn) switch
        {
            0 => EaseIn(easeIn, t),
            1 => 1 - EaseIn(easeIn, 1 - t),
            _ => t < 0.5f ? EaseIn(easeIn, 2 * t) / 2 : 1 - (EaseIn(easeIn, 2 - (2 * t)) / 2),
        };
    }

    private static float EaseIn(Ease easeIn, float t) => easeIn switch
    {
        Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
        Ease.InQuad => t * t,
        Ease.InCubic => t * t * t,
        Ease.InExpo => MathF.Pow(2, 10 * (t - 1)),
        Ease.InBack => t * t * (((Overshoot + 1) * t) - Overshoot),
        Ease.InElastic => -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.075f) * MathF.Tau / 0.3f),
        _ => 1 - Bounce(1 - t),
    };

    /// <summary>Four bounces, each a quarter as high as the one before.</summary>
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
