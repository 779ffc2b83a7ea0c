namespace Engine.Render;

/// <summary>An orthographic view of the scene along the object's forward direction.</summary>
/// <remarks>Screen positions are in pixels from the lower left corner of the window, y up.</remarks>
public abstract class Lens : Component
{
    /// <summary>Half of the visible height in units. The width follows the window's aspect ratio.</summary>
    public float HalfHeight { get; set; } = 34;

    /// <summary>Objects farther away are not drawn.</summary>
    public float FarClip { get; set; } = 300;

    public float HalfWidth => HalfHeight * Window.X / Window.Y;

    public float PixelsPerUnit => Window.Y / (2 * HalfHeight);

    private static Vector2 Window => new(Game.Current.Window.Width, Game.Current.Window.Height);

    /// <summary>Converts a world position to a screen position.</summary>
    public Vector2 ToScreen(Vector3 world)
    {
        Vector3 direction = world - Transform.Position;
        return (Window / 2) + (new Vector2(Vector3.Dot(direction, Transform.Right), Vector3.Dot(direction, Transform.Up)) * PixelsPerUnit);
    }

    /// <summary>Returns true if a box may be in view. Tests the sphere around the box.</summary>
    public bool Shows(Bounds box)
    {
        Vector2 fromMiddle = Vector2.Abs(ToScreen(box.Center) - (Window / 2));
        float radius = box.Extents.Length() * PixelsPerUnit;
        return fromMiddle.X <= (Window.X / 2) + radius && fromMiddle.Y <= (Window.Y / 2) + radius;
    }

    /// <summary>Returns the start of the line of sight through a screen position. Its direction is the camera's forward direction.</summary>
    public Vector3 ToWorld(Vector2 screen)
    {
        Vector2 direction = (screen - (Window / 2)) / PixelsPerUnit;
        return Transform.Position + (Transform.Right * direction.X) + (Transform.Up * direction.Y);
    }

    /// <summary>Returns the point of a horizontal plane at a screen position. If the view is parallel to the plane, returns the start of the line of sight.</summary>
    public Vector3 ToGround(Vector2 screen, float height)
    {
        Vector3 start = ToWorld(screen), forward = Transform.Forward;
        return MathF.Abs(forward.Y) < 0.001f ? start with { Y = height } : start + (forward * ((height - start.Y) / forward.Y));
    }
}
