namespace Orvane.Utils;

public static partial class Math
{
    /// <summary>Returns -1 or 1 at random.</summary>
    public static float RandomSign => Game.Current.Random.Range(1, 3) == 1 ? -1 : 1;
}
