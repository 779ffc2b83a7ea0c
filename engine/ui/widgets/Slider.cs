using Engine.Input;

namespace Engine.UI;

/// <summary>A slider that is set by dragging, a click or the wheel.</summary>
public sealed class Slider : Control, IDrag, IWheel
{
    private const float KnobRadius = 17;

    private static readonly BoxStyle s_knob = new(Color.White, Color.Rgb(0xCBD9EE), 99) { ShadowColor = Color.Black.Fade(0.55f), ShadowBlur = 8, ShadowDrop = 2 };

    private float _value;
    private float _minimum;
    private float _maximum = 1;
    private float _turned;              // by the wheel, less than a step: a touchpad reports small movements

    public event Action<float>? Changed;

    public float Minimum
    {
        get => _minimum;
        set
        {
            _minimum = value;
            Value = _value;
        }
    }

    public float Maximum
    {
        get => _maximum;
        set
        {
            _maximum = value;
            Value = _value;
        }
    }

    /// <summary>Distance between two values, counted from the minimum. 0: any value.</summary>
    public float Step { get; set; }

    public float Value
    {
        get => _value;
        set
        {
            float former = _value;
            SetSilently(value);
            if (_value != former)
                Game.Current.Log.Raise(Path, Changed, _value);
        }
    }

    /// <summary>Position of the value between minimum and maximum, from 0 to 1.</summary>
    public float Share => _maximum > _minimum ? (_value - _minimum) / (_maximum - _minimum) : 0;

    /// <summary>Sets the value without raising an event.</summary>
    public void SetSilently(float value)
    {
        if (Step > 0)
            value = _minimum + (MathF.Round((value - _minimum) / Step) * Step);
        _value = MathF.Max(_minimum, MathF.Min(value, _maximum));
    }

    void IDrag.OnDrag(PointerEvent pointer)
    {
        if (IsUsable)
            Pick(pointer);
    }

    void IWheel.OnWheel(PointerEvent pointer)
    {
        if (!IsUsable)
            return;
        _turned += pointer.Wheel * MathF.Max(Step, (_maximum - _minimum) / 20);
        if (MathF.Abs(_turned) < Step)
            return;
        Value += _turned;
        _turned = 0;
    }

    protected override void OnPressed(PointerEvent pointer) => Pick(pointer);

    protected internal override void Draw(Painter painter, Rect area)
    {
        float middle = area.Height / 2, x = KnobRadius + ((area.Width - (KnobRadius * 2)) * Share);
        painter.Box(new Rect(0, middle - 8, area.Width, 16), Theme.Track);
        if (Share > 0)
            painter.Box(new Rect(0, middle - 8, x, 16), Theme.Primary with { Radius = 99, Highlight = 0 });
        float radius = KnobRadius + (Hover * 2);
        painter.Box(new Rect(x - radius, middle - radius, radius * 2, radius * 2), s_knob);
    }

    private void Pick(PointerEvent pointer)
    {
        Rect rect = Area.Rect;
        float way = Area.ToLocal(pointer.Position).X - rect.X - KnobRadius;
        Value = _minimum + (way / (rect.Width - (KnobRadius * 2)) * (_maximum - _minimum));
    }
}
