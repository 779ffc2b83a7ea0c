using System.Diagnostics;
using Engine.Platform;
using Raylib_cs;

namespace Engine.Render;

/// <summary>Renders the scene into the window.</summary>
/// <remarks>
/// The passes of a frame: shadow map, ground, meshes, transparent objects, effects. Then the samples are averaged, bloom is
/// added, and linear light is converted to colours. The interface is drawn last, without any of this.
/// While the view rests, the shadow map is one frame old. It is then drawn at the end, so that without a graphics card this
/// thread transforms its meshes while others fill the pixels of the picture.
/// </remarks>
public sealed class Renderer : IDisposable
{
    private const int MaxSprites = 4000;

    /// <summary>In pixels. Small, because the picture waits until a temporary ground is painted.</summary>
    private const int TemporaryGroundWidth = 1024;

    private readonly Visuals _visuals;
    private readonly GameWindow _window;
    private readonly Output _output;
    private readonly View _view = new();
    private readonly ScreenQuad _quad = new();
    private readonly MeshBatch _meshes = new();
    private readonly SpriteBatch _sprites = new(MaxSprites);
    private readonly ShaderProgram _spriteShader = new(SpriteShaders.Vertex, SpriteShaders.Fragment);
    private readonly GroundPass _sceneGround;
    private readonly DrawList _list;
    private readonly QualityChooser _chooser = new(Gl.IsSoftware());
    private GroundPass? _temporaryGround;       // null unless the ground is a temporary one
    private RenderResources? _resources;
    private BarePass? _bare;
    private Texture2D? _atlas;
    private Task<byte[]>? _atlasPixels;         // null before the first picture, and when the atlas has been loaded
    private SkyPass? _sky;          // null unless the scene has a sky

    internal Renderer(Visuals visuals, GameWindow window)
    {
        (_visuals, _window) = (visuals, window);
        _output = new Output(window, visuals.Settings);
        _sceneGround = new GroundPass(_quad, () => Atlas);
        _list = new DrawList(_view, _meshes, _sprites, visuals.EffectLights);
    }

    public PassTimes Times { get; } = new();

    public Quality Quality => _visuals.Settings.Quality ?? _chooser.Chosen;

    // Statistics of the last frame.
    public int Draws => _meshes.Draws;
    public int Solids => _meshes.Instances;
    public int Triangles => _meshes.Triangles;
    public int Sprites => _sprites.Count;

    /// <summary>Loaded with the first scene, because the title does not need it.</summary>
    private uint Atlas
    {
        get
        {
            _atlas ??= SpriteAtlas.Load(_atlasPixels?.Result ?? SpriteAtlas.Paint());
            _atlasPixels = null;
            return _atlas.Value.Id;
        }
    }

    private GroundPass PaintedGround => _temporaryGround ?? _sceneGround;

    /// <summary>Called before anything of a frame is drawn.</summary>
    internal void Begin() => _output.Begin();

    /// <summary>Called after the interface has been drawn.</summary>
    internal void End()
    {
        _output.End();
        if (_atlas is null)
            _atlasPixels ??= Task.Run(SpriteAtlas.Paint);       // after the first picture, which would otherwise wait for it
    }

    /// <summary>Call this after rendering to another target.</summary>
    internal void Resume() => _output.Use();

    internal void OnSceneChanged() => _chooser.MeasureAgain();

