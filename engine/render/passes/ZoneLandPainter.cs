using System.Security.Cryptography;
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
    public RenderTarget Paint(Ground ground, Vector3 sunDirection, Vector4 map, int width)
    {
        var colors = new RenderTarget(width, (int)(width * map.Z / map.W), PixelFormat.UncompressedR8G8B8A8);
        using var inputs = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        using var shader = new ShaderProgram(ShaderParts.ScreenVertex, ZoneLandShaders.Colors) { Inputs = inputs };
        shader.Use();
        shader.Set("groundMap", map);
        shader.Set("sunDirection", sunDirection);
        Describe(ground, shader);
        colors.PaintOnce(inputs, () => quad.Draw());
        return colors;
    }

    private void Describe(Ground ground, ShaderProgram shader)
    {
        Surface surface = ground.Surface;
        shader.Set("seed", (float)surface.Seed);
        shader.Set("ground0", surface.Deep);
        shader.Set("ground1", surface.Rock);
        shader.Set("ground2", surface.Dust);
        shader.Set("ground3", surface.Pale);
        shader.Set("mineral", surface.Growth);
        ZoneLand land = ground.Land!;
        Fill(land.Zones.Select(zone => new Vector4(zone.Place, (float)zone.Owner)));
        shader.Set("zones", _vectors.AsSpan(0, ZoneLand.MaxZones));
        Fill(land.Trails);
        shader.Set("trails", _vectors);
        Fill(ground.Craters.Select(crater => new Vector4(crater.X, crater.Z, crater.Radius, crater.Depth)));
        shader.Set("craters", _vectors.AsSpan(0, Ground.MaxCraters));
    }

    private void Fill(IEnumerable<Vector4> values)
    {
        Array.Clear(_vectors);
        int count = 0;
        foreach (Vector4 value in values.Take(_vectors.Length))
            _vectors[count++] = value;
    }
}
