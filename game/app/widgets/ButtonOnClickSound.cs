/// <summary>Plays a sound when its object is clicked.</summary>
public sealed class ButtonOnClickSound : Component, IPointerClick
{
    /// <summary>Sound of a click. Null: the default button sound.</summary>
    public AudioEvent? onClickSFX { get; init; }

    public void OnPointerClick(PointerEvent pointer) => (onClickSFX ?? AssetManager.Instance?.ButtonClickedSFX())?.Play();
}
