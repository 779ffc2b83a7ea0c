public readonly record struct EnemyAmount(EnemyData Enemy, int Amount);
