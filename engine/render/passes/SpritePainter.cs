namespace Engine.Render;

/// <summary>
/// Computes the picture of one <see cref="SpriteShape"/>, for points from -1 to 1. Each point has a brightness, which
/// mixes a sprite's two colours, and an opacity. Smoke and fire are made of many small balls that are lit from the sun's
/// side, which makes the flat picture look solid.
/// </summary>
internal sealed class SpritePainter
{
    private static readonly Vector3 s_sun = Vector3.Normalize(new(-0.55f, 0.62f, 0.55f));

    private static readonly (float Foot, float Lean, float Height, float Width)[] s_flames = [(-0.06f, 0.05f, 1, 0.62f), (-0.36f, -0.06f, 0.62f, 0.5f), (0.3f, 0.06f, 0.78f, 0.52f), (0.56f, 0.05f, 0.42f, 0.42f)];

    private readonly SpriteShape _shape;
    private readonly Vector4[] _balls;

    public SpritePainter(SpriteShape shape)
    {
        _shape = shape;
        var random = new RandomNumbers((ulong)shape * 77);
        _balls = new Vector4[shape == SpriteShape.Fire ? 20 : 24];
        for (int i = 0; i < _balls.Length; i++)
        {
            float angle = i * 2.4f, distance = 0.60f * MathF.Sqrt((i + 0.5f) / _balls.Length);
            _balls[i] = new Vector4(MathF.Cos(angle) * distance, MathF.Sin(angle) * distance, random.Range(0, 0.15f), random.Range(0.22f, 0.36f));
        }
    }

