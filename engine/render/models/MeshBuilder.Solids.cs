namespace Engine.Render.Models;

public sealed partial class MeshBuilder
{
    /// <summary>A box with chamfered edges.</summary>
    /// <param name="center">Centre, before it leans.</param>
    /// <param name="size">Lengths of the edges.</param>
    /// <param name="bevel">Width of the chamfers.</param>
    /// <param name="taper">Scale of the top, in x and z.</param>
    /// <param name="lean">Offset of the top, in x and z.</param>
    public void Box(Vector3 center, Vector3 size, float bevel = 0.12f, Vector2? taper = null, Vector2? lean = null)
    {
        for (_level = Near; _level <= Cast; _level++)
            BoxOfThisLevel(center, size, bevel, taper ?? Vector2.One, lean ?? Vector2.Zero);
        _level = Near;
    }

    public void Box(float x, float y, float z, float width, float height, float depth, float bevel = 0.12f) =>
        Box(new Vector3(x, y, z), new Vector3(width, height, depth), bevel);

    /// <summary>A surface over a row of cross-sections.</summary>
    /// <param name="rings">Cross-sections from one end to the other.</param>
    /// <param name="sides">Number of corners of each ring.</param>
    /// <param name="side">Direction of a ring's width.</param>
    /// <param name="deep">Direction of a ring's depth.</param>
    /// <param name="turn">Rotation of the corners, as a share of a side.</param>
    /// <param name="rough">Max random offset of the corners, as a share of the radius.</param>
    /// <param name="axis">
    /// With an axis, rings that go back along it make an inner surface, for bowls and mouths. Write the outer profile upwards
    /// first, then the inner one downwards. Without an axis, the body is solid.
    /// </param>
    /// <param name="isOpen">Leaves the ends open, for example for hoops around a barrel.</param>
    public void Loft(ReadOnlySpan<Ring> rings, int sides, Vector3 side, Vector3 deep, float turn = 0, float rough = 0, Vector3? axis = null, bool isOpen = false)
    {
        float radius = 0;
        foreach (ref readonly Ring ring in rings)
            radius = MathF.Max(radius, MathF.Max(ring.Wide, ring.Deep));
        for (_level = Near; _level <= Cast; _level++)
        {
            int ownSides = _level == Near ? sides : _level == Far ? Fewer(sides, radius) : Fewer(Fewer(sides, radius), radius);
            bool hasLids = _level != Cast && !isOpen && !HasOpenEnds;
            Skin(rings, ownSides, side, deep, turn, rough, axis, hasLids, hasLids);
        }
        _level = Near;
    }

    /// <summary>An upright body. Its rings are horizontal, one above the other.</summary>
    public void Tower(int sides, params ReadOnlySpan<Ring> rings) => Loft(rings, sides, Vector3.UnitX, Vector3.UnitZ, 0.5f, 0, Vector3.UnitY);

    /// <summary>A horizontal body. Its rings are upright, one behind the other along z.</summary>
    public void Trunk(int sides, params ReadOnlySpan<Ring> rings) => Loft(rings, sides, Vector3.UnitX, Vector3.UnitY, 0.5f, 0, Vector3.UnitZ);

    /// <summary>A rotationally symmetric body, such as a wheel or a dome, from pairs of radius and height.</summary>
    public void Lathe(int sides, Vector3 at, params ReadOnlySpan<Vector2> profile)
    {
        var rings = new Ring[profile.Length];
        for (int i = 0; i < profile.Length; i++)
            rings[i] = new Ring(at + new Vector3(0, profile[i].Y, 0), profile[i].X, profile[i].X, Fill);
        Tower(sides, rings);
    }

