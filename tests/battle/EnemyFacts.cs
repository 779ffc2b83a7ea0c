namespace Tests;

/// <summary>What weapons have done to an enemy.</summary>
public static class EnemyFacts
{
    public static float Lost(this Enemy enemy) => enemy.Stats.MaxHealth - enemy.Stats.Health;

    /// <summary>By a shock or by frost.</summary>
    public static bool IsHeld(this Enemy enemy) => enemy.BehaviourDisabler.IsActive;
}
