namespace Engine.Render;

/// <summary>One ingredient of an effect: how many particles come, from where, how they fly and how they look. Lengths are units.</summary>
/// <remarks>Everything is meant for an effect of its natural size: the scale of the object enlarges it as a whole.</remarks>
public sealed record Emitter
{
    // How many, and when.

    /// <summary>At once, each time the effect begins.</summary>
    public int Burst { get; init; }

    /// <summary>In a second, as long as it plays.</summary>
    public float Rate { get; init; }

    /// <summary>For each unit that the object moves: trails without gaps.</summary>
    public float RatePerUnit { get; init; }

    /// <summary>Seconds until it joins in.</summary>
    public float Delay { get; init; }

    // From where, and whither. Directions are those of the object.

    public Vector3 Offset { get; init; }

    /// <summary>Particles begin anywhere within this distance.</summary>
    public float Radius { get; init; }

    /// <summary>Particles begin anywhere on a horizontal disc of this radius.</summary>
    public float Disc { get; init; }

    /// <summary>Zero: in all directions.</summary>
    public Vector3 Direction { get; init; }

    /// <summary>How far they stray from the direction: 1 is half a ball.</summary>
    public float Scatter { get; init; }

    /// <summary>Directions vary only to the left and to the right.</summary>
    public bool IsFan { get; init; }

    /// <summary>What would fly into the ground flies upwards instead.</summary>
    public bool StaysAbove { get; init; }

    public FloatRange Speed { get; init; }

    /// <summary>Distance from the emitter at which particles begin.</summary>
    public float Ahead { get; init; }

    /// <summary>The part of its speed that they lose in a second.</summary>
    public float Drag { get; init; }

    /// <summary>Pulls them down, or, below 0, lets them rise.</summary>
    public float Gravity { get; init; }

    /// <summary>Particles move with the object instead of staying behind.</summary>
    public bool StaysWithObject { get; init; }

    // How long they live, and how they look from their first moment to their last.

    public FloatRange Life { get; init; } = 1;
    public FloatRange Size { get; init; } = 1;
    public FloatRange? EndSize { get; init; }

    /// <summary>In radians.</summary>
    public FloatRange Angle { get; init; } = (0, MathF.Tau);
    public FloatRange Spin { get; init; }

    /// <summary>Above 0 they are streaks along their flight, so many seconds long.</summary>
    public float Stretch { get; init; }

    /// <summary>Particles lie on the ground.</summary>
    public bool IsFlat { get; init; }

    public SpriteShape Shape { get; init; } = SpriteShape.Glow;
    public SpriteLayer Layer { get; init; } = SpriteLayer.Smoke;

    /// <summary>0 covers what is behind, 1 only adds light.</summary>
    public float Additive { get; init; }

    /// <summary>Above 1 it begins to glow.</summary>
    public float Intensity { get; init; } = 1;
    public float? EndIntensity { get; init; }

    /// <summary>For the light parts of the picture. Its alpha is that of the whole.</summary>
    public Color Bright { get; init; } = Color.White;
    public Color? EndBright { get; init; }

    /// <summary>For the dark parts.</summary>
    public Color? Dark { get; init; }
    public Color? EndDark { get; init; }

    /// <summary>The part of their life until they are fully there.</summary>
    public float FadeIn { get; init; }

    /// <summary>What each of them leaves behind it, at that one's <see cref="Rate"/>: burning lumps that draw arcs of smoke.</summary>
    public Emitter? Wake { get; init; }
}