    /// <summary>A limb between two joints, with round ends.</summary>
    public void Limb(Vector3 from, Vector3 to, float startRadius, float endRadius, int sides = 6, Paint? end = null)
    {
        Vector3 axis = Vector3.Normalize(to - from);
        Vector3 side = Vector3.Normalize(Vector3.Cross(axis, MathF.Abs(axis.Z) > 0.8f ? Vector3.UnitY : Vector3.UnitZ));
        Vector3 deep = Vector3.Cross(side, axis);
        Paint last = end ?? Fill;
        Skin(
            [
                new(from - (axis * startRadius * 0.75f), startRadius * 0.5f, startRadius * 0.5f, Fill),
                new(from, startRadius, startRadius, Fill),
                new(to, endRadius, endRadius, last),
                new(to + (axis * endRadius * 0.75f), endRadius * 0.5f, endRadius * 0.5f, last),
            ],
            sides, side, deep, 0, 0, null, true, true);
        for (_level = Far; _level <= Cast; _level++)      // a plain rod; its start is hidden in the body
        {
            Skin(
                [
                    new(from - (axis * startRadius * 0.4f), startRadius * 1.05f, startRadius * 1.05f, Fill),
                    new(to + (axis * endRadius * 0.5f), endRadius * 1.05f, endRadius * 1.05f, last),
                ],
                _level == Far ? 4 : 3, side, deep, 0.5f, 0, null, false, _level == Far);
        }
        _level = Near;
    }

    /// <summary>A straight round rod with flat ends, for barrels, pipes and axles.</summary>
    public void Rod(Vector3 from, Vector3 to, float startRadius, float endRadius, int sides = 8)
    {
        (Vector3 side, Vector3 deep) = Across(from, to);
        for (_level = Near; _level <= Cast; _level++)
        {
            int ownSides = _level == Near ? sides : startRadius < 0.15f || _level == Cast ? 3 : Fewer(sides);
            Skin(
                [new(from, startRadius, startRadius, Fill), new(to, endRadius, endRadius, Fill)],
                ownSides, side, deep, 0.5f, 0, null, _level == Near, _level == Near || (_level == Far && endRadius > 0.15f));
        }
        _level = Near;
    }

    /// <summary>A cone whose tip has its own colour, for horns, teeth and claws.</summary>
    public void Spike(Vector3 from, Vector3 tip, float radius, Paint? tipPaint = null, int sides = 4)
    {
        (Vector3 side, Vector3 deep) = Across(from, tip);
        for (_level = Near; _level <= Cast; _level++)
        {
            if (_level != Cast || radius >= 0.3f)
                Skin([new(from, radius, radius, Fill), new(tip, 0, 0, tipPaint ?? Fill)], _level == Near ? sides : 3, side, deep, 0.5f, 0, null, false, false);
        }
        _level = Near;
    }

    /// <summary>A stiff leaf: a thin diamond from root to tip, widest at <paramref name="bend"/>. In low detail it has only four triangles.</summary>
    public void Blade(Vector3 root, Vector3 bend, Vector3 tip, float width, float thickness, Paint tipPaint)
    {
        Vector3 side = Vector3.Normalize(Vector3.Cross(tip - root, Vector3.UnitY)) * width;
        Paint middle = Fill.Mix(tipPaint, 0.25f);
        for (_level = Near; _level <= Cast; _level++)
        {
            for (int half = -1; half <= 1; half += 2)
            {
                // No camera sees a leaf from below, and the shadow map needs only that side.
                if ((_level == Far && half < 0) || (_level == Cast && half > 0))
                    continue;
                Vector3 ridge = bend + (Vector3.UnitY * (half * thickness));
                Vector3 inside = bend - (Vector3.UnitY * (half * 5));
                Triangle(root, bend - side, ridge, inside, Fill, middle, middle);
                Triangle(root, ridge, bend + side, inside, Fill, middle, middle);
                Triangle(bend - side, tip, ridge, inside, middle, tipPaint, middle);
                Triangle(ridge, tip, bend + side, inside, middle, tipPaint, middle);
            }
        }
        _level = Near;
    }

