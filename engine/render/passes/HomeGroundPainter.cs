using Raylib_cs;

namespace Engine.Render;

/// <summary>Paints a <see cref="HomeGround"/> when it first appears, and keeps the texture for the next visit.</summary>
internal sealed class HomeGroundPainter(ScreenQuad quad) : IDisposable
{
    private readonly Vector4[] _vectors = new Vector4[HomeGround.MaxWays];

    private PaintedTexture? _colors;
    private HomeGround? _painted;
    private Vector4 _map;           // left and near edge, then 1 / size

    /// <summary>Discards the texture, because the ground below has changed.</summary>
    public void Forget() => _painted = null;

    /// <param name="home">Area to paint.</param>
    /// <param name="ground">Ground below the area.</param>
    /// <param name="pixelsPerUnit">Resolution of the texture.</param>
    public void Prepare(HomeGround home, GroundPass ground, float pixelsPerUnit)
    {
        if (home == _painted)
            return;
        bool isKnown = _painted?.LooksLike(home) == true;
        _painted = home;
        if (!isKnown)
            Paint(home, ground, (int)(home.Size.X * pixelsPerUnit), (int)(home.Size.Y * pixelsPerUnit));
    }

    public void Apply(ShaderProgram shader)
    {
        if (_colors is null)
            return;
        shader.Set("homeMap", _map);
        shader.SetTexture("home", 4, _colors.Texture);
    }

    public void Dispose() => _colors?.Dispose();

    private void Paint(HomeGround home, GroundPass ground, int width, int height)
    {
        Vector3 position = home.Transform.Position;
        var middle = new Vector2(position.X, position.Z);
        _map = new Vector4(middle - (home.Size / 2), 1 / home.Size.X, 1 / home.Size.Y);
        _colors?.Dispose();
        using var inputs = new UniformValues();
        inputs.Hash.AppendData(ground.Inputs);
        Describe(home, inputs);
        inputs.Set("sunDirection", home.Lighting.SunDirection);
        inputs.Set("middle", middle);
        _colors = new PaintedTexture(width, height, inputs, target =>
        {
            using RenderTarget plan = PaintPlan(inputs, width, height);
            var shader = new ShaderProgram(ShaderParts.ScreenVertex, HomeGroundShaders.Colors);
            shader.Use();
            inputs.Apply(shader);
            shader.SetTexture("plan", 1, plan.Texture);
            ground.Apply(shader);
            quad.DrawInTiles(target);
        });
    }

    private RenderTarget PaintPlan(UniformValues inputs, int width, int height)
    {
        var plan = new RenderTarget(width, height, PixelFormat.UncompressedR32G32B32A32);
        var shader = new ShaderProgram(ShaderParts.ScreenVertex, HomeGroundShaders.Plan);
        shader.Use();
        inputs.Apply(shader);
        quad.DrawInTiles(plan);
        return plan;
    }

    private void Describe(HomeGround home, UniformValues inputs)
    {
        inputs.Set("size", home.Size);
        inputs.Set("seed", 0f);
        inputs.Set("ring", home.Ring);
        inputs.Set("green", home.Green);
        inputs.Set("pond", home.Pond);
        inputs.Set("freeCorner", home.FreeCorner);
        Array.Clear(_vectors);          // the rest of the array is part of the hash too
        int places = Math.Min(home.Places.Count, HomeGround.MaxPlaces), ways = Math.Min(home.Ways.Count, HomeGround.MaxWays);
        for (int i = 0; i < places; i++)
            _vectors[i] = new Vector4(home.Places[i], 0);
        inputs.Set("places", _vectors.AsSpan(0, HomeGround.MaxPlaces));
        inputs.Set("placeCount", places);
        for (int i = 0; i < ways; i++)
            _vectors[i] = new Vector4(home.Ways[i].From, home.Ways[i].To.X, home.Ways[i].To.Y);
        inputs.Set("ways", _vectors);
        for (int i = 0; i < ways; i++)
            _vectors[i] = new Vector4(home.Ways[i].HalfWidth);
        inputs.Set("halfWidths", _vectors);
        inputs.Set("wayCount", ways);
    }
}
