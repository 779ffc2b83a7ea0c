/// <summary>Item whose panel shows the damage per second beside the damage per hit.</summary>
public interface IHitRate
{
    /// <summary>Returns the typical number of hits per second in a crowd.</summary>
    float HitsPerSecond(int level);
}