    /// <summary>An ellipsoid. <paramref name="under"/> is the colour of its lower side.</summary>
    public void Ball(Vector3 center, Vector3 radius, int sides = 8, int rows = 5, Paint? under = null, float rough = 0)
    {
        float biggest = MathF.Max(radius.X, MathF.Max(radius.Y, radius.Z));
        for (_level = Near; _level <= Cast; _level++)
        {
            if (_level == Cast && biggest < 0.5f)
                continue;
            int ownRows = _level == Near ? rows : biggest < 0.52f ? 2 : rows <= 4 || _level == Cast ? 3 : rows - 2;
            int ownSides = _level == Near ? sides : biggest < 0.3f ? 3 : biggest < 0.52f ? 4 : _level == Far ? Fewer(sides) : Fewer(Fewer(sides));
            var rings = new Ring[ownRows + 1];
            for (int i = 0; i <= ownRows; i++)
            {
                float angle = MathF.PI * i / ownRows;
                float size = i == 0 || i == ownRows ? 0 : MathF.Sin(angle);
                float height = -MathF.Cos(angle);
                Paint paint = (under ?? Fill).Mix(Fill, Math.Clamp((height * 0.9f) + 0.55f, 0, 1));
                rings[i] = new Ring(center + new Vector3(0, height * radius.Y, 0), radius.X * size, radius.Z * size, paint);
            }
            Skin(rings, ownSides, Vector3.UnitX, Vector3.UnitZ, 0.5f, rough, Vector3.UnitY, false, false);
        }
        _level = Near;
    }

    /// <summary>Number of sides in the next lower detail. Large bodies keep a few sides, such as the walls of a building, because each corner is visible.</summary>
    private static int Fewer(int sides, float radius = 0) => sides <= 8 && radius > 2.5f ? sides : sides <= 4 ? 3 : sides <= 6 ? 4 : sides <= 8 ? 5 : sides * 2 / 3;

    private static (Vector3 Side, Vector3 Deep) Across(Vector3 from, Vector3 to)
    {
        Vector3 axis = Vector3.Normalize(to - from);
        Vector3 side = Vector3.Normalize(Vector3.Cross(axis, MathF.Abs(axis.Y) > 0.8f ? Vector3.UnitX : Vector3.UnitY));
        return (side, Vector3.Cross(side, axis));
    }

    private void BoxOfThisLevel(Vector3 center, Vector3 size, float bevel, Vector2 taper, Vector2 lean)
    {
        // In low detail only large boxes have chamfers.
        float biggest = MathF.Max(size.X, MathF.Max(size.Y, size.Z));
        if (_level == Cast && biggest < 0.8f)
            return;
        bool isPlain = _level == Cast || (_level == Far && (biggest < 2.4f || bevel < 0.1f));
        float cut = isPlain ? 0 : MathF.Min(bevel, 0.45f * MathF.Min(size.X, MathF.Min(size.Y, size.Z)));
        Paint edge = Fill.Lighter(EdgeLight);
        Paint face = isPlain ? Fill.Lighter(1 + ((EdgeLight - 1) * 0.3f)) : Fill;
        Vector3 middle = center + (new Vector3(lean.X, 0, lean.Y) / 2);     // the centre of a leaning box is offset

        for (int s = -1; s <= 1; s += 2)
        {
            Quad(P(s, -1, -1, 0), P(s, 1, -1, 0), P(s, 1, 1, 0), P(s, -1, 1, 0), middle, face);
            if (s > 0 || !isPlain || HasUndersides)
                Quad(P(-1, s, -1, 1), P(1, s, -1, 1), P(1, s, 1, 1), P(-1, s, 1, 1), middle, face);
            Quad(P(-1, -1, s, 2), P(1, -1, s, 2), P(1, 1, s, 2), P(-1, 1, s, 2), middle, face);
            for (int t = -1; t <= 1 && !isPlain; t += 2)
            {
                Quad(P(s, t, -1, 0), P(s, t, 1, 0), P(s, t, 1, 1), P(s, t, -1, 1), middle, edge);
                Quad(P(s, -1, t, 0), P(s, 1, t, 0), P(s, 1, t, 2), P(s, -1, t, 2), middle, edge);
                Quad(P(-1, s, t, 1), P(1, s, t, 1), P(1, s, t, 2), P(-1, s, t, 2), middle, edge);
                for (int u = -1; u <= 1; u += 2)
                    Triangle(P(s, t, u, 0), P(s, t, u, 1), P(s, t, u, 2), middle, edge, edge, edge);
            }
        }

        // A corner is shared by three faces. The one of the given axis keeps its full distance.
        Vector3 P(int x, int y, int z, int axis)
        {
            var p = new Vector3(
                x * ((size.X / 2) - (axis == 0 ? 0 : cut)),
                y * ((size.Y / 2) - (axis == 1 ? 0 : cut)),
                z * ((size.Z / 2) - (axis == 2 ? 0 : cut)));
            float up = (p.Y / size.Y) + 0.5f;
            return center + new Vector3((p.X * float.Lerp(1, taper.X, up)) + (lean.X * up), p.Y, (p.Z * float.Lerp(1, taper.Y, up)) + (lean.Y * up));
        }
    }

