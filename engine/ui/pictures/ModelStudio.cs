using Engine.Render;
using Raylib_cs;

namespace Engine.UI;

/// <summary>
/// Renders pictures of models on a transparent background, at four times the size. Averaging then smooths the edges.
/// </summary>
internal sealed unsafe class ModelStudio : IDrawList
{
    private const int Times = 4;
    private const float Margin = 1.04f;

    private readonly List<(Render.Mesh Mesh, Matrix4x4 Place, Appearance Look)> _solids = [];
    private readonly ShaderProgram _shader = new(VertexCode, FragmentCode);

    public Vector3 Up => Vector3.UnitY;
    public Vector3 Right => Vector3.UnitX;

    public void Add(Render.Mesh mesh, in Matrix4x4 world, in Appearance appearance) => _solids.Add((mesh, world, appearance));

    public void Add(SpriteLayer layer, in Sprite sprite) { }

    /// <param name="turn">Rotates the model for a viewer who looks along the z axis.</param>
    /// <param name="pixels">Width and height of the picture.</param>
    /// <param name="halfWidth">Half of the visible width, in units. Null: as much as the models need.</param>
    public uint[] Take(Matrix4x4 turn, int pixels, float? halfWidth = null)
    {
        using var target = new RenderTarget(pixels * Times, pixels * Times, PixelFormat.UncompressedR8G8B8A8, hasDepth: true);
        Rlgl.DrawRenderBatchActive();
        target.Clear();
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.DisableColorBlend();
        Rlgl.DisableBackfaceCulling();
        _shader.Use();
        (Vector3 middle, float half) = halfWidth is { } given ? (Vector3.Zero, given) : Measure(turn);
        foreach ((Render.Mesh mesh, Matrix4x4 matrix, Appearance appearance) in _solids.Where(solid => solid.Look.Opacity == 1))
            Draw(mesh, matrix * turn, appearance, middle, half);

        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        _shader.Use();          // the change of the blend mode has disabled it
        Rlgl.DisableDepthMask();
        foreach ((Render.Mesh mesh, Matrix4x4 matrix, Appearance appearance) in _solids.Where(solid => solid.Look.Opacity < 1))
            Draw(mesh, matrix * turn, appearance, middle, half);
        Rlgl.EnableDepthMask();
        Rlgl.SetBlendMode(BlendMode.Alpha);

        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.DisableDepthTest();
        Rlgl.EnableColorBlend();
        Rlgl.EnableBackfaceCulling();
        Rlgl.DisableFramebuffer();
        return Shrink(target, pixels);
    }

    /// <summary>Returns the visible part of the scene.</summary>
    private (Vector3 Middle, float Half) Measure(Matrix4x4 turn)
    {
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach ((Render.Mesh mesh, Matrix4x4 matrix, Appearance _) in _solids)
        {
            Matrix4x4 full = matrix * turn;
            foreach (ref readonly Vertex vertex in mesh.Data.Near.Vertices.AsSpan())
            {
                Vector3 point = Vector3.Transform(vertex.Position, full);
                (low, high) = (Vector3.Min(low, point), Vector3.Max(high, point));
            }
        }
        Vector3 size = high - low;
        return ((low + high) / 2, MathF.Max(size.X, MathF.Max(size.Y, size.Z * 0.5f)) * Margin / 2);
    }

    private void Draw(Render.Mesh mesh, Matrix4x4 matrix, Appearance appearance, Vector3 middle, float half)
    {
        using var geometry = new GeometryOnGpu(mesh.Data.Near);
        if (geometry.Indices == 0)
            return;
        var instance = new Instance { Tint = appearance.Tint, Cover = appearance.Cover };
        instance.Place(matrix * Matrix4x4.CreateTranslation(-middle));
        uint buffer = Rlgl.LoadVertexBuffer(&instance, sizeof(Instance), false);
        _shader.Set("scale", 1 / half);
        _shader.Set("opacity", appearance.Opacity);
        geometry.Draw(buffer, 0, 1);
        Rlgl.UnloadVertexBuffer(buffer);
    }

    private static uint[] Shrink(RenderTarget target, int pixels)
    {
        var texture = new Texture2D { Id = target.Texture, Width = target.Width, Height = target.Height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 };
        Raylib_cs.Image image = Raylib.LoadImageFromTexture(texture);
        var source = new ReadOnlySpan<byte>(image.Data, target.Width * target.Height * 4);
        var result = new uint[pixels * pixels];
        Span<int> sum = stackalloc int[4];
        for (int i = 0; i < result.Length; i++)
        {
            sum.Clear();
            for (int k = 0; k < Times * Times; k++)
            {
                // A render target is stored from bottom to top.
                int x = (i % pixels * Times) + (k % Times), y = target.Height - 1 - (i / pixels * Times) - (k / Times);
                for (int part = 0; part < 4; part++)
                    sum[part] += source[(((y * target.Width) + x) * 4) + part];
            }
            for (int part = 0; part < 4; part++)
                result[i] |= (uint)(sum[part] / (Times * Times)) << (part * 8);
        }
        Raylib.UnloadImage(image);
        return result;
    }

    private const string VertexCode = ModelShaders.Input + """
        layout(location = 6) in vec4 tint;
        layout(location = 7) in vec4 cover;
        uniform float scale;
        out vec4 vNormalGloss, vPaint;
        void main()
        {
            vec4 p = vec4(position, 1);
            vNormalGloss = vec4(dot(row0.xyz, normalGloss.xyz), dot(row1.xyz, normalGloss.xyz), dot(row2.xyz, normalGloss.xyz), normalGloss.w);
            vPaint = vec4(mix(color.rgb * tint.rgb, cover.rgb, cover.a), color.a * tint.a * 2.0 * (1.0 - cover.a));
            gl_Position = vec4(vec3(dot(row0, p), dot(row1, p), dot(row2, p)) * vec3(scale, scale, scale * 0.4), 1);
        }
        """;

    // Soft key light from the upper left, blue sky light from above and a cool rim light. Emissive paint keeps its brightness.
    private const string FragmentCode = """
        in vec4 vNormalGloss, vPaint;
        uniform float opacity;
        out vec4 result;
        void main()
        {
            vec3 n = normalize(vNormalGloss.xyz), key = normalize(vec3(-0.55, 0.75, -0.6)), eye = vec3(0, 0, -1);
            float light = clamp(dot(n, key) * 0.75 + 0.25, 0.0, 1.0);
            float shine = pow(max(dot(n, normalize(key + eye)), 0.0), 28.0) * (0.15 + vNormalGloss.w);
            float rim = pow(1.0 - max(dot(n, eye), 0.0), 3.0) * max(n.y * 0.5 + 0.5, 0.0) * 0.5;
            vec3 albedo = vPaint.rgb * vPaint.rgb;
            vec3 c = albedo * (mix(vec3(0.10, 0.12, 0.20), vec3(0.30, 0.38, 0.52), n.y * 0.5 + 0.5) + vec3(1.12, 1.04, 0.92) * light)
                   + vec3(0.9, 0.96, 1.0) * shine * (0.3 + albedo) + vec3(0.35, 0.6, 0.9) * rim * 0.6;
            c = sqrt(c / (c * 0.25 + 0.92));
            result = vec4(mix(c, vPaint.rgb * 1.12 + 0.05, clamp(vPaint.a, 0.0, 1.0)), 1) * opacity;
        }
        """;
}
