namespace Engine.UI;

/// <summary>Tweens for interface elements. They end with their component. For windows that open during a pause, add <see cref="Tween.OnRealTime"/>.</summary>
public static class InterfaceTweens
{
    public static Tween TweenAnchoredPosition(this Area target, Vector2 to, float seconds) => Game.Current.Tweens.Start(
        target, to, seconds, static area => area.AnchoredPosition, static (area, value) => area.AnchoredPosition = value, Vector2.Lerp);

    public static Tween TweenColor(this Graphic target, Color to, float seconds) => Game.Current.Tweens.Start(
        target, to, seconds, static graphic => graphic.Color, static (graphic, value) => graphic.Color = value, Color.Mix);

    public static Tween TweenAlpha(this Graphic target, float to, float seconds) => Game.Current.Tweens.Start(
        target, to, seconds, static graphic => graphic.Color.A, static (graphic, value) => graphic.Color = graphic.Color with { A = value }, float.Lerp);

    public static Tween TweenAlpha(this Group target, float to, float seconds) => Game.Current.Tweens.Start(
        target, to, seconds, static group => group.Alpha, static (group, value) => group.Alpha = value, float.Lerp);
}
