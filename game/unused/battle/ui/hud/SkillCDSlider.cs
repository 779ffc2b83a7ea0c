/// <summary>Bar that shows a remaining time and is destroyed at its end.</summary>
public sealed class SkillCDSlider : Component
{
    public required Meter slider { get; init; }

    private double _timeToDestroy;
    private float _duration;

    public void Init(float duration) => (_timeToDestroy, _duration) = (Clock.Now + duration, duration);

    protected override void OnUpdate()
    {
        slider.Set((float)(_timeToDestroy - Clock.Now), _duration);
        if (Clock.HasReached(_timeToDestroy))
            Object.Destroy();
    }
}
