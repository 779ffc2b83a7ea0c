/// <summary>Item whose panel shows the damage per second beside the damage per hit.</summary>
public interface IDamageDealer
{
    /// <summary>Returns the typical damage per second in a crowd. 0: the item deals none.</summary>
    float DamagePerSecond(int level);
}
