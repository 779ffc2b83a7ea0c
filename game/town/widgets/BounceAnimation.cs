/// <summary>Moves an element up and down endlessly.</summary>
public sealed class BounceAnimation : Component
{
    private const float Height = 10;

    /// <summary>Seconds of one movement up and down again.</summary>
    public float duration { get; init; } = 1;

    public Ease ease { get; init; } = Ease.OutQuad;

    private Tween? _shake;

    protected override void OnShown()
    {
        if (_shake is not null)
        {
            _shake.Restart();
            return;
        }
        Area rect = Object.Get<Area>()!;
        _shake = rect.TweenAnchoredPosition(rect.AnchoredPosition + new Vector2(0, Height), duration / 2).Eased(ease).Yoyo();
    }

    protected override void OnHidden() => _shake?.IsPaused = true;
}
