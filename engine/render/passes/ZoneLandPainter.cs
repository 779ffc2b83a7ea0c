using Raylib_cs;

namespace Engine.Render;

/// <summary>Paints areas of a <see cref="ZoneLand"/>.</summary>
internal sealed class ZoneLandPainter(ScreenQuad quad)
{
    private const int MaxCraters = 18;

    /// <summary>Width of a tile in pixels.</summary>
    private const int Tile = 128;

    // The land is changed up to this distance: in radii of a zone or crater, and in units beside a trail.
    private const float ZoneReach = 1.5f, CraterReach = 3.6f, TrailReach = 6;

    /// <summary>Units up to which the ground takes light from other ground.</summary>
    private const float ShadowReach = 10;

    private readonly Vector4[] _vectors = new Vector4[ZoneLand.MaxTrails];

    /// <param name="ground">The ground with the land.</param>
    /// <param name="sunDirection">Direction towards the sun.</param>
    /// <param name="map">Left and near edge in the world, then 1 / size.</param>
    /// <param name="width">Width of the picture in pixels.</param>
    public PaintedTexture Paint(Ground ground, Vector3 sunDirection, Vector4 map, int width)
    {
        Surface surface = ground.Surface;
        Vector4[] zones = [.. ground.Land!.Zones.OrderBy(zone => zone.Owner).Take(ZoneLand.MaxZones).Select(zone => new Vector4(zone.Place, (float)zone.Owner))];
        Vector4[] trails = [.. ground.Land.Trails.Take(ZoneLand.MaxTrails)];
        Vector4[] craters = [.. ground.Craters.Take(MaxCraters).Select(crater => new Vector4(crater.X, crater.Z, crater.Radius, crater.Depth))];
        using var inputs = new UniformValues();
        inputs.Set("groundMap", map);
        inputs.Set("sunDirection", sunDirection);
        inputs.Set("seed", (float)surface.Seed);
        inputs.Set("ground0", surface.Deep);
        inputs.Set("ground1", surface.Rock);
        inputs.Set("ground2", surface.Dust);
        inputs.Set("ground3", surface.Pale);
        inputs.Set("mineral", surface.Growth);
        inputs.Set("zones", zones);
        inputs.Set("trails", trails);
        inputs.Set("craters", craters);
        return new PaintedTexture(width, (int)(width * map.Z / map.W), inputs, target =>
        {
            Vector2 pixelsPerUnit = new(target.Width * map.Z, target.Height * map.W);
            int margin = (int)MathF.Ceiling(ShadowReach * pixelsPerUnit.X);
            using var heights = new RenderTarget(target.Width + (2 * margin), target.Height + (2 * margin), PixelFormat.UncompressedR32);
            var heightShader = new ShaderProgram(ShaderParts.ScreenVertex, ZoneLandShaders.Heights);
            heightShader.Use();
            inputs.Apply(heightShader);
            PaintTiles(heights, heightShader, new Vector2(map.X, map.Y) - (new Vector2(margin) / pixelsPerUnit));

            var colorShader = new ShaderProgram(ShaderParts.ScreenVertex, ZoneLandShaders.Colors);
            colorShader.Use();
            inputs.Apply(colorShader);
            colorShader.Set("perUnit", pixelsPerUnit / new Vector2(heights.Width, heights.Height));
            colorShader.Set("margin", (float)margin);
            colorShader.SetTexture("heights", 1, heights.Texture);
            PaintTiles(target, colorShader, new Vector2(map.X, map.Y));

            void PaintTiles(RenderTarget picture, ShaderProgram shader, Vector2 corner)
            {
                picture.Use();
                shader.Set("groundMap", new Vector4(corner, pixelsPerUnit.X / picture.Width, pixelsPerUnit.Y / picture.Height));
                Rlgl.EnableScissorTest();
                for (int y = 0; y < picture.Height; y += Tile)
                {
                    for (int x = 0; x < picture.Width; x += Tile)
                    {
                        Rlgl.Scissor(x, y, Tile, Tile);
                        Select(shader, corner + (new Vector2(x + (Tile / 2), y + (Tile / 2)) / pixelsPerUnit), (new Vector2(Tile / 2) / pixelsPerUnit).Length());
                        quad.Draw();
                    }
                }
                Rlgl.DisableScissorTest();
            }
        });

        // Sets what reaches a circle.
        void Select(ShaderProgram shader, Vector2 middle, float radius)
        {
            shader.Set("playerCount", Choose(zones, zone => zone.W == (float)ZoneLand.Owner.Player && Reaches(zone, ZoneReach)));
            shader.Set("zoneCount", Choose(zones, zone => Reaches(zone, ZoneReach)));
            shader.Set("zones", _vectors.AsSpan(0, ZoneLand.MaxZones));
            shader.Set("craterCount", Choose(craters, crater => Reaches(crater, CraterReach)));
            shader.Set("craters", _vectors.AsSpan(0, MaxCraters));
            shader.Set("trailCount", Choose(trails, trail => DistanceToLine(middle, trail) < TrailReach + radius));
            shader.Set("trails", _vectors);

            bool Reaches(Vector4 circle, float reach) => Vector2.Distance(middle, new Vector2(circle.X, circle.Y)) < (circle.Z * reach) + radius;
        }
    }

    /// <summary>Copies some of the values to <see cref="_vectors"/>.</summary>
    /// <returns>The number of copied values.</returns>
    private int Choose(Vector4[] values, Func<Vector4, bool> isWanted)
    {
        int count = 0;
        foreach (Vector4 value in values)
        {
            if (isWanted(value))
                _vectors[count++] = value;
        }
        return count;
    }

    private static float DistanceToLine(Vector2 point, Vector4 line)
    {
        Vector2 from = new(line.X, line.Y), way = new Vector2(line.Z, line.W) - from;
        float share = Math.Clamp(Vector2.Dot(point - from, way) / Math.Max(way.LengthSquared(), 0.0001f), 0, 1);
        return Vector2.Distance(point, from + (way * share));
    }
}
