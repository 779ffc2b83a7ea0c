namespace Engine.Render.Models;

public sealed partial class MeshBuilder
{
    /// <summary>An arch along z, for huts, hangars and awnings.</summary>
    /// <param name="at">Centre of the floor.</param>
    /// <param name="halfWidth">Half of the outer width.</param>
    /// <param name="height">Outer height.</param>
    /// <param name="length">Length along z.</param>
    /// <param name="steps">Number of flat segments.</param>
    /// <param name="thickness">Thickness of the shell, which is open at both ends. 0: a solid body with end walls.</param>
    /// <param name="wall">Paint of both ends.</param>
    public void Arch(Vector3 at, float halfWidth, float height, float length, int steps = 8, float thickness = 0, Paint? wall = null)
    {
        Vector3 axis = at - Vector3.UnitY;
        Paint end = wall ?? Fill;
        for (_level = Near; _level <= Cast; _level++)
        {
            int ownSteps = _level == Near ? steps : _level == Far ? Math.Max(4, steps * 2 / 3) : 4;
            for (int i = 0; i < ownSteps; i++)
            {
                Vector3 a = Point(i, ownSteps, 0), b = Point(i + 1, ownSteps, 0);
                Vector3 innerA = Point(i, ownSteps, thickness), innerB = Point(i + 1, ownSteps, thickness);
                Vector3 half = Vector3.UnitZ * (length / 2);
                Quad(a - half, b - half, b + half, a + half, axis, Fill);
                foreach (Vector3 side in (ReadOnlySpan<Vector3>)[-half, half])
                {
                    if (thickness > 0)
                        Quad(a + side, b + side, innerB + side, innerA + side, at, end);
                    else
                        Triangle(at + side, a + side, b + side, at, end, end, end);
                }
                if (thickness > 0 && _level != Cast)
                    Quad(innerA - half, innerB - half, innerB + half, innerA + half, a + b - axis, Fill.Lighter(0.55f));
            }
        }
        _level = Near;

        // Slightly squarer than a circle, for more room and a clearer outline.
        Vector3 Point(int step, int of, float inset)
        {
            (float sine, float cosine) = MathF.SinCos(MathF.PI * step / of);
            float x = MathF.Sign(cosine) * MathF.Pow(MathF.Abs(cosine), 0.8f), y = MathF.Pow(MathF.Max(sine, 0), 0.8f);
            return at + new Vector3(x * (halfWidth - inset), y * (height - inset), 0);
        }
    }

    /// <summary>A flat ring with a hole, which a <see cref="Lathe"/> would close.</summary>
    /// <param name="sides">Number of corners.</param>
    /// <param name="at">Centre of the lower side.</param>
    /// <param name="outer">Outer radius.</param>
    /// <param name="inner">Radius of the hole.</param>
    /// <param name="height">Height along y.</param>
    /// <param name="inside">Paint at the lower edge of the hole.</param>
    public void Hoop(int sides, Vector3 at, float outer, float inner, float height, Paint? inside = null)
    {
        Vector3 top = at + new Vector3(0, height, 0);
        for (_level = Near; _level <= Cast; _level++)
        {
            Skin(
                [new(at, outer, outer, Fill), new(top, outer, outer, Fill), new(top, inner, inner, Fill), new(at, inner, inner, inside ?? Fill)],
                _level == Near ? sides : Fewer(sides, outer), Vector3.UnitX, Vector3.UnitZ, 0.5f, 0, Vector3.UnitY, false, false);
        }
        _level = Near;
    }

    /// <summary>A flat floor of many slabs with slightly different colours. It casts no shadow.</summary>
    /// <remarks>Ambient occlusion is stored per vertex, so a floor of one piece could not be darkened around the objects on it.</remarks>
    /// <param name="at">Centre of the floor.</param>
    /// <param name="radius">Distance from the centre to the corners.</param>
    /// <param name="corners">Number of corners.</param>
    /// <param name="rows">Number of rows from the centre to the border.</param>
    /// <param name="slabs">Slabs per side in the outermost row.</param>
    /// <param name="variation">Max deviation of the colours, as a share of the paint.</param>
    public void Paving(Vector3 at, float radius, int corners, int rows, int slabs, float variation)
    {
        for (_level = Near; _level < Cast; _level++)
        {
            for (int row = 0; row < rows; row++)
            {
                float inner = radius * row / rows, outer = radius * (row + 1) / rows;
                int count = corners * Math.Max(1, (int)MathF.Round(slabs * (row + 0.7f) / rows));
                for (int i = 0; i < count; i++)
                {
                    Vector3 from = OnBorder(i, count), to = OnBorder(i + 1, count);
                    Quad(at + (from * inner), at + (from * outer), at + (to * outer), at + (to * inner), at - Vector3.UnitY, Fill.Lighter(1 + (variation * Noise())));
                }
            }
        }
        _level = Near;

        Vector3 OnBorder(int index, int count)
        {
            (int corner, int rest) = Math.DivRem(index * corners, count);
            return Vector3.Lerp(Corner(corner), Corner(corner + 1), (float)rest / count);
        }

        Vector3 Corner(int index)
        {
            (float sine, float cosine) = MathF.SinCos((index + 0.5f) * MathF.Tau / corners);
            return new Vector3(cosine, 0, sine);
        }
    }

    /// <summary>A bent pipe, made of rods with balls at the bends.</summary>
    public void Pipe(float radius, int sides, params ReadOnlySpan<Vector3> path)
    {
        for (int i = 0; i + 1 < path.Length; i++)
        {
            Rod(path[i], path[i + 1], radius, radius, sides);
            if (i > 0)
                Ball(path[i], new Vector3(radius * 1.12f), sides, 4);
        }
    }
}
