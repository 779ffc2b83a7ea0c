namespace Engine.UI;

/// <summary>Values that an interface element inherits from its parents.</summary>
internal record struct InheritedValues
{
    public float Alpha;
    public bool CatchesPointer;

    /// <summary>Distance that a pressed button has moved its content down, in canvas units.</summary>
    public float Drop;

    /// <summary>Visible part of the screen inside a scroll view, in pixels from the lower left corner.</summary>
    public Rect Window;

    /// <summary>Width of the soft edges of the scroll view: left and right if positive, top and bottom if negative.</summary>
    public float Fade { get; set; }

    public static InheritedValues None => new()
    {
        Alpha = 1,
        CatchesPointer = true,
        Window = new Rect(-1e6f, -1e6f, 2e6f, 2e6f),
    };
}