    private void Skin(ReadOnlySpan<Ring> rings, int sides, Vector3 side, Vector3 deep, float turn, float rough, Vector3? axis, bool hasStart, bool hasEnd)
    {
        var points = new Vector3[rings.Length * sides];
        for (int i = 0; i < rings.Length; i++)
        {
            for (int k = 0; k < sides; k++)
            {
                (float sine, float cosine) = MathF.SinCos((k + turn) * MathF.Tau / sides);
                float size = 1 + (rough > 0 ? rough * Noise() : 0);
                points[(i * sides) + k] = rings[i].Center + (side * (cosine * rings[i].Wide * size)) + (deep * (sine * rings[i].Deep * size));
            }
        }

        Vector3 along = axis ?? Vector3.Normalize(rings[^1].Center - rings[0].Center);
        for (int i = 0; i + 1 < rings.Length; i++)
        {
            Vector3 step = rings[i + 1].Center - rings[i].Center;
            if (axis is null && step.LengthSquared() > 1e-8f)
                along = Vector3.Normalize(step);
            float rise = Vector3.Dot(step, along);
            for (int k = 0; k < sides; k++)
            {
                int next = (k + 1) % sides;
                Vector3 a = points[(i * sides) + k], b = points[(i * sides) + next];
                Vector3 c = points[((i + 1) * sides) + next], d = points[((i + 1) * sides) + k];
                Vector3 lower = ((a + b) / 2) - rings[i].Center, upper = ((c + d) / 2) - rings[i + 1].Center;
                Vector3 away = lower.LengthSquared() > upper.LengthSquared() ? lower : upper;
                if (away.LengthSquared() < 1e-10f)
                    continue;
                away = Vector3.Normalize(away);
                // The profile runs along (dr, dy), and its outer side is (dy, -dr).
                Vector3 normal = (away * rise) - (along * Vector3.Dot(upper - lower, away));
                Quad(a, b, c, d, ((a + b + c + d) / 4) - (normal * 10), rings[i].Paint, rings[i].Paint, rings[i + 1].Paint, rings[i + 1].Paint);
            }
        }
        if (hasStart)
            Lid(rings[0], points.AsSpan(0, sides), axis ?? (rings[1].Center - rings[0].Center));
        if (hasEnd)
            Lid(rings[^1], points.AsSpan(points.Length - sides), -(axis ?? (rings[^1].Center - rings[^2].Center)));
    }

    /// <param name="ring">Ring at the closed end.</param>
    /// <param name="points">Corners of that ring.</param>
    /// <param name="inwards">Direction into the body.</param>
    private void Lid(in Ring ring, ReadOnlySpan<Vector3> points, Vector3 inwards)
    {
        if (ring.Wide < 0.01f || inwards.LengthSquared() < 1e-8f)
            return;
        for (int k = 0; k < points.Length; k++)
            Triangle(ring.Center, points[k], points[(k + 1) % points.Length], ring.Center + inwards, ring.Paint, ring.Paint, ring.Paint);
    }
}