    public (float Light, float Cover) Paint(Vector2 p)
    {
        float r = p.Length(), angle = MathF.Atan2(p.Y, p.X), beside = MathF.Abs(p.Y);
        switch (_shape)
        {
            case SpriteShape.Glow:
                float fade = MathF.Max(0, 1 - r);
                return (1, fade * fade * (0.55f + (0.45f * fade)));
            case SpriteShape.Shade:
                return (1, Smooth(1, 0.1f, r));
            case SpriteShape.SmokeA or SpriteShape.SmokeB or SpriteShape.Fire:
                return Balls(p, r);
            case SpriteShape.Spark:
                float width = beside / (0.05f + (0.30f * ((p.X * 0.5f) + 0.5f)));
                return (Smooth(0.7f, 0, width), Smooth(1, 0, width) * Smooth(-1, 0.6f, p.X) * Smooth(1, 0.8f, p.X));
            case SpriteShape.Flash:
                float star = (MathF.Pow(MathF.Abs(MathF.Cos((angle * 2.5f) + 0.3f)), 5) * 0.62f) + (MathF.Pow(MathF.Abs(MathF.Cos((angle * 4) + 1)), 9) * 0.42f) + 0.26f;
                return (Smooth(0.9f, 0.2f, r / star), Smooth(1, 0.35f, r / star));
            case SpriteShape.Ring:
                float off = MathF.Abs(r - 0.82f);
                return (Smooth(0.12f, 0, off), MathF.Pow(Smooth(r > 0.82f ? 0.10f : 0.34f, 0, off), 1.6f) * (0.85f + (0.15f * Wave(angle, 3))));
            case SpriteShape.Beam:
                return (Smooth(0.42f, 0.10f, beside), ((0.35f * Smooth(1, 0, beside)) + (0.65f * Smooth(0.40f, 0.12f, beside))) * Smooth(1, 0.90f, MathF.Abs(p.X)));
            case SpriteShape.SplatA or SpriteShape.SplatB:
                return Splat(p, r, angle);
            case SpriteShape.PoolA or SpriteShape.PoolB or SpriteShape.PoolC:
                return Pool(p, r, angle);
            case SpriteShape.Scorch:
                return Scorch(p, r, angle);
            case SpriteShape.Tongue:
                return Tongue(p);
            case SpriteShape.Flames:
                return Flames(p);
            case SpriteShape.Shard:
                return (p.X < 0 ? 1 : 0.35f, Smooth(0.95f, 0.88f, (MathF.Abs(p.X) * 1.9f) + (beside * 1.15f) + (0.25f * p.X * p.Y)));
            case SpriteShape.Mist:
                float mist = 0.5f + (0.25f * Wave((p.X * 5) + Wave(p.Y * 4, 1), 1)) + (0.25f * Wave((p.Y * 6) + (2 * Wave(p.X * 3, 1)), 1));
                return (mist, Smooth(1, 0.1f, r) * (0.55f + (0.45f * mist)));
            case SpriteShape.Arrow:
                float slant = p.X + (0.75f * beside);
                return (1, Smooth(0.74f, 0.66f, slant) * Smooth(0.10f, 0.18f, slant) * Smooth(0.86f, 0.80f, beside));
            case SpriteShape.Wedge:
                return Wedge(p);
            case SpriteShape.Band:
                float edge = Smooth(0.62f, 0.84f, beside) * Smooth(1, 0.92f, beside);
                return (0.4f + (0.6f * edge), (0.30f + (0.70f * edge)) * Smooth(1, 0.95f, beside));
            case SpriteShape.Dash:
                float end = new Vector2(MathF.Max(0, MathF.Abs(p.X) - 0.62f), MathF.Max(0, beside - 0.5f)).Length();
                return (Smooth(0.30f, 0.05f, end), Smooth(0.36f, 0.28f, end));
            case SpriteShape.Lava:
                return Lava(p, r, angle);
            case SpriteShape.Acid:
                return Acid(p, r, angle);
            case SpriteShape.Facet:
                float across = p.Y / MathF.Max(0.34f * (1 - MathF.Abs((p.X * 0.9f) - 0.12f)), 0.001f);
                return (across > 0.15f ? 1 : 0.35f, Smooth(1, 0.86f, MathF.Abs(across)) * Smooth(1, 0.96f, MathF.Abs(p.X)));
            case SpriteShape.Orb:
                float swirl = 0.5f + (0.5f * MathF.Sin((angle * 3) + (r * 9)));
                return (Smooth(0.5f, 0.1f, r) + (0.35f * swirl * Smooth(0.9f, 0.4f, r)), Smooth(0.95f, 0.62f, r) * (0.55f + (0.45f * Smooth(0.7f, 0.3f, r)) + (0.3f * swirl)));
            case SpriteShape.Reticle:
                float ticks = Smooth(0.06f, 0.035f, MathF.Min(MathF.Abs(p.X), beside)) * Smooth(0.50f, 0.54f, r) * Smooth(0.88f, 0.84f, r);
                float ring = MathF.Max(Smooth(0.055f, 0.025f, MathF.Abs(r - 0.86f)), Smooth(0.12f, 0.08f, r));
                return (1, MathF.Max(MathF.Max(ring, ticks), 0.07f * Smooth(0.88f, 0.84f, r)));
            case SpriteShape.Bubble:
                float shine = Smooth(0.22f, 0.08f, (p - new Vector2(-0.35f, 0.38f)).Length()), skin = MathF.Abs(r - 0.8f);
                return (MathF.Max(shine, Smooth(0.14f, 0, skin)), MathF.Max(shine, Smooth(0.16f, 0.04f, skin) + (0.25f * Smooth(0.85f, 0.8f, r))));
            case SpriteShape.Star:
                return Star(r, angle);
            default:
                return (0.6f, Drops(p, 26, 3.3f));
        }
    }

    private static (float Light, float Cover) Tongue(Vector2 p)
    {
        float height = (p.Y * 0.5f) + 0.5f, wide = 0.62f * MathF.Pow(MathF.Max(0, 1 - height), 0.75f) * MathF.Min(1, (height * 5) + 0.25f);
        float aside = MathF.Abs(p.X - (0.16f * MathF.Sin(height * 6) * height)) / MathF.Max(wide, 0.001f);
        return (Smooth(0.95f, 0.1f, aside) * (1.1f - (height * 0.75f)), Smooth(1, 0.55f, aside) * Smooth(1, 0.92f, height));
    }

