/// <summary>The plane that all units walk on.</summary>
public static class GroundPlane
{
    /// <summary>Y coordinate of every ground, in world units.</summary>
    public const float Height = 10.5f;
}
