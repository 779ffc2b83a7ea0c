using Raylib_cs;

namespace Engine.Render;

/// <summary>Paints the ground of a scene when it first appears, adds stains to it, and draws it.</summary>
internal sealed class GroundPass(ScreenQuad quad, Func<uint> atlas) : IDisposable
{
    private const int StainsWidth = 2048, LandWidth = 4096;

    /// <summary>Number of strips in which the stains fade, one after another, so that no frame takes long. After 70 s half of a stain is left.</summary>
    private const int Strips = 12;
    private const float SecondsPerStrip = 1, FadePerRound = 0.11f;

    private readonly SpriteBatch _fresh = new(256);         // stains that are not painted yet
    private readonly HomeGroundPainter _home = new(quad);
    private readonly ZoneLandPainter _land = new(quad);
    private readonly ShaderProgram _stainShader = new(SpriteShaders.Vertex, SpriteShaders.Fragment, "STAINS");
    private readonly ShaderProgram _fadeShader = new(ShaderParts.ScreenVertex, "uniform float share; out vec4 result; void main() { result = vec4(0, 0, 0, share); }");
    private readonly Vector4[] _vectors = new Vector4[Ground.MaxCraters];

    private PaintedTexture? _colors;
    private RenderTarget? _stains;
    private Ground? _ground;
    private Surface? _surface;
    private Paving? _paving;
    private Vector4 _map;           // left and near edge, then 1 / size
    private int _width;
    private int _strip;
    private double _nextFade;

    private PaintedTexture? _closeUp;
    private Vector4 _closeUpMap;

    /// <summary>Hash of everything that the painted ground depends on.</summary>
    public byte[] Inputs { get; private set; } = [];

    /// <summary>True if a part of the ground is painted in a higher resolution.</summary>
    public bool HasCloseUp => _closeUp is not null;

    /// <summary>Called once per frame. Paints the ground if it is a new one or needs a higher resolution.</summary>
    /// <param name="ground">Ground of the scene.</param>
    /// <param name="home">Settled area on the ground, or null.</param>
    /// <param name="view">Provides the sun's direction.</param>
    /// <param name="width">Width of the painted ground in pixels.</param>
    /// <param name="stains">New stains, which are painted into the ground once.</param>
    /// <param name="time">Game time in seconds.</param>
    public void Prepare(Ground ground, HomeGround? home, View view, int width, List<Sprite> stains, double time)
    {
        if (ground != _ground)
        {
            if (_ground is null || !ground.LooksLike(_ground))
                _width = 0;
            if (!_ground.Exists())          // the tiles of one map change, but the stains remain
                ClearStains(ground);
            _ground = ground;
        }
        if (width > _width || ground.Surface != _surface || ground.Paving != _paving)
        {
            PaintColors(ground, view, width);
            _home.Forget();
            ForgetCloseUp();
        }
        if (home is not null)
            _home.Prepare(home, this, width / ground.Size.X);
        if (time >= _nextFade)
            FadeStains(time);
        PaintStains(ground, stains);
    }

    /// <summary>Paints the visible land in screen resolution. Call it while the camera rests close above a <see cref="ZoneLand"/>.</summary>
    public void PrepareCloseUp(View view)
    {
        Vector2 middle = new(view.SeenGround.X, view.SeenGround.Y), half = new(view.SeenGround.Z, view.SeenGround.W);
        var map = new Vector4(middle - half, 1 / (2 * half.X), 1 / (2 * half.Y));
        if (_ground?.Land is null || map == _closeUpMap)
            return;
        ForgetCloseUp();
        _closeUp = _land.Paint(_ground, view.SunDirection, map, (int)(2 * half.X * view.PixelsPerUnit));
        _closeUpMap = map;
    }

    /// <summary>Lets a shader read the painted ground at any position.</summary>
    public void Apply(ShaderProgram shader)
    {
        shader.Set("groundMap", _map);
        shader.Set("paved", _paving?.Center ?? new Vector2(10_000));
        shader.SetTexture("ground", 2, _colors!.Texture);
    }

    public void Draw(ShaderProgram shader)
    {
        Apply(shader);
        shader.SetTexture("stains", 3, _stains!.Texture);
        shader.Set("stainOpacity", _surface!.StainOpacity);
        if (_closeUp is null)
        {
            _home.Apply(shader);
        }
        else
        {
            shader.Set("homeMap", _closeUpMap);
            shader.SetTexture("home", 4, _closeUp.Texture);
        }
        shader.Set("tiles", GroundShaders.Tiles);
        quad.Draw(GroundShaders.Tiles * GroundShaders.Tiles);
    }

    public void Dispose()
    {
        _colors?.Dispose();
        _stains?.Dispose();
        _home.Dispose();
        ForgetCloseUp();
        _fresh.Dispose();
    }

    private void ForgetCloseUp()
    {
        _closeUp?.Dispose();
        _closeUp = null;
        _closeUpMap = default;
    }

    private void ClearStains(Ground ground)
    {
        _stains?.Dispose();
        _stains = new RenderTarget(StainsWidth, (int)(StainsWidth * ground.Size.Y / ground.Size.X), PixelFormat.UncompressedR8G8B8A8);
        _stains.Clear();
    }

