/// <summary>Card of a saved game in the confirmation, which shows whether it will be kept.</summary>
public sealed class ChooseSavedGame_SavedGamePresenter_Confirmation : ChooseSavedGame_SavedGamePresenter
{
    public required SceneObject _keepIcon { get; init; }
    public required SceneObject _discardIcon { get; init; }
    public required SceneObject _contentHolderToScale { get; init; }
    public required IReadOnlyList<Graphic> _toFade { get; init; }
    public float _keepScale { get; init; } = 1.1f;
    public float _discardFade { get; init; } = 0.3f;

    public static new ChooseSavedGame_SavedGamePresenter_Confirmation Build(SceneObject parent, Side side)
    {
        Button card = parent.Group("Saved game").At(side, 96, 42, 440, 340).Add(new Button { Style = ButtonStyle.None });
        Image box = card.Panel(Theme.Card).Fill();
        (SceneObject content, Image icon, Label title, Label time) = BuildContent(card);
        return card.Object.Add(new ChooseSavedGame_SavedGamePresenter_Confirmation
        {
            _button = card, _contentHolder = content, _icon = icon, _titleLabel = title, _playedTimeLabel = time, _icons = Signs,
            _keepIcon = card.Object.Sign(Icons.Check, Side.TopRight, Theme.Growth),
            _discardIcon = card.Object.Sign(Icons.Cross, Side.TopRight, Theme.Danger),
            _contentHolderToScale = card.Object,
            _toFade = [box, .. content.AllInChildren<Graphic>()],
        });
    }

    public void Select(bool keep)
    {
        if (keep)
            Keep();
        else
            Discard();
    }

    public void Keep() => Mark(isKept: true, _keepScale, 1);

    public void Discard() => Mark(isKept: false, 1, _discardFade);

    private void Mark(bool isKept, float scale, float alpha)
    {
        _keepIcon.SetActive(isKept);
        _discardIcon.SetActive(!isKept);
        _contentHolderToScale.Transform.LocalScale = new Vector3(scale);
        foreach (Graphic graphic in _toFade)
            graphic.Color = graphic.Color with { A = alpha };
    }
}
