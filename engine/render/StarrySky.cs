namespace Engine.Render;

/// <summary>Stars and nebulae behind a scene without a <see cref="Ground"/>.</summary>
public sealed class StarrySky : Component
{
    public LightingPreset Lighting { get; init; } = new();

    protected override void OnShown() => Game.Current.Visuals.Skies.Add(this);

    protected override void OnHidden() => Game.Current.Visuals.Skies.Remove(this);
}
