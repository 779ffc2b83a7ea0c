/// <summary>Templates that battles create instances of.</summary>
public static class BattleTemplates
{
    /// <summary>All kinds of enemies, by id.</summary>
    public static IReadOnlyList<Template> Enemies =>
    [
        Zombies.Walker, Zombies.Runner, Zombies.Claw, Zombies.Long, Zombies.Raptor, Zombies.Stabber, Spitters.Spitter, Spitters.Squidling,
        Bombs.BombBug, Bombs.Fat, Worms.Biting, Worms.Spraying, Spitters.BugTurret, Crabs.Red, Crabs.Green, Giants.ShieldGiant, Giants.Brute,
        Bosses.Spitter, Bosses.Worm, Bosses.Squid, Bosses.Brute,
    ];

    public static PrefabManager Holder => new()
    {
        healthBarSlider = HealthBars.Unit,
        targetIndicator = AimMarks.Line,
        zoneIndicator = AimMarks.Cone,
        enemies = Enemies,
    };
}
