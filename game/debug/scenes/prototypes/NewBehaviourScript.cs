/// <summary>Plays effects while the pointer is pressed, and makes a ball bounce.</summary>
public sealed class NewBehaviourScript : Component
{
    private const float Floor = -4.5f, Push = 600;

    /// <summary>Objects with particle effects.</summary>
    public required SceneObject[] gameObjects { get; init; }

    /// <summary>The ball. Its height is relative to its parent.</summary>
    public required Body2D bullet { get; init; }

    protected override void OnLateUpdate()
    {
        if (bullet.Exists() && bullet.Transform.LocalPosition.Y < Floor)
            bullet.AddImpulse(new Vector2(0, Push));
        if (!Game.Current.Pointers.Mouse.IsDown)
            return;
        foreach (SceneObject effect in gameObjects)
        {
            if (effect.Exists() && effect.Get<Particles>() is { IsPlaying: false } particles)
                particles.Play();
        }
    }
}
