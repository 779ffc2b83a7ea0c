/// <summary>Target that can be attacked and never moves.</summary>
public sealed class Victim : Component, ITarget
{
    private Damageable_Health _health = null!;

    public IDamageable_Health Damageable => _health;
    public Vector3 Position => Transform.Position;

    /// <summary>Total damage so far.</summary>
    public float Lost => _health.MaxHealth - _health.CurrentHealth;

    public static SceneObject Add(Vector3 position) => Game.Current.Scenes.Active.Add("Victim", o =>
    {
        o.Layer = Layers.Ally;
        o.Transform.Position = position;
        o.Add(new CapsuleCollider { Radius = 1, Height = 5, Center = new Vector3(0, 2, 0) });
        o.Add(new Damageable_Health { StartHealth = 1e6f });
        o.Add(new Victim());
    });

    protected override void OnCreated() => _health = Object.Get<Damageable_Health>()!;

    protected override void OnShown() => AllyManager.Instance!.AddAllyAsActive(this);

    protected override void OnHidden() => AllyManager.Instance?.RemoveActiveAlly(this);
}
