namespace Engine.Render;

/// <summary>What several shaders share. Colours arrive as on the screen and are squared into linear light; the last pass takes the root again.</summary>
internal static class ShaderParts
{
    /// <summary>
    /// The shadow map is a sheared view from above: its plane is the ground, and what stands there is drawn where its
    /// shadow falls. So it needs no camera of its own and no bias. Rectangles: left and near edge, then 1 / size.
    /// </summary>
    public const string ShadowSpace = """
        uniform vec4 shadowRect;
        uniform vec2 shadowShear;          // how far a point's shadow falls for each unit of height
        uniform float groundHeight;
        uniform vec3 clouds;               // where they have drifted to, and how dark they are
        const float tallest = 48.0;       // nothing higher throws a shadow
        // Wide, slow shadows of clouds: light and dark on a scale that no texture gives, for a few sines.
        float cloudShade(vec2 p)
        {
            p += clouds.xy;
            float v = sin(p.x * 0.047 + 1.9 * sin(p.y * 0.031)) * sin(p.y * 0.058 + 1.6 * sin(p.x * 0.026 + 1.0));
            return 1.0 - clouds.z * smoothstep(0.05, 0.75, v);
        }
        vec3 shadowSpace(vec3 p)
        {
            float h = p.y - groundHeight;
            return vec3((p.xz - shadowShear * h - shadowRect.xy) * shadowRect.zw, 1.0 - h / tallest);
        }

        """;

    /// <summary>How much sun gets to a place.</summary>
    public const string Sunlight = """
        uniform sampler2DShadow shadowMap;
        uniform vec2 shadowTexel;
        float sunlight(vec3 at)
        {
        #if SHADOW_READS == 0
            return 1.0;
        #elif SHADOW_READS == 1
            return texture(shadowMap, at);
        #elif SHADOW_READS == 2
            vec3 o = vec3(shadowTexel * vec2(0.55, 0.7), 0);
            return 0.5 * (texture(shadowMap, at - o) + texture(shadowMap, at + o));
        #else
            vec2 o = shadowTexel;
            return 0.25 * (texture(shadowMap, at + vec3(-0.4 * o.x, -1.1 * o.y, 0)) + texture(shadowMap, at + vec3(1.1 * o.x, -0.4 * o.y, 0))
                         + texture(shadowMap, at + vec3(-1.1 * o.x, 0.4 * o.y, 0)) + texture(shadowMap, at + vec3(0.4 * o.x, 1.1 * o.y, 0)));
        #endif
        }

        """;

    /// <summary>A triangle pair over the whole target.</summary>
    public const string ScreenVertex = """
        layout(location = 0) in vec2 corner;
        out vec2 uv;
        void main() { uv = corner * 0.5 + 0.5; gl_Position = vec4(corner, 0, 1); }
        """;
}
