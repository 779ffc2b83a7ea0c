namespace Engine.Time;

/// <summary>Easing curve of a tween. Back overshoots the end, Elastic oscillates around it, Bounce bounces off it.</summary>
public enum Ease
{
    // In groups of three and in this order: Easing derives Out and InOut from In.
    Linear,
    InSine, OutSine, InOutSine,
    InQuad, OutQuad, InOutQuad,
    InCubic, OutCubic, InOutCubic,
    InExpo, OutExpo, InOutExpo,
    InBack, OutBack, InOutBack,
    InElastic, OutElastic, InOutElastic,
    InBounce, OutBounce, InOutBounce,
}
