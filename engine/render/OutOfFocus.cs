using Engine.UI;

namespace Engine.Render;

/// <summary>Takes the scene out of focus while something lies over it, as far as the graphic beside it can be seen.</summary>
public sealed class OutOfFocus : Component
{
    internal float Softness => Math.Clamp(Object.Get<Graphic>()?.Color.A ?? 1, 0, 1);

    protected override void OnShown() => Game.Current.Visuals.Blurs.Add(this);

    protected override void OnHidden() => Game.Current.Visuals.Blurs.Remove(this);
}