    /// <summary>A small fire: four tongues of different heights that lean apart.</summary>
    private static (float Light, float Cover) Flames(Vector2 p)
    {
        float light = 0, cover = 0;
        foreach ((float foot, float lean, float height, float width) in s_flames)
        {
            float up = (p.Y + 1) / height;
            (float inner, float part) = Tongue(new Vector2((p.X - foot - (lean * up * up)) / width, up - 1));
            (light, cover) = (MathF.Max(light, inner * part), MathF.Max(cover, part));
        }
        float round = new Vector2(p.X / 0.85f, MathF.Min(0, (p.Y + 0.3f) / 0.7f)).Length();          // of the foot
        return (light, cover * Smooth(1, 0.55f, round));
    }

    /// <summary>A solid star with five points. One side of each point is darker.</summary>
    private static (float, float) Star(float r, float angle)
    {
        const float Tip = 0.92f, HalfPoint = MathF.PI / 5;
        float turn = (angle / (2 * HalfPoint)) + 0.25f, side = (turn - MathF.Round(turn)) * 2 * HalfPoint;
        Vector2 notch = 0.44f * new Vector2(MathF.Cos(HalfPoint), MathF.Sin(HalfPoint)), edge = Vector2.Normalize(notch - new Vector2(Tip, 0));
        float inside = ((Tip - (r * MathF.Cos(side))) * edge.Y) + (r * MathF.Abs(MathF.Sin(side)) * edge.X);
        return (side > 0 ? 1 : 0.45f, Smooth(0, 0.07f, inside));
    }

    private (float, float) Balls(Vector2 p, float r)
    {
        bool isFire = _shape == SpriteShape.Fire;
        float top = 0, cover = 0;
        Vector3 normal = default;
        foreach (Vector4 ball in _balls)
        {
            float dx = p.X - ball.X, dy = p.Y - ball.Y, depth = (ball.W * ball.W) - (dx * dx) - (dy * dy);
            cover = MathF.Max(cover, Smooth(1.08f, 0.80f, MathF.Sqrt((dx * dx) + (dy * dy)) / ball.W));
            if (depth <= 0)
                continue;
            // The highest ball counts most. A hard max would leave visible seams.
            float weight = MathF.Exp((MathF.Sqrt(depth) + ball.Z + (0.5f * (1 - (r * r)))) * (isFire ? 22 : 11));
            top += weight;
            normal += new Vector3(dx, dy, MathF.Sqrt(depth)) / ball.W * weight;
        }
        if (top <= 0)
            return (0.2f, cover);
        normal /= top;
        if (isFire)     // hot in the middle, cooler between the balls
            return (Math.Clamp(1.22f - (r * 0.95f), 0, 1) * (0.06f + (0.94f * MathF.Pow(normal.Z, 2.2f))), cover);
        return (0.16f + (0.84f * MathF.Max(0, (Vector3.Dot(normal, s_sun) * 0.75f) + 0.25f) * (1.05f - (0.4f * r))), cover);
    }

    /// <summary>A splash with uneven edges and some drops around it, and a light rim on the sun's side that makes it look wet.</summary>
    private (float, float) Splat(Vector2 p, float r, float angle)
    {
        float seed = (int)_shape * 3.7f;
        float edge = 0.42f + (0.10f * Wave(angle + seed, 5)) + (0.16f * MathF.Pow(MathF.Max(0, Wave(angle + (seed * 2), 7)), 3));
        float cover = Smooth(edge + 0.05f, edge - 0.03f, r);
        for (int i = 0; i < 22; i++)
        {
            float away = 0.50f + (0.42f * Hash((i * 3.1f) + seed)), size = 0.02f + (0.06f * Hash((i * 7.7f) + seed) * (1.2f - away));
            (float sin, float cos) = MathF.SinCos(Hash(i + seed) * MathF.Tau);
            float along = (p.X * cos) + (p.Y * sin) - away, across = (p.X * sin) - (p.Y * cos);
            cover = MathF.Max(cover, Smooth(1.25f, 0.8f, MathF.Sqrt((along * along / 4) + (across * across)) / size));
        }
        float rim = Smooth(edge - 0.16f, edge - 0.03f, r) * MathF.Max(0, Vector2.Dot(p / MathF.Max(r, 0.01f), new Vector2(-0.75f, 0.65f)));
        return (0.35f + (0.65f * rim) + (0.12f * Wave((p.X * 9) + (p.Y * 4), 1)), cover);
    }

