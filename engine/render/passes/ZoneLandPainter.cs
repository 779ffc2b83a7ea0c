using Raylib_cs;

namespace Engine.Render;

/// <summary>Paints areas of a <see cref="ZoneLand"/>.</summary>
internal sealed class ZoneLandPainter(ScreenQuad quad)
{
    private readonly Vector4[] _vectors = new Vector4[ZoneLand.MaxTrails];

    /// <param name="ground">The ground with the land.</param>
    /// <param name="sunDirection">Direction towards the sun.</param>
    /// <param name="map">Left and near edge in the world, then 1 / size.</param>
    /// <param name="width">Width of the picture in pixels.</param>
    public PaintedTexture Paint(Ground ground, Vector3 sunDirection, Vector4 map, int width)
    {
        using var inputs = new UniformValues();
        inputs.Set("groundMap", map);
        inputs.Set("sunDirection", sunDirection);
        Describe(ground, inputs);
        return new PaintedTexture(width, (int)(width * map.Z / map.W), inputs, _ =>
        {
            using var shader = new ShaderProgram(ShaderParts.ScreenVertex, ZoneLandShaders.Colors);
            shader.Use();
            inputs.Apply(shader);
            quad.Draw();
        });
    }

    private void Describe(Ground ground, UniformValues inputs)
    {
        Surface surface = ground.Surface;
        inputs.Set("seed", (float)surface.Seed);
        inputs.Set("ground0", surface.Deep);
        inputs.Set("ground1", surface.Rock);
        inputs.Set("ground2", surface.Dust);
        inputs.Set("ground3", surface.Pale);
        inputs.Set("mineral", surface.Growth);
        ZoneLand land = ground.Land!;
        Fill(land.Zones.Select(zone => new Vector4(zone.Place, (float)zone.Owner)));
        inputs.Set("zones", _vectors.AsSpan(0, ZoneLand.MaxZones));
        Fill(land.Trails);
        inputs.Set("trails", _vectors);
        Fill(ground.Craters.Select(crater => new Vector4(crater.X, crater.Z, crater.Radius, crater.Depth)));
        inputs.Set("craters", _vectors.AsSpan(0, Ground.MaxCraters));
    }

    private void Fill(IEnumerable<Vector4> values)
    {
        Array.Clear(_vectors);
        int count = 0;
        foreach (Vector4 value in values.Take(_vectors.Length))
            _vectors[count++] = value;
    }
}
