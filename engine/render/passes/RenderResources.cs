namespace Engine.Render;

/// <summary>Everything in the renderer that depends on the quality and on the size of the picture.</summary>
internal sealed class RenderResources : IDisposable
{
    private readonly Quality _quality;
    private readonly int _width, _height;
    private readonly float _scale;
    private readonly string _shadows;

    public RenderResources(ScreenQuad quad, Quality quality, int width, int height, float scale, bool hasShadows)
    {
        (_quality, _width, _height, _scale, HasShadows) = (quality, width, height, scale, hasShadows);
        World = new WorldTarget((int)(width * scale), (int)(height * scale), quality.Samples);
        Shadows = new ShadowMap(quality.ShadowWidth);
        PostProcessing = new PostProcessing(quad, World.Picture, quality.HasBloom, smoothsEdges: !World.HasSamples, scale);

        _shadows = $"SHADOW_READS {(hasShadows ? quality.ShadowReads : 0)}";
        ShadowShader = new ShaderProgram(ModelShaders.ShadowVertex, ModelShaders.ShadowFragment);
        SmallShader = new ShaderProgram(ModelShaders.Vertex, ModelShaders.Fragment, $"SHADOW_READS {(hasShadows ? 1 : 0)}", "FOR_EACH_CORNER");
        BigShader = new ShaderProgram(ModelShaders.Vertex, ModelShaders.Fragment, _shadows);
        SeeThroughShader = new ShaderProgram(ModelShaders.Vertex, ModelShaders.Fragment, _shadows, "SEE_THROUGH");
        GroundShader = new ShaderProgram(GroundShaders.Vertex, GroundShaders.Fragment, _shadows);
    }

    public bool HasShadows { get; }
    public WorldTarget World { get; }
    public ShadowMap Shadows { get; }
    public PostProcessing PostProcessing { get; }
    public ShaderProgram ShadowShader { get; }
    public ShaderProgram SmallShader { get; }
    public ShaderProgram BigShader { get; }
    public ShaderProgram SeeThroughShader { get; }
    public ShaderProgram GroundShader { get; }

    /// <summary>Shader for a ground with a <see cref="HomeGround"/> on it.</summary>
    public ShaderProgram HomeGroundShader => field ??= new ShaderProgram(GroundShaders.Vertex, GroundShaders.Fragment, _shadows, "HOME");

    public bool Fits(Quality quality, int width, int height, float scale, bool hasShadows) =>
        quality == _quality && width == _width && height == _height && scale == _scale && hasShadows == HasShadows;

    public void Dispose()
    {
        World.Dispose();
        Shadows.Dispose();
        PostProcessing.Dispose();
    }
}