    internal void Draw(Clock clock)
    {
        if (_visuals.Camera is not { } camera)
            return;
        if (_visuals.Settings.Quality is not null)
        {
            Draw(camera, clock);
        }
        else if (_chooser.IsMeasuring)
        {
            Gl.Finish();
            long start = Stopwatch.GetTimestamp();
            Draw(camera, clock);
            Gl.Finish();
            _chooser.Measure(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        else
        {
            Draw(camera, clock);
            if (!_window.IsSlowed)
                _chooser.Watch(clock.RealDelta * 1000);
        }
    }

    private void Draw(Camera camera, Clock clock)
    {
        if (Quality == Quality.Bare)
        {
            DrawBare(camera, clock);
            return;
        }
        Times.Begin();
        Rlgl.DrawRenderBatchActive();           // draws what the library has buffered, which belongs below the scene
        RenderResources resources = PrepareResources();
        _view.Update(camera, _visuals, clock.Now, resources.World.Picture.Height, resources.Shadows.Width, resources.Shadows.Height);

        _meshes.Clear();
        _sprites.Clear();
        _visuals.EffectLights.Dim(clock.Now);
        _visuals.EffectLights.Draw(_list, _view.GroundHeight);
        _visuals.Draw(_list);
        _list.AddNew();
        _meshes.Upload();
        _sprites.Upload();
        PrepareGround(clock.Now);
        if (_visuals.Sky is not null)
        {
            (_sky ??= new SkyPass(_quad)).Prepare(resources.World.Picture.Width, resources.World.Picture.Height, _visuals.Globes);
        }
        else
        {
            _sky?.Dispose();
            _sky = null;
        }
        Times.End(Pass.Collect);

        bool isReady = resources.Shadows.Fits(_view, clock.Frame - 1);
        if (!isReady)
            DrawShadows(resources, camera, clock.Frame);
        DrawWorld(resources, camera, clock);
        resources.World.Resolve();
        Times.End(Pass.Resolve);
        resources.PostProcessing.Glow();
        float softness = _visuals.Softness;
        if (softness > 0)
            resources.PostProcessing.Soften();
        Times.End(Pass.Glow);

        resources.PostProcessing.Grade(_view.Lighting, _output, softness);
        Times.End(Pass.Grade);
        if (isReady)
        {
            Gl.Flush();
            DrawShadows(resources, camera, clock.Frame);
        }
        resources.PostProcessing.Show(_output);
        RestoreState();
        Times.End(Pass.Grade);
    }

    public void Dispose()
    {
        _resources?.Dispose();
        _sky?.Dispose();
        _output.Dispose();
        _sceneGround.Dispose();
        _temporaryGround?.Dispose();
        _sprites.Dispose();
        _meshes.Dispose();
        _quad.Dispose();
        if (_atlas is { } atlas)
            Raylib.UnloadTexture(atlas);
        ShaderProgram.UnloadAll();
    }

    private void PrepareGround(double time)
    {
        if (_visuals.IsSceneCovered)
        {
            _temporaryGround ??= new GroundPass(_quad, () => Atlas);
        }
        else
        {
            _temporaryGround?.Dispose();
            _temporaryGround = null;
        }
        if (_visuals.Ground is { } ground)
            PaintedGround.Prepare(ground, _visuals.HomeGround, _view, ground.IsTemporary ? TemporaryGroundWidth : Quality.GroundWidth, _visuals.Stains, time);
        if (_visuals.Blend is { IsDone: true, Leading.Follow: not null })
            PaintedGround.PrepareCloseUp(_view);
    }

    private void DrawBare(Camera camera, Clock clock)
    {
        _view.Update(camera, _visuals, clock.Now, _output.Height, 1, 1);
        _meshes.Clear();
        _sprites.Clear();
        _visuals.Draw(_list);
        _list.AddNew();
        _meshes.Upload();
        _output.Use();
        (_bare ??= new BarePass()).Draw(_view, _meshes);
        RestoreState();
    }

    /// <summary>Creates the targets and shaders anew when the window, the quality or the settings have changed.</summary>
    private RenderResources PrepareResources()
    {
        PictureSettings settings = _visuals.Settings;
        float scale = Quality.Scale * Math.Clamp(settings.RenderScale, 0.1f, 2);
        bool hasShadows = settings.HasShadows && _visuals.Light is null or { CastsShadows: true };
        if (_resources is null || !_resources.Fits(Quality, _output.Width, _output.Height, scale, hasShadows))
        {
            _resources?.Dispose();
            _resources = new RenderResources(_quad, Quality, _output.Width, _output.Height, scale, hasShadows);
        }
        return _resources;
    }

    private void DrawShadows(RenderResources resources, Camera camera, long frame)
    {
        if (!resources.HasShadows)
            return;
        resources.Shadows.Begin(_view, frame);
        _view.Apply(resources.ShadowShader);
        Vector3 forward = camera.Transform.Forward;
        resources.ShadowShader.Set("shadowEnd", new Vector4(forward, Vector3.Dot(camera.Transform.Position, forward) + camera.ShadowDistance));
        _meshes.Draw(MeshBatch.Part.Shadows, _view.PixelsPerUnit, Quality.FinePixels);
        ShadowMap.End();
        Times.End(Pass.Shadows);
    }

    private void DrawWorld(RenderResources resources, Camera camera, Clock clock)
    {
        resources.World.Use();
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.DisableColorBlend();
        Rlgl.EnableBackfaceCulling();
        Rlgl.ClearColor(40, 36, 52, 255);
        Rlgl.ClearScreenBuffers();
        _sky?.Draw(camera, _visuals.Globes, resources.World.Picture, clock.Now);
        DrawGround(resources);
        Times.End(Pass.Ground);
        DrawSolids(resources, resources.SmallShader, MeshBatch.Part.Small);
        DrawSolids(resources, resources.BigShader, MeshBatch.Part.Big);
        Times.End(Pass.Solids);

        // These test the depth but do not write it.
        Rlgl.DisableDepthMask();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.EnableBackfaceCulling();
        DrawSolids(resources, resources.SeeThroughShader, MeshBatch.Part.SeeThrough);
        Rlgl.DisableBackfaceCulling();
        _view.Apply(_spriteShader);
        _spriteShader.Set("towardsViewer", _view.TowardsViewer);
        _spriteShader.SetTexture("atlas", 1, Atlas);
        _sprites.Draw();
        Rlgl.EnableDepthMask();
        Rlgl.DisableDepthTest();
        Rlgl.DisableColorBlend();
        Times.End(Pass.Effects);
    }

    /// <summary>
    /// Draws the ground before the meshes, although they hide parts of it: without a graphics card, other threads fill its
    /// pixels while this one transforms the meshes.
    /// </summary>
    private void DrawGround(RenderResources resources)
    {
        if (_visuals.Ground is null)
            return;
        ShaderProgram shader = _visuals.HomeGround is null && !PaintedGround.HasCloseUp ? resources.GroundShader : resources.HomeGroundShader;
        _view.Apply(shader);
        shader.SetTexture("shadowMap", 1, resources.Shadows.Texture);
        Rlgl.DisableBackfaceCulling();
        PaintedGround.Draw(shader);
        Rlgl.EnableBackfaceCulling();
        Gl.Flush();
    }

    private void DrawSolids(RenderResources resources, ShaderProgram shader, MeshBatch.Part part)
    {
        _view.Apply(shader);
        shader.SetTexture("shadowMap", 1, resources.Shadows.Texture);
        _meshes.Draw(part, _view.PixelsPerUnit, Quality.FinePixels);
    }

    /// <summary>Restores the state that the library's own drawing and the interface need.</summary>
    private static void RestoreState()
    {
        Rlgl.DisableShader();
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }
}
