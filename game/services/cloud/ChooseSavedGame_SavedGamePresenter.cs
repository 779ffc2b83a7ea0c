using System.Globalization;

/// <summary>Card of a saved game.</summary>
public class ChooseSavedGame_SavedGamePresenter : Component
{
    private const float PunchTime = 1, ScalePunch = 0.05f, RotationPunch = 0.5f;
    private const int ScaleSwings = 2, RotationSwings = 6;

    public required Button _button { get; init; }

    /// <summary>Part that is animated.</summary>
    public required SceneObject _contentHolder { get; init; }

    public required Image _icon { get; init; }
    public required Label _titleLabel { get; init; }
    public required Label _playedTimeLabel { get; init; }

    /// <summary>Icons, indexed by <see cref="Window_ChooseSavedGame.Icon"/>.</summary>
    public required IReadOnlyList<Picture?> _icons { get; init; }

    private Action? _clicked;
    private Tween? _animator;

    /// <summary>True: an animation attracts attention to the card.</summary>
    public bool IsAnimated => _animator is not null;

    protected static IReadOnlyList<Picture?> Signs { get; } = [null, Icons.Screen, Icons.Folder];

    public static ChooseSavedGame_SavedGamePresenter Build(SceneObject parent, Side side)
    {
        Button card = parent.Group("Saved game").At(side, 56, -36, 528, 500).Add(new Button { Card = Theme.Card });
        (SceneObject content, Image icon, Label title, Label time) = BuildContent(card);
        content.Transform.LocalScale = new Vector3(1.2f);
        return card.Object.Add(new ChooseSavedGame_SavedGamePresenter
        {
            _button = card, _contentHolder = content, _icon = icon, _titleLabel = title, _playedTimeLabel = time, _icons = Signs,
        });
    }

    /// <param name="data">Saved game to show.</param>
    /// <param name="selected">Called by a click. Null: clicks have no effect.</param>
    /// <param name="animated">True: an animation attracts attention to the card.</param>
    public void Present(Window_ChooseSavedGame.SavedGameData data, Action<Window_ChooseSavedGame.SavedGameData>? selected, bool animated)
    {
        _clicked = () => selected?.Invoke(data);
        _titleLabel.Text = data.Title;
        _playedTimeLabel.Text = data.TotalPlayedTime.ToString("%d'd '%h'h '%m'm'", CultureInfo.InvariantCulture);
        _icon.Picture = _icons[(int)data.Icon];
        _icon.IsEnabled = _icon.Picture is not null;
        _animator?.Complete();
        _animator?.Kill();
        _animator = animated ? Animate() : null;
    }

    protected override void OnCreated() => _button.Clicked += () => _clicked?.Invoke();

    protected static (SceneObject Content, Image Icon, Label Title, Label Time) BuildContent(Button card)
    {
        SceneObject content = card.Group("Content").Fill();
        Image icon = content.Group("Sign").At(Side.Middle, 0, 76, 156, 156).Add(new Image { Color = Theme.Shine });
        Label title = content.Label("", Theme.Heading, Side.Middle).Wide(Side.Middle, -38, 48, 16, 16);
        title.SmallestSize = 24;
        Label time = content.Label("", Theme.Number, Side.Middle).Wide(Side.Middle, -92, 40, 16, 16);
        content.Label("since the first start", Theme.Caption, Side.Middle).Wide(Side.Middle, -128, 28, 16, 16);
        return (content, icon, title, time);
    }

    private Tween Animate() => Game.Current.Tweens.StartSequence(this)
        .Append(_contentHolder.PunchScale(new Vector3(ScalePunch), PunchTime, ScaleSwings))
        .Join(_contentHolder.PunchRotation(Vector3.UnitZ, RotationPunch, PunchTime, RotationSwings))
        .Looped().OnRealTime();
}
