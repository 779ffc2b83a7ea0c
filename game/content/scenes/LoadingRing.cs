/// <summary>An open ring: turning, it says that something is going on.</summary>
public static class LoadingRing
{
    public static Icon Sign { get; } = Icon.Of("loading-ring", point => Shapes.Ring(point, 0.5f, 0.5f, 0.36f, 0.06f, 0, 0.75f));
}
