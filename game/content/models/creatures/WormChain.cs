/// <summary>
/// Body of worms: a chain of rings from the tail to the head. Each ring continues in its own direction, so there are no gaps.
/// Ring 0 is the head.
/// </summary>
/// <param name="Rings">Number of rings.</param>
/// <param name="RestHeight">Height at which the rings are modelled.</param>
/// <param name="RestStep">Distance at which the rings are modelled.</param>
/// <param name="Step">Distance between two rings while crawling.</param>
/// <param name="Radius">Radius of a ring, which keeps the body above the ground.</param>
/// <param name="Steep">Steepness of the neck in degrees.</param>
/// <param name="Neck">Index of the steepest ring.</param>
/// <param name="Width">Number of rings on each side of it that are also raised.</param>
/// <param name="Nod">Downward angle of the head.</param>
/// <param name="Front">Z coordinate of the head.</param>
public readonly record struct WormChain(int Rings, float RestHeight, float RestStep, float Step, float Radius, float Steep, float Neck,
    float Width, float Nod, float Front)
{
    private const float Radian = MathF.PI / 180;

    /// <summary>Strength of the sideways curves.</summary>
    public float Wave { get; init; } = 1;

    /// <summary>Strength of the vertical movement while crawling.</summary>
    public float Creep { get; init; } = 1;

    /// <summary>Sideways curl in degrees.</summary>
    public float Curl { get; init; }

    /// <summary>1: lies flat on the ground.</summary>
    public float Flat { get; init; }

    /// <summary>Rotation of the rings around the body.</summary>
    public float Spin { get; init; }

    public void Apply(Pose pose, float angle)
    {
        Vector3 at = default;
        for (int i = Rings - 1; i >= 0; i--)
        {
            float tail = i / (Rings - 1f);
            float size = 1.12f - 0.55f * tail * tail;
            float bell = MathF.Max(0, 1 - MathF.Abs(i - Neck) / Width);
            float rise = Steep * MathF.Sqrt(bell) * (1 - Flat);
            float creep = rise > 0 ? 0 : Creep * 20 * MathF.Cos(2 * angle - i * 1.1f);
            float pitch = i == 0 ? -Nod * (1 - Flat) : rise + creep;
            float yaw = 24 * Wave * MathF.Sin(angle - i * 0.75f) * (0.35f + tail) + Curl * (0.5f - tail);

            (float yawSine, float yawCosine) = MathF.SinCos(yaw * Radian);
            (float pitchSine, float pitchCosine) = MathF.SinCos((i == 0 ? rise * 0.5f : pitch) * Radian);
            if (i < Rings - 1)
                at += new Vector3(yawSine * pitchCosine, pitchSine, yawCosine * pitchCosine) * (Step * size * (i == 0 ? 0.84f : 1));
            at.Y = MathF.Max(at.Y, Radius * size);
            pose.Shift[i] = at;
            pose.Set(i, -pitch, yaw, Spin * (0.6f + 0.4f * MathF.Sin(i * 1.7f)));
            pose.Size[i] = size;
        }

        Vector3 back = new(-pose.Shift[0].X * 0.6f, 0, Front - pose.Shift[0].Z);
        for (int i = 0; i < Rings; i++)
            pose.Shift[i] += back - new Vector3(0, RestHeight, -i * RestStep);
    }

    /// <summary>Applies the pose of a falling worm, which lowers its neck and curls up on its side.</summary>
    /// <param name="pose">Pose to change.</param>
    /// <param name="fall">0: standing. 1: lying.</param>
    public void ApplyFall(Pose pose, float fall)
    {
        WormChain lying = this with
        {
            Flat = fall,
            Creep = 1 - fall,
            Wave = 1 - 0.5f * fall,
            Curl = 130 * fall,
            Spin = -75 * fall,
            Front = Front - fall * Step * 1.4f,
        };
        lying.Apply(pose, 0.6f);
    }
}
