namespace Engine.UI;

/// <summary>What an object of the interface takes over from those above it.</summary>
internal record struct Surroundings
{
    public float Alpha;
    public bool CatchesPointer;

    /// <summary>How far the face of a button has sunk with all that is on it, in canvas units.</summary>
    public float Drop;

    /// <summary>The part of the screen that is seen through a scrolling view, in pixels from the lower left corner.</summary>
    public Rect Window;

    /// <summary>The width of the window's soft ends: left and right if positive, above and below if negative.</summary>
    public float Fade { get; set; }

    public static Surroundings None => new()
    {
        Alpha = 1,
        CatchesPointer = true,
        Window = new Rect(-1e6f, -1e6f, 2e6f, 2e6f),
    };
}
