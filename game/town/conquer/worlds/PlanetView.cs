/// <summary>Selectable planet in the worlds scene.</summary>
public sealed class PlanetView : Component, IPointerClick
{
    /// <summary>Scale of the selected planet.</summary>
    public float PunchScale { get; init; } = 1.1f;

    /// <summary>Duration of the scale animation, and delay before the map opens, in seconds.</summary>
    public float PunchDuration { get; init; } = 0.2f;

    public required PlanetData Planet { get; init; }
    public required PlanetUI UI { get; init; }

    /// <summary>Object that is scaled.</summary>
    public required SceneObject Content { get; init; }

    public required Globe Outline { get; init; }

    private Tween? _animator;

    /// <summary>Called by a click on the planet or on its panel's button. Tutorials replace it.</summary>
    public Action<PlanetView>? Clicked { get; set; }

    public string SceneName => Planet.SceneName;

    public bool IsSelected
    {
        get;
        set
        {
            field = value;
            _animator?.Complete();
            _animator = Content.TweenScale(value ? PunchScale : 1, PunchDuration);
            if (value)
                UI.Initialize(() => Clicked?.Invoke(this), Planet);
            else
                UI.Hide();
            Outline.IsOutlined = value;
        }
    }

    public void OnPointerClick(PointerEvent pointer) => Clicked?.Invoke(this);

    protected override void OnCreated()
    {
        Outline.IsOutlined = false;
        UI.Hide();
    }
}
