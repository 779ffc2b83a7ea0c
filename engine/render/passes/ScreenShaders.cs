namespace Engine.Render;

/// <summary>Shaders for post-processing.</summary>
internal static class ScreenShaders
{
    /// <summary>Keeps only colours above the bloom threshold.</summary>
    public const string PickBright = """
        noperspective in vec2 uv; out vec4 result;
        uniform sampler2D source; uniform vec2 texel; uniform float threshold;
        void main()
        {
            vec3 c = texture(source, uv + texel * vec2(-1, -1)).rgb + texture(source, uv + texel * vec2(1, -1)).rgb
                   + texture(source, uv + texel * vec2(-1, 1)).rgb + texture(source, uv + texel * vec2(1, 1)).rgb;
            c = min(c * 0.25, vec3(8.0));
            float peak = max(c.r, max(c.g, c.b));
            result = vec4(c * (max(peak - threshold, 0.0) / max(peak, 0.001)), 1);
        }
        """;

    /// <summary>Blurs in one direction. Nine texels need five reads, because the GPU interpolates between two.</summary>
    public const string Blur = """
        noperspective in vec2 uv; out vec4 result;
        uniform sampler2D source; uniform vec2 texel;
        void main()
        {
            vec3 c = texture(source, uv).rgb * 0.227;
            c += (texture(source, uv + texel * 1.385).rgb + texture(source, uv - texel * 1.385).rgb) * 0.316;
            c += (texture(source, uv + texel * 3.231).rgb + texture(source, uv - texel * 3.231).rgb) * 0.0703;
            result = vec4(c, 1);
        }
        """;

    /// <summary>Combines the narrow and the wide bloom at low resolution.</summary>
    public const string JoinGlows = """
        noperspective in vec2 uv; out vec4 result;
        uniform sampler2D source; uniform sampler2D wide;
        void main() { result = vec4(texture(source, uv).rgb * 0.6 + texture(wide, uv).rgb * 0.9, 1); }
        """;

    /// <summary>Stretches a smaller picture over the whole target.</summary>
    public const string Stretch = """
        noperspective in vec2 uv; out vec4 result;
        uniform sampler2D source;
        void main() { result = texture(source, uv); }
        """;

    /// <summary>Converts linear light to the colours of the screen.</summary>
    public const string Grade = """
        noperspective in vec2 uv; out vec4 result;
        uniform sampler2D source; uniform sampler2D bloom;
        uniform float bloomStrength; uniform float exposure; uniform float vignette; uniform vec2 pixels;
        uniform vec3 leftTone, rightTone;
        #ifdef SOFT // behind windows
        uniform sampler2D soft; uniform float softness;
        #endif
        #ifdef SAME_SIZE // nothing to mix: without a card that costs a quarter
        vec3 near(int x, int y) { return texelFetch(source, clamp(ivec2(gl_FragCoord.xy) + ivec2(x, y), ivec2(0), ivec2(pixels) - 1), 0).rgb; }
        #else
        vec3 near(int x, int y) { return texture(source, uv + vec2(x, y) / pixels).rgb; }
        #endif
        #ifdef SMOOTH_EDGES // for machines that draw with one sample
        float tone(vec3 c) { return sqrt(min(c.g + 0.3 * c.r, 1.5)); }
        // Smooths along an edge, whose direction follows from the four neighbours.
        vec3 smoothed(vec3 c)
        {
            vec3 l = near(-1, 0), r = near(1, 0), d = near(0, -1), u = near(0, 1);
            vec2 slope = abs(vec2(tone(r) - tone(l), tone(u) - tone(d)));
            vec3 along = mix(l + r, d + u, (slope.x + 0.01) / (slope.x + slope.y + 0.02)) * 0.5;
            return mix(c, min(along, c + 1.0), 0.6 * smoothstep(0.05, 0.14, max(slope.x, slope.y)));
        }
        #endif
        vec3 shoulder(vec3 c) { return (c * (2.35 * c + 0.06)) / (c * (2.18 * c + 0.56) + 0.16); }
        void main()
        {
            vec3 c = near(0, 0);
        #ifdef SMOOTH_EDGES
            c = smoothed(c);
        #endif
        #ifdef SOFT
            c = mix(c, texture(soft, uv).rgb, softness);
        #endif
        #ifdef BLOOM
            c += texture(bloom, uv).rgb * bloomStrength;
        #endif
            c *= mix(leftTone, rightTone, smoothstep(0.15, 0.85, uv.x));
            vec2 d = (uv - vec2(0.54, 0.52)) * vec2(1.0, 0.86);
            c *= exposure * (1.0 - vignette * smoothstep(0.12, 0.62, dot(d, d) * 1.7));
            // A filmic curve. Applied per channel it would turn bright orange into yellow, and applied to the brightness it
            // would never reach white. The average of both keeps fire orange with a white core.
            float peak = max(max(c.r, c.g), max(c.b, 0.0001));
            c = mix(shoulder(c), c * (shoulder(vec3(peak)).r / peak), 0.55);
            c = sqrt(clamp(c, 0.0, 1.0));
            c = mix(c, c * c * (3.0 - 2.0 * c), 0.30); // contrast
            // Cooler shadows and warmer lights, then a little more saturation.
            float l = dot(c, vec3(0.3, 0.59, 0.11));
            c += mix(vec3(-0.012, -0.004, 0.030), vec3(0.022, 0.006, -0.020), smoothstep(0.1, 0.8, l));
            c = mix(vec3(l), c, 1.12);
            // Noise of one grey level hides steps in soft gradients.
            c += (fract(dot(gl_FragCoord.xy, vec2(0.7548777, 0.5698403))) - 0.5) / 255.0;
            result = vec4(c, 1);
        }
        """;
}
