namespace Engine.Render;

/// <summary>The sun or moon of a scene, which shines along the object's forward direction. The colours are those of the <see cref="LightingPreset"/>.</summary>
public sealed class Light : Component
{
    public bool CastsShadows { get; set; } = true;

    protected override void OnShown() => Game.Current.Visuals.Lights.Add(this);

    protected override void OnHidden() => Game.Current.Visuals.Lights.Remove(this);
}
