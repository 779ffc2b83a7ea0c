using Raylib_cs;

namespace Engine.Render;

/// <summary>Draws a <see cref="StarrySky"/> and its planets behind the scene. Sky and planets are painted when they first appear.</summary>
internal sealed class SkyPass(ScreenQuad quad) : IDisposable
{
    private const int MapWidth = 1536;

    /// <summary>Radius of a planet's visible atmosphere and outline, in radii of the planet.</summary>
    private const float AirReach = 1.45f;

    private static readonly Vector3 s_sun = Vector3.Normalize(new(-0.72f, 0.42f, 0.55f));

    private readonly ShaderProgram _planetShader = new(ShaderParts.ScreenVertex, SkyShaders.Planet);
    private readonly ShaderProgram _copyShader = new(ShaderParts.ScreenVertex, SkyShaders.Copy);
    private readonly Dictionary<GlobeSurface, (RenderTarget Colors, RenderTarget Lights)> _maps = [];
    private RenderTarget? _sky;

    /// <summary>Paints missing textures. Call it before the scene's own target is bound.</summary>
    public void Prepare(int width, int height, List<Globe> globes)
    {
        if (_sky is null || _sky.Width != width || _sky.Height != height)
        {
            _sky?.Dispose();
            _sky = Paint(SkyShaders.Sky, width, height, shader => shader.Set("aspect", (float)width / height));
        }
        foreach (Globe globe in globes)
        {
            if (!_maps.ContainsKey(globe.Surface))
                _maps.Add(globe.Surface, (PaintMap(globe.Surface, 0), PaintMap(globe.Surface, 1)));
        }
    }

    /// <param name="camera">The scene's camera.</param>
    /// <param name="globes">The visible planets.</param>
    /// <param name="picture">The bound target.</param>
    /// <param name="time">Time in seconds, for the rotation of the planets.</param>
    public void Draw(Camera camera, List<Globe> globes, RenderTarget picture, double time)
    {
        Rlgl.DisableDepthTest();
        Rlgl.DisableDepthMask();
        Rlgl.DisableBackfaceCulling();
        _copyShader.Use();
        _copyShader.SetTexture("source", 1, _sky!.Texture);
        quad.Draw();

        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        _planetShader.Use();
        _planetShader.Set("aspect", camera.HalfWidth / camera.HalfHeight);
        _planetShader.Set("sun", s_sun);
        _planetShader.Set("pixel", 2f / picture.Height);
        Rlgl.EnableScissorTest();           // limits drawing to the area around each planet
        foreach (Globe globe in globes)
            Draw(globe, camera, picture, time);
        Rlgl.DisableScissorTest();
        Rlgl.DisableColorBlend();
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.EnableBackfaceCulling();
    }

    public void Dispose()
    {
        _sky?.Dispose();
        foreach ((RenderTarget colors, RenderTarget lights) in _maps.Values)
        {
            colors.Dispose();
            lights.Dispose();
        }
    }

    private void Draw(Globe globe, Camera camera, RenderTarget picture, double time)
    {
        GlobeSurface surface = globe.Surface;
        Vector3 direction = globe.Transform.Position - camera.Transform.Position;
        Vector2 middle = new Vector2(Vector3.Dot(direction, camera.Transform.Right), Vector3.Dot(direction, camera.Transform.Up)) / camera.HalfHeight;
        float radius = globe.Radius * globe.Transform.Scale.X / camera.HalfHeight, half = picture.Height / 2f;
        float reach = (MathF.Max(AirReach, surface.Ring.Y) * radius * half) + 2;
        Vector2 corner = Vector2.Max(Vector2.Zero, new Vector2(picture.Width / 2f, half) + (middle * half) - new Vector2(reach));
        Rlgl.Scissor((int)corner.X, (int)corner.Y, (int)(2 * reach), (int)(2 * reach));

        (RenderTarget colors, RenderTarget lights) = _maps[surface];
        _planetShader.SetTexture("surface", 1, colors.Texture);
        _planetShader.SetTexture("lights", 2, lights.Texture);
        _planetShader.Set("disc", new Vector4(middle, radius, globe.IsOutlined ? 1 : 0));
        _planetShader.Set("spin", (float)(globe.SpinSpeed * time % Math.Tau));
        _planetShader.Set("tilt", surface.Tilt);
        _planetShader.Set("air", surface.Air);
        _planetShader.Set("ring", surface.Ring);
        quad.Draw();
    }

    private RenderTarget PaintMap(GlobeSurface surface, float part)
    {
        RenderTarget map = Paint(SkyShaders.Surface, MapWidth, MapWidth / 2, shader =>
        {
            shader.Set("part", part);
            shader.Set("seed", surface.Seed);
            shader.Set("low", surface.Low);
            shader.Set("middle", surface.Middle);
            shader.Set("high", surface.High);
            shader.Set("peak", surface.Peak);
            shader.Set("seaColor", surface.SeaColor);
            shader.Set("sea", surface.Sea);
            shader.Set("ice", surface.Ice);
            shader.Set("cloudiness", surface.Clouds);
            shader.Set("craters", surface.Craters);
            shader.Set("ember", surface.Ember);
        });
        Rlgl.TextureParameters(map.Texture, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_REPEAT);
        return map;
    }

    private RenderTarget Paint(string fragment, int width, int height, Action<ShaderProgram> describe)
    {
        var target = new RenderTarget(width, height, PixelFormat.UncompressedR8G8B8A8);
        var shader = new ShaderProgram(ShaderParts.ScreenVertex, fragment);
        shader.Use();
        describe(shader);
        target.Use();
        Rlgl.DisableColorBlend();
        Rlgl.DisableDepthTest();
        quad.Draw();
        Rlgl.DisableFramebuffer();
        Rlgl.EnableColorBlend();
        return target;
    }
}