    private void PaintColors(Ground ground, View view, int width)
    {
        _map = new Vector4(ground.Center - (ground.Size / 2), 1 / ground.Size.X, 1 / ground.Size.Y);
        (_width, _surface, _paving) = (width, ground.Surface, ground.Paving);
        _colors?.Dispose();
        if (ground.Land is not null)
        {
            _colors = _land.Paint(ground, view.SunDirection, _map, Math.Max(width, LandWidth));
            return;
        }
        using var inputs = new UniformValues();
        Describe(ground, inputs);
        inputs.Set("sunDirection", view.SunDirection);
        Inputs = inputs.Hash.GetCurrentHash();
        _colors = new PaintedTexture(width, (int)(width * ground.Size.Y / ground.Size.X), inputs, target =>
        {
            using RenderTarget heights = PaintHeights(inputs, target.Width, target.Height);
            var shader = new ShaderProgram(ShaderParts.ScreenVertex, GroundShaders.Colors);
            shader.Use();
            inputs.Apply(shader);
            shader.SetTexture("heights", 1, heights.Texture);
            quad.DrawInTiles(target);
        });
    }

    private RenderTarget PaintHeights(UniformValues inputs, int width, int height)
    {
        var heights = new RenderTarget(width, height, PixelFormat.UncompressedR32);
        var shader = new ShaderProgram(ShaderParts.ScreenVertex, GroundShaders.Heights);
        shader.Use();
        inputs.Apply(shader);
        quad.DrawInTiles(heights);
        return heights;
    }

    private void Describe(Ground ground, UniformValues inputs)
    {
        Surface surface = ground.Surface;
        inputs.Set("groundMap", _map);
        inputs.Set("amounts", new Vector3(surface.DustAmount, surface.RockAmount, surface.GrowthAmount));
        inputs.Set("seed", (float)surface.Seed);
        inputs.Set("deep", surface.Deep);
        inputs.Set("stone", surface.Rock);
        inputs.Set("dusty", surface.Dust);
        inputs.Set("pale", surface.Pale);
        inputs.Set("growth", surface.Growth);
        inputs.Set("slabColor", surface.Slabs);
        inputs.Set("gapColor", new Vector4(surface.Gaps.R, surface.Gaps.G, surface.Gaps.B, surface.Gaps.A));

        Array.Clear(_vectors);          // the rest of the array is part of the hash too
        int count = Math.Min(ground.Craters.Count, Ground.MaxCraters);
        for (int i = 0; i < count; i++)
            _vectors[i] = new Vector4(ground.Craters[i].X, ground.Craters[i].Z, ground.Craters[i].Radius, ground.Craters[i].Depth);
        inputs.Set("craters", _vectors);
        inputs.Set("craterCount", count);

        count = Math.Min(ground.Roads.Count, Ground.MaxRoads);
        for (int i = 0; i < count; i++)
            _vectors[i] = ground.Roads[i];
        inputs.Set("roads", _vectors.AsSpan(0, Ground.MaxRoads));
        inputs.Set("roadCount", count);

        Array.Clear(_vectors);
        Paving? paving = ground.Paving;
        for (int i = 0; i < Math.Min(paving?.Places.Length ?? 0, Ground.MaxPlaces); i++)
            _vectors[i] = new Vector4(paving!.Places[i], 0);
        inputs.Set("places", _vectors.AsSpan(0, Ground.MaxPlaces));
        inputs.Set("paving", paving is null ? new Vector4(0, 0, 0, -1000) : new Vector4(paving.Center, paving.Yaw * MathF.PI / 180, paving.Radius));
    }

    private void FadeStains(double time)
    {
        _nextFade = time + SecondsPerStrip;
        int height = (_stains!.Height / Strips) + 1;
        _stains.Use();
        Rlgl.DisableDepthTest();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendFactors(Rlgl.ZERO, Rlgl.ONE_MINUS_SRC_ALPHA, Rlgl.FUNC_ADD);
        Rlgl.SetBlendMode(BlendMode.Custom);
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(0, _strip * height, _stains.Width, height);
        _fadeShader.Use();
        _fadeShader.Set("share", FadePerRound);
        quad.Draw();
        Rlgl.DisableScissorTest();
        _strip = (_strip + 1) % Strips;
    }

    private void PaintStains(Ground ground, List<Sprite> stains)
    {
        if (stains.Count == 0)
            return;
        foreach (Sprite stain in stains)
            _fresh.Add(SpriteLayer.Ground, stain);
        stains.Clear();
        _fresh.Upload();
        _stains!.Use();
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendFactors(Rlgl.ONE, Rlgl.ONE, Rlgl.MAX);          // where stains overlap, they get no darker
        Rlgl.SetBlendMode(BlendMode.Custom);
        _stainShader.Use();
        // Uses the shader of the effects, with a view straight down onto the texture.
        _stainShader.Set("viewProjection", new Matrix4x4(2 / ground.Size.X, 0, 0, -2 * ground.Center.X / ground.Size.X, 0, 0, 2 / ground.Size.Y, -2 * ground.Center.Y / ground.Size.Y, 0, 0, 0, 0, 0, 0, 0, 1));
        _stainShader.Set("towardsViewer", Vector3.Zero);
        _stainShader.SetTexture("atlas", 1, atlas());
        _fresh.Draw();
        _fresh.Clear();
    }
}
