using Raylib_cs;

namespace Engine.Render;

/// <summary>Draws only the meshes, with sunlight and no effects, directly into the window. Measures the min cost of drawing.</summary>
internal sealed class BarePass
{
    private const string Vertex = ModelShaders.Input + """
        layout(location = 6) in vec4 tint;
        uniform mat4 viewProjection;
        uniform vec3 sunDirection;
        flat out vec3 shade;
        void main()
        {
            vec4 p = vec4(position, 1);
            vec3 n = normalize(vec3(dot(row0.xyz, normalGloss.xyz), dot(row1.xyz, normalGloss.xyz), dot(row2.xyz, normalGloss.xyz)));
            shade = color.rgb * tint.rgb * (0.4 + 0.6 * max(dot(n, sunDirection), 0.0));
            gl_Position = viewProjection * vec4(dot(row0, p), dot(row1, p), dot(row2, p), 1);
        }
        """;

    private const string Fragment = """
        flat in vec3 shade;
        out vec4 result;
        void main() { result = vec4(shade, 1); }
        """;

    private readonly ShaderProgram _shader = new(Vertex, Fragment);

    public void Draw(View view, MeshBatch meshes)
    {
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.DisableColorBlend();
        Rlgl.EnableBackfaceCulling();
        view.Apply(_shader);
        meshes.Draw(MeshBatch.Part.Small, pixelsPerUnit: 0, float.MaxValue);        // everything in low detail
        Rlgl.DisableDepthTest();
    }
}
