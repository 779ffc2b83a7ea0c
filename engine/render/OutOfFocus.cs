using Engine.UI;

namespace Engine.Render;

/// <summary>Blurs the scene while the graphic on the same object is visible.</summary>
public sealed class OutOfFocus : Component
{
    internal float Softness => Math.Clamp(Object.Get<Graphic>()?.Color.A ?? 1, 0, 1);

    protected override void OnShown() => Game.Current.Visuals.Blurs.Add(this);

    protected override void OnHidden() => Game.Current.Visuals.Blurs.Remove(this);
}
