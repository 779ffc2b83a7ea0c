namespace Engine.Render;

/// <summary>One kind of particle in an effect: number, start, movement and look. Lengths are units.</summary>
/// <remarks>Values are for an object with scale 1. The scale enlarges the whole effect.</remarks>
public sealed record Emitter
{
    // Number and time.

    /// <summary>Particles at each start of the effect.</summary>
    public int Burst { get; init; }

    /// <summary>Particles per second.</summary>
    public float Rate { get; init; }

    /// <summary>Particles per unit that the object moves, for trails without gaps.</summary>
    public float RatePerUnit { get; init; }

    /// <summary>Seconds until the first particle.</summary>
    public float Delay { get; init; }

    // Start position and direction, in the object's local space.

    public Vector3 Offset { get; init; }

    /// <summary>Radius of the sphere in which particles start.</summary>
    public float Radius { get; init; }

    /// <summary>Radius of the horizontal disc on which particles start.</summary>
    public float Disc { get; init; }

    /// <summary>Direction of the movement. Zero: all directions.</summary>
    public Vector3 Direction { get; init; }

    /// <summary>Deviation from the direction. 1 covers a hemisphere.</summary>
    public float Scatter { get; init; }

    /// <summary>Deviates only to the left and right.</summary>
    public bool IsFan { get; init; }

    /// <summary>Reflects downward directions upwards.</summary>
    public bool StaysAbove { get; init; }

    public FloatRange Speed { get; init; }

    /// <summary>Distance from the emitter at which particles start.</summary>
    public float Ahead { get; init; }

    /// <summary>How fast particles slow down: after 1 / Drag seconds, 37 % of the speed is left.</summary>
    public float Drag { get; init; }

    /// <summary>Downward acceleration. Below 0 particles rise.</summary>
    public float Gravity { get; init; }

    /// <summary>Moves particles with the object.</summary>
    public bool StaysWithObject { get; init; }

    // Lifetime, and look from the start to the end.

    public FloatRange Life { get; init; } = 1;
    public FloatRange Size { get; init; } = 1;
    public FloatRange? EndSize { get; init; }

    /// <summary>Rotation in radians.</summary>
    public FloatRange Angle { get; init; } = (0, MathF.Tau);
    public FloatRange Spin { get; init; }

    /// <summary>Length of streaks along the movement, given as seconds of movement. 0: no streaks. Flat ones lie along the ground.</summary>
    public float Stretch { get; init; }

    /// <summary>Draws particles flat on the ground.</summary>
    public bool IsFlat { get; init; }

    public SpriteShape Shape { get; init; } = SpriteShape.Glow;
    public SpriteLayer Layer { get; init; } = SpriteLayer.Smoke;

    /// <summary>0: covers what is behind; 1: only adds light.</summary>
    public float Additive { get; init; }

    /// <summary>Brightness. Above 1 particles glow.</summary>
    public float Intensity { get; init; } = 1;
    public float? EndIntensity { get; init; }

    /// <summary>Colour of the light parts of the picture. Its alpha applies to the whole.</summary>
    public Color Bright { get; init; } = Color.White;
    public Color? EndBright { get; init; }

    /// <summary>Colour of the dark parts.</summary>
    public Color? Dark { get; init; }
    public Color? EndDark { get; init; }

    /// <summary>Share of the lifetime that the fade-in takes.</summary>
    public float FadeIn { get; init; }

    /// <summary>Particles that each particle emits at their <see cref="Rate"/>, for example smoke behind burning debris.</summary>
    public Emitter? Wake { get; init; }
}
