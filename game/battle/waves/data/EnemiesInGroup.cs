public readonly record struct EnemiesInGroup(EnemyData Enemy, int amount);
