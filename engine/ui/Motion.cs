namespace Engine.UI;

internal static class Motion
{
    /// <summary>Moves a value towards its target, quickly at first, on real time.</summary>
    public static void Ease(ref float value, float target, float speed)
    {
        if (value == target)
            return;
        value += (target - value) * (1 - MathF.Exp(-speed * Game.Current.Clock.RealDelta));
        if (MathF.Abs(value - target) < 0.004f)
            value = target;
    }
}
