namespace Engine.Time;

/// <summary>How a tween gathers speed and loses it. Back swings past the end, Elastic trembles there, Bounce falls on it.</summary>
public enum Ease
{
    // In threes and in this order: Easing works the second and the third of each out from the first.
    Linear,
    InSine, OutSine, InOutSine,
    InQuad, OutQuad, InOutQuad,
    InCubic, OutCubic, InOutCubic,
    InExpo, OutExpo, InOutExpo,
    InBack, OutBack, InOutBack,
    InElastic, OutElastic, InOutElastic,
    InBounce, OutBounce, InOutBounce,
}
