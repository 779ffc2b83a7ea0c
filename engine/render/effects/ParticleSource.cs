namespace Engine.Render;

/// <summary>Run-time state of an <see cref="Emitter"/>.</summary>
internal sealed class ParticleSource(Emitter emitter, int wake)
{
    private readonly uint _bright = emitter.Bright.Pack();
    private readonly uint _endBright = (emitter.EndBright ?? emitter.Bright.Fade(0)).Pack();
    private readonly uint _dark = (emitter.Dark ?? emitter.Bright).Pack();
    private readonly uint _endDark = (emitter.EndDark ?? emitter.Dark ?? emitter.EndBright ?? emitter.Bright).Pack();

    public Emitter Emitter { get; } = emitter;

    /// <summary>Index of the source for the particles that its particles emit, or -1.</summary>
    public int Wake { get; } = wake;

    /// <summary>Fraction of the next particle to emit.</summary>
    public float Due { get; set; }

    public bool HasBurst { get; set; }

    public Particle Make(RandomNumbers random, int index, Vector3 position, Quaternion turn, float scale)
    {
        Vector3 ball = AnyDirection(random);
        if (Emitter.IsFan)
            ball = new Vector3(ball.X, 0, 0);
        Vector3 direction = Emitter.Direction == Vector3.Zero ? ball : Emitter.Direction + (ball * Emitter.Scatter);
        direction = Vector3.Transform(direction, turn);
        if (Emitter.StaysAbove)
            direction.Y = MathF.Abs(direction.Y);
        direction = direction.LengthSquared() > 1e-6f ? Vector3.Normalize(direction) : Vector3.UnitY;
        Vector3 start = Vector3.Transform(Emitter.Offset, turn) + (direction * Emitter.Ahead);
        if (Emitter.Radius > 0)
            start += AnyDirection(random) * (Emitter.Radius * MathF.Cbrt(random.Value));
        if (Emitter.Disc > 0)
        {
            (float sin, float cos) = MathF.SinCos(random.Range(0, MathF.Tau));
            start += new Vector3(cos, 0, sin) * (Emitter.Disc * MathF.Sqrt(random.Value));
        }

        float size = Emitter.Size.Pick(random);
        return new Particle
        {
            Source = index,
            Position = position + (start * scale),
            Velocity = direction * (Emitter.Speed.Pick(random) * scale),
            Life = MathF.Max(Emitter.Life.Pick(random), 0.001f),
            Size = size * scale,
            EndSize = (Emitter.EndSize?.Pick(random) ?? size) * scale,
            Angle = Emitter.Stretch > 0 ? 0 : Emitter.Angle.Pick(random),
            Spin = Emitter.Spin.Pick(random),
        };
    }

    public void Move(ref Particle particle, float seconds, float floor)
    {
        particle.Velocity *= 1 / (1 + (Emitter.Drag * seconds));
        particle.Velocity.Y -= Emitter.Gravity * seconds;
        particle.Position += particle.Velocity * seconds;
        particle.Angle += particle.Spin * seconds;
        if (particle.Position.Y < floor && particle.Velocity.Y < 0)
        {
            particle.Position.Y = floor;
            particle.Velocity = new Vector3(particle.Velocity.X, -particle.Velocity.Y * 0.5f, particle.Velocity.Z) * 0.4f;
        }
    }

    public void Draw(IDrawList list, in Particle particle, Vector3 shift)
    {
        float age = particle.Age / particle.Life, grown = 1 - ((1 - age) * (1 - age));
        float size = float.Lerp(particle.Size, particle.EndSize, grown);
        uint bright = Mix(_bright, _endBright, age);
        if (age < Emitter.FadeIn)
            bright = (bright & 0xFFFFFF) | ((uint)((bright >> 24) * age / Emitter.FadeIn) << 24);

        Vector3 x, y;
        if (Emitter.Stretch > 0)
        {
            // Along the movement as seen by the viewer, or along the ground.
            Vector3 forward = Emitter.IsFlat ? -Vector3.UnitY : Vector3.Cross(list.Right, list.Up), direction = particle.Velocity - (forward * Vector3.Dot(particle.Velocity, forward));
            float speed = MathF.Max(direction.Length(), 0.01f);
            x = direction / speed * MathF.Max(size, speed * Emitter.Stretch);
            y = Vector3.Cross(direction / speed, forward) * size;
            if (Emitter.Shape is SpriteShape.Tongue or SpriteShape.Flames)
                (x, y) = (-y, x);           // their tips are at the top of the picture
        }
        else
        {
            (float sin, float cos) = MathF.SinCos(particle.Angle);
            (Vector3 right, Vector3 up) = Emitter.IsFlat ? (Vector3.UnitX, Vector3.UnitZ) : (list.Right, list.Up);
            x = ((right * cos) + (up * sin)) * size;
            y = ((up * cos) - (right * sin)) * size;
        }
        list.Add(Emitter.Layer, new Sprite
        {
            Center = particle.Position + shift,
            Shape = Emitter.Shape,
            AxisX = x,
            AxisY = y,
            Additive = Emitter.Additive,
            Intensity = float.Lerp(Emitter.Intensity, Emitter.EndIntensity ?? Emitter.Intensity, age),
            Bright = bright,
            Dark = Mix(_dark, _endDark, age),
        });
    }

    private static Vector3 AnyDirection(RandomNumbers random)
    {
        float y = random.Range(-1f, 1f), flat = MathF.Sqrt(1 - (y * y));
        (float sin, float cos) = MathF.SinCos(random.Range(0, MathF.Tau));
        return new Vector3(flat * cos, y, flat * sin);
    }

    private static uint Mix(uint from, uint to, float share)
    {
        uint k = (uint)(share * 256), rest = 256 - k;
        uint redAndBlue = (((from & 0xFF00FF) * rest) + ((to & 0xFF00FF) * k)) >> 8;
        uint greenAndAlpha = ((from >> 8 & 0xFF00FF) * rest) + ((to >> 8 & 0xFF00FF) * k);
        return (redAndBlue & 0xFF00FF) | (greenAndAlpha & 0xFF00FF00);
    }
}
