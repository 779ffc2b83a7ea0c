namespace Engine.Render;

/// <summary>A view of the scene along its object's forward direction, without perspective.</summary>
/// <remarks>Points on the screen are in pixels of the window, from its lower left corner: y points up, as in the world.</remarks>
public abstract class Lens : Component
{
    /// <summary>Half of what the window shows from bottom to top, in units. The width follows the window's shape.</summary>
    public float HalfHeight { get; set; } = 34;

    /// <summary>Nothing farther away is drawn.</summary>
    public float FarClip { get; set; } = 300;

    public float HalfWidth => HalfHeight * Window.X / Window.Y;

    public float PixelsPerUnit => Window.Y / (2 * HalfHeight);

    private static Vector2 Window => new(Game.Current.Window.Width, Game.Current.Window.Height);

    /// <summary>Where in the window a point of the world is seen.</summary>
    public Vector2 ToScreen(Vector3 world)
    {
        Vector3 direction = world - Transform.Position;
        return (Window / 2) + (new Vector2(Vector3.Dot(direction, Transform.Right), Vector3.Dot(direction, Transform.Up)) * PixelsPerUnit);
    }

    /// <summary>Returns whether a box is at least partly in view. Tests the sphere around the box.</summary>
    public bool Shows(Bounds box)
    {
        Vector2 fromMiddle = Vector2.Abs(ToScreen(box.Center) - (Window / 2));
        float radius = box.Extents.Length() * PixelsPerUnit;
        return fromMiddle.X <= (Window.X / 2) + radius && fromMiddle.Y <= (Window.Y / 2) + radius;
    }

    /// <summary>Where the line of sight through a point of the window begins. It runs along the camera's forward direction.</summary>
    public Vector3 ToWorld(Vector2 screen)
    {
        Vector2 direction = (screen - (Window / 2)) / PixelsPerUnit;
        return Transform.Position + (Transform.Right * direction.X) + (Transform.Up * direction.Y);
    }

    /// <summary>The point of a level plane that is seen there. Looking along the plane one never meets it: then the nearest point of sight.</summary>
    public Vector3 ToGround(Vector2 screen, float height)
    {
        Vector3 start = ToWorld(screen), forward = Transform.Forward;
        return MathF.Abs(forward.Y) < 0.001f ? start with { Y = height } : start + (forward * ((height - start.Y) / forward.Y));
    }
}
