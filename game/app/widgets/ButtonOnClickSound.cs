/// <summary>Lets a click on its object be heard.</summary>
public sealed class ButtonOnClickSound : Component, IPointerClick
{
    /// <summary>Null: the sound of all buttons.</summary>
    public AudioEvent? onClickSFX { get; init; }

    public void OnPointerClick(PointerEvent pointer) => (onClickSFX ?? AssetManager.Instance?.ButtonClickedSFX())?.Play();
}
