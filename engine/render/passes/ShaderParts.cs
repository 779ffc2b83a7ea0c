namespace Engine.Render;

/// <summary>Code that several shaders share. Colours are squared into linear light at the start, and the last pass takes the square root.</summary>
internal static class ShaderParts
{
    /// <summary>
    /// The shadow map is a sheared view from above. Its plane is the ground, and each object is drawn where its shadow falls,
    /// so it needs no camera and no bias. Rectangles are stored as left and near edge, then 1 / size.
    /// </summary>
    public const string ShadowSpace = """
        uniform vec4 shadowRect;
        uniform vec2 shadowShear;          // offset of a shadow per unit of height
        uniform float groundHeight;
        uniform vec3 clouds;               // offset of the clouds, and their darkness
        const float tallest = 48.0;       // higher objects cast no shadow
        // A sine made of two parabolas, which costs a fifth of the real one. The argument is in turns.
        float wave(float turns) { float y = fract(turns) * 2.0 - 1.0; return 4.0 * y * (abs(y) - 1.0); }
        // Wide, slow shadows of clouds.
        float cloudShade(vec2 p)
        {
            p += clouds.xy;
            float v = wave(p.x * 0.00748 + 0.302 * wave(p.y * 0.00493)) * wave(p.y * 0.00923 + 0.255 * wave(p.x * 0.00414 + 0.159));
            return 1.0 - clouds.z * smoothstep(0.05, 0.75, v);
        }
        vec3 shadowSpace(vec3 p)
        {
            float h = p.y - groundHeight;
            return vec3((p.xz - shadowShear * h - shadowRect.xy) * shadowRect.zw, 1.0 - h / tallest);
        }

        """;

    /// <summary>Share of sunlight at a position.</summary>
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

    /// <summary>Covers the whole target. "noperspective" makes software drawing faster.</summary>
    public const string ScreenVertex = """
        layout(location = 0) in vec2 corner;
        noperspective out vec2 uv;
        void main() { uv = corner * 0.5 + 0.5; gl_Position = vec4(corner, 0, 1); }
        """;
}
