/// <summary>An open ring: turning, it says that something is going on.</summary>
public static class LoadingRing
{
    public static Icon Sign { get; } = Icon.Of("loading-ring", point => Shapes.Ring(point, 50, 50, 38, 6, 0, 0.75f));
}
