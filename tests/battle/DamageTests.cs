namespace Tests.Battle;

public class DamageTests
{
    private readonly List<string> _journal = [];

    [Fact]
    public void Damage_handlers_run_in_order_before_the_hit_is_applied_and_reported()
    {
        using var game = new HeadlessGame();
        Damageable_Health unit = Make(30);
        unit.DamageValidation.AddHandler(5, args => args.Damage = 0);
        unit.DamageValidation.AddHandler(0, args =>
        {
            args.Damage *= 5;
            args.Handle();
        });
        Assert.Throws<ArgumentException>(() => unit.DamageValidation.AddHandler(0, _ => { }));

        unit.TakeDamage(new DamageArgs(10, default));
        unit.TakeDamage(new DamageArgs(10, default));
        unit.Kill();
        Assert.Equal(["health 30 to 0", "taken 30", "killed by 30", "taken 0"], _journal);
    }

    [Theory]
    [InlineData(true, false, 10, 100, 1)]       // immortal: never below 1
    [InlineData(true, false, 10, 4, 6)]
    [InlineData(false, true, 10, 100, 10)]      // invulnerable
    public void Immortal_units_keep_1_health_and_invulnerable_units_lose_none(bool isImmortal, bool isInvulnerable, float health, float damage, float left)
    {
        using var game = new HeadlessGame();
        Damageable_Health unit = Make(health);
        if (isImmortal)
            unit.ImmortalityActivator.Activate(1);
        if (isInvulnerable)
            unit.InvulnerabilityActivator.Activate(1);
        unit.TakeDamage(new DamageArgs(damage, default));
        Assert.Equal(left, unit.CurrentHealth);
        Assert.Throws<ArgumentOutOfRangeException>("Damage", () => unit.TakeDamage(new DamageArgs(-1, default)));
    }

    [Fact]
    public void Healing_revives_the_dead_and_removes_health_above_the_maximum()
    {
        using var game = new HeadlessGame();
        Damageable_Health unit = Make(100);
        unit.Kill();
        unit.Healed += args => _journal.Add($"healed {args.HealAmount}{(args.IsResurrected ? ", alive again" : "")}");
        unit.Heal(10, null);
        unit.ExtraMaxHealthAdder["armour"] = 50;
        unit.Heal(500, null);
        unit.ExtraMaxHealthAdder.Remove("armour");
        unit.Heal(-5, null);
        Assert.Equal(150, unit.CurrentHealth);
        unit.HealPercentage(-1, null);
        Assert.Equal(100, unit.CurrentHealth);
        Assert.Equal(["killed by nothing", "healed 10, alive again", "health 0 to 10", "healed 140", "health 10 to 150", "healed 0", "health 150 to 150", "healed -50", "health 150 to 100"], _journal);
    }

    private Damageable_Health Make(float health)
    {
        SceneObject unit = Template.Of("unit", o => o.Add(new Damageable_Health { StartHealth = health })).Instantiate();
        Damageable_Health damageable = unit.Get<Damageable_Health>()!;
        damageable.HealthChanged += args => _journal.Add($"health {args.OldValue} to {args.NewValue}");
        damageable.DamageTaken += args => _journal.Add($"taken {args.Damage}");
        damageable.Killed += args => _journal.Add($"killed by {args.DamageArgs?.Damage.ToString(System.Globalization.CultureInfo.InvariantCulture) ?? "nothing"}");
        return damageable;
    }
}
