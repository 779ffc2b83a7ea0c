/// <summary>Fires straight shots while the space key is held.</summary>
public sealed class ShootTest : Component
{
    public required SceneObject shootPoint { get; init; }
    public required Template projectile { get; init; }

    /// <summary>Seconds between two shots.</summary>
    public float shootDelay { get; init; } = 0.6f;

    /// <summary>Speed in units per second.</summary>
    public float projectileSpeed { get; init; } = 50;

    private readonly List<SceneObject> _projectiles = [];
    private double _timeToPass;

    protected override void OnUpdate()
    {
        foreach (SceneObject shot in _projectiles)
        {
            if (shot.Exists())
                shot.Transform.Position += shot.Transform.Forward * (projectileSpeed * Clock.Delta);
        }
        if (!Game.Current.Keyboard.IsHeld(Key.Space) || !Clock.HasReached(_timeToPass))
            return;
        Shoot();
        _timeToPass = Clock.Now + shootDelay;
    }

    private void Shoot() => _projectiles.Add(projectile.Instantiate(shootPoint.Transform.Position, Transform.Rotation));
}
