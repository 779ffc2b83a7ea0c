using Engine.Input;

namespace Engine.UI;

/// <summary>On or off. In a <see cref="ToggleGroup"/>, switching it on switches the others off.</summary>
public sealed class Toggle : Control, IPointerClick
{
    private static readonly BoxStyle s_knob = new(Color.White, Color.Rgb(0xCBD9EE), 99) { ShadowColor = Color.Black.Fade(0.5f), ShadowDrop = 2 };

    private bool _isOn;
    private float _lit;

    public event Action<bool>? Changed;

    public ToggleStyle Style { get; set; }

    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (value == _isOn)
                return;
            SetSilently(value);
            if (value)
                Group?.SwitchOffOthers(this);
            Game.Current.Log.Raise(Path, Changed, value);
        }
    }

    /// <summary>The nearest group above, unless another is set.</summary>
    public ToggleGroup? Group { get; set; }

    /// <summary>Sets the state without raising an event and without its group.</summary>
    public void SetSilently(bool isOn) => _isOn = isOn;

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (IsUsable && (!_isOn || Group is null))
            IsOn = !_isOn;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Group ??= Object.GetInParents<ToggleGroup>();
        Group?.Join(this);
        _lit = _isOn ? 1 : 0;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        Motion.Ease(ref _lit, _isOn ? 1 : 0, 18);
    }

    protected override void OnRemoved() => Group?.Leave(this);

    protected internal override void Draw(Painter painter, Rect area)
    {
        switch (Style)
        {
            case ToggleStyle.Switch:
                painter.Box(area, Theme.Track);
                painter.Box(area, Theme.Primary with { Radius = 99, Highlight = 0 }, _lit);
                float side = area.Height - 12;
                painter.Box(new Rect(6 + ((area.Width - 12 - side) * _lit), 6, side, side), s_knob with { ShadowBlur = 6 + (Hover * 2) });
                break;
            case ToggleStyle.Tab:
                if (Hover > 0 && _lit < 1)
                    painter.Box(area, Theme.Secondary with { Radius = 11, BorderWidth = 0 }, Hover * 0.5f);
                if (_lit > 0)
                    painter.Box(area, Theme.Primary with { Radius = 11 }, _lit);
                break;
            case ToggleStyle.Card:
                painter.Box(area, Theme.Card with { Top = Color.Mix(Theme.Card.Top, Theme.Shine, Hover * 0.2f) });
                if (_lit > 0)
                    painter.Box(area, Theme.ChosenCard, _lit);
                break;
        }
    }
}