    /// <summary>A round puddle with an uneven edge and a few drops.</summary>
    private (float, float) Pool(Vector2 p, float r, float angle)
    {
        float seed = (int)_shape * 2.3f;
        float edge = 0.52f + (0.09f * Wave(angle + seed, 2)) + (0.07f * Wave(angle + (seed * 3), 3)) + (0.03f * Wave(angle + seed, 7));
        float cover = Smooth(edge + 0.05f, edge - 0.05f, r);
        for (int i = 0; i < 5; i++)
        {
            (float sin, float cos) = MathF.SinCos(Hash(i + seed) * MathF.Tau);
            float away = 0.68f + (0.2f * Hash((i * 3.1f) + seed)), size = 0.03f + (0.07f * Hash((i * 7.7f) + seed));
            cover = MathF.Max(cover, Smooth(1.2f, 0.8f, (p - (new Vector2(cos, sin) * away)).Length() / size));
        }
        float rim = Smooth(edge - 0.2f, edge - 0.04f, r) * MathF.Max(0, Vector2.Dot(p / MathF.Max(r, 0.01f), new Vector2(-0.75f, 0.65f)));
        return (0.3f + (0.6f * rim), cover);
    }

    /// <summary>Burnt, cracked ground with streaks of soot around it.</summary>
    private (float, float) Scorch(Vector2 p, float r, float angle)
    {
        float grain = Wave((p.X * 23) + (2 * Wave(p.Y * 9, 1)), 1) * Wave((p.Y * 27) + (2 * Wave(p.X * 11, 1)), 1);
        float reach = 0.40f + (0.26f * Streaks(angle, 7)) + (0.20f * Streaks(angle, 23)) + (0.14f * Streaks(angle, 61));
        float soot = Smooth(1, 0.8f, (r / reach) + (0.1f * grain)) * (0.3f + (0.32f * Smooth(0.75f, 0.3f, r)));
        float edge = 0.22f + (0.12f * Streaks(angle, 9)) + (0.02f * grain), floor = Smooth(edge + 0.03f, edge - 0.03f, r);
        (float first, float second) = NearestCells(p * 1.9f, 20);
        float crack = Smooth(0.045f, 0.015f, second - first) * Smooth(0.55f, 0.3f, r);
        return ((1 - crack) * (0.8f - (0.5f * floor) + (0.15f * grain)), MathF.Max(soot + (0.22f * MathF.Max(floor, crack)), 0.45f * Drops(p, 40, 1.7f, 0.3f)));
    }

    /// <summary>Random brightness from 0 to 1 around the circle, with the given number of peaks.</summary>
    private static float Streaks(float angle, int count)
    {
        float turn = ((angle / MathF.Tau) + 1) * count, step = MathF.Floor(turn);
        return float.Lerp(Hash((step % count) + count), Hash(((step + 1) % count) + count), Smooth(0, 1, turn - step));
    }

    /// <summary>A sector of 40 degrees with its tip at the left, faint inside, with a bright border.</summary>
    private static (float, float) Wedge(Vector2 p)
    {
        float x = (p.X * 0.5f) + 0.5f, y = MathF.Abs(p.Y), r = MathF.Sqrt((x * x) + (y * y * 0.1325f)), side = (x - y) * 0.36f;
        float border = MathF.Max(Smooth(0.030f, 0.006f, side), Smooth(0.045f, 0.012f, 1 - r)), inside = Smooth(0, 0.006f, side) * Smooth(1, 0.99f, r);
        return (0.3f + (0.7f * border), inside * Smooth(0, 0.10f, x) * (0.16f + (0.16f * x) + (0.68f * border)));
    }

