/// <summary>Continuously heals troops around its owner, but never the owner.</summary>
public sealed class HealZone : Component, IDefaultItemUpgradesProvider, ISetUpUpgrades
{
    private const string HealPerSecondName = "HealPerSecond";
    private const float EffectDuration = 0.1f;

    public required Ally Owner { get; init; }

    /// <summary>Shown on each healed troop. Must have an <see cref="AutoReturnPoolableParticles"/>.</summary>
    public required Template HealEffect { get; init; }

    public required float Range { get; init; }
    public float HealPerSecond { get; set; } = 10;

    private readonly Dictionary<Ally, AutoReturnPoolableParticles> _particlesPerUnit = [];
    private Action<ITarget>? _heal;

    public IReadOnlyDictionary<string, DefaultItemUpgradeValue> DefaultPropertiesUpgrades =>
        new Dictionary<string, DefaultItemUpgradeValue> { [HealPerSecondName] = HealPerSecond };

    public void SetUpUpgrades(IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades)
    {
        if (upgrades.TryGetValue(HealPerSecondName, out ComputedItemUpgradeValue healing))
            HealPerSecond = healing.UpgradeValue.Value;
    }

    /// <summary>Heals a troop by the amount for one frame.</summary>
    public void Heal(Ally ally)
    {
        if (ally == Owner)
            return;
        _particlesPerUnit.TryGetValue(ally, out AutoReturnPoolableParticles? effect);
        if (ally.Health.CurrentHealth < ally.Health.MaxHealth)
        {
            ally.Health.Heal(HealPerSecond * Clock.Delta, this);
            (effect.Exists() ? effect : AddEffect(ally)).AutoReturnWithDelay(EffectDuration);
        }
        else if (effect.Exists())
        {
            effect.Stop();
        }
    }

    protected override void OnUpdate() => AllyManager.Instance!.ForEachInRange(Transform.Position, Range, _heal ??= target =>
    {
        if (target is Ally ally)
            Heal(ally);
    });

    private AutoReturnPoolableParticles AddEffect(Ally ally)
    {
        AutoReturnPoolableParticles? effect = null;
        effect = ObjectPools.WithInit(HealEffect).WithParent(ally.Object).WithLocalPosition(default).WithLocalRotation(Quaternion.Identity)
            .WithReturningCallback(_ => Forget()).GetOrCreate().Get<AutoReturnPoolableParticles>()!;
        _particlesPerUnit[ally] = effect;
        effect.Play(Forget);
        return effect;

        // An older effect may still fade out on a troop that already has a new one.
        void Forget()
        {
            if (_particlesPerUnit.GetValueOrDefault(ally) == effect)
                _particlesPerUnit.Remove(ally);
        }
    }
}