    /// <summary>Plates of crust on glowing lava: far apart in the middle, closed at the cold edge.</summary>
    private (float, float) Lava(Vector2 p, float r, float angle)
    {
        Vector2 bent = p + (0.028f * new Vector2(Wave(p.Y * 7, 2), Wave((p.X * 7) + 2, 2)));
        (float first, float second) = NearestCells(bent, 30);
        float inside = r / Shore(angle), heat = Smooth(1.05f, 0.05f, inside) * (0.8f + (0.2f * Wave((p.X * 4) + (2 * Wave(p.Y * 3, 1)), 1)));
        float seam = Smooth(0.028f + (0.085f * heat), 0.012f * heat, second - first), glow = Smooth(0.16f, 0, second - first);
        float light = (seam * (0.3f + (0.7f * heat))) + (0.2f * glow * heat) + (0.45f * Smooth(0.4f, 0, inside));
        return (MathF.Min(light, 1), Smooth(1.08f, 0.92f, inside + (0.5f * (first - 0.1f))));
    }

    /// <summary>Bubbles on a calm surface.</summary>
    private (float, float) Acid(Vector2 p, float r, float angle)
    {
        float edge = Shore(angle), first = NearestCells(p, 17).First;
        return (0.22f + (0.75f * Smooth(0.035f, 0, MathF.Abs(first - 0.085f))) + (0.55f * Smooth(edge - 0.12f, edge - 0.02f, r)), Smooth(edge + 0.04f, edge - 0.03f, r));
    }

    /// <summary>Returns the radius of a pool in this direction.</summary>
    private float Shore(float angle) => 0.82f + (0.07f * Wave(angle + (int)_shape, 3)) + (0.04f * Wave(angle, 7));

    /// <summary>Returns the distances to the two nearest random points.</summary>
    private (float First, float Second) NearestCells(Vector2 p, int count)
    {
        float first = 9, second = 9;
        for (int i = 0; i < count; i++)
        {
            (float sin, float cos) = MathF.SinCos((i * 2.4f) + (Hash(i + (int)_shape) * 0.7f));
            float away = 0.88f * MathF.Sqrt((i + 0.4f) / count);
            float distance = (p - (new Vector2(cos, sin) * away)).Length() * (0.85f + (0.4f * Hash(i * 5.1f)));
            if (distance < first)
                (first, second) = (distance, first);
            else if (distance < second)
                second = distance;
        }
        return (first, second);
    }

    private static float Drops(Vector2 p, int count, float seed, float scale = 1)
    {
        float cover = 0;
        for (int i = 0; i < count; i++)
        {
            (float sin, float cos) = MathF.SinCos(Hash(i + seed) * MathF.Tau);
            float away = 0.9f * MathF.Sqrt(Hash((i * 3.1f) + seed)), size = scale * (0.035f + (0.07f * Hash(i * 7.7f)));
            cover = MathF.Max(cover, Smooth(1.2f, 0.8f, (p - (new Vector2(cos, sin) * away)).Length() / size));
        }
        return cover;
    }

    /// <summary>Smoothstep: 0 at <paramref name="from"/>, 1 at <paramref name="to"/>. The range may be reversed.</summary>
    private static float Smooth(float from, float to, float x)
    {
        float t = Math.Clamp((x - from) / (to - from), 0, 1);
        return t * t * (3 - (2 * t));
    }

    private static float Wave(float a, float n) => MathF.Sin((a * n) + (1.3f * MathF.Sin((a * (n - 1)) + n)));

    private static float Hash(float n)
    {
        float s = MathF.Sin(n * 127.1f) * 43758.547f;
        return s - MathF.Floor(s);
    }
}
