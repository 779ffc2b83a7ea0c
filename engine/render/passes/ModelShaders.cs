namespace Engine.Render;

/// <summary>Shaders for meshes: units, buildings and scenery.</summary>
/// <remarks>Every view is orthographic, so "noperspective" changes nothing but the time that software drawing takes.</remarks>
internal static class ModelShaders
{
    public const string Input = """
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec4 normalGloss;
        layout(location = 2) in vec4 color;
        layout(location = 3) in vec4 row0;
        layout(location = 4) in vec4 row1;
        layout(location = 5) in vec4 row2;

        """;

    /// <summary>
    /// The colour of a mesh in two parts: the ambient light, and the sunlight where no shadow falls. Close views compute it
    /// per pixel. In the battle's view a triangle covers a few pixels, so per vertex is enough.
    /// </summary>
    private const string Shade = """
        uniform vec3 sunDirection, sunColor, skyColor, bounceColor, rimColor, viewDirection;
        void shade(vec3 n, vec3 albedo, float gloss, vec3 extra, float clouds, out vec3 still, out vec3 sunny)
        {
            float lit = max(dot(n, sunDirection), 0.0), edge = 1.0 - max(dot(n, viewDirection), 0.0);
            still = albedo * (mix(bounceColor, skyColor, n.y * 0.5 + 0.5) + extra)
                  + rimColor * (edge * edge * edge * (0.35 + 0.65 * max(n.y + 0.3, 0.0)));
            // With parallel light and an orthographic view, a flat face has the same highlight everywhere, so it is kept weak.
            float shine = max(dot(n, normalize(sunDirection + viewDirection)), 0.0);
            shine *= shine * shine; shine *= shine; shine *= shine; shine *= shine;         // to the power of 24
            shine *= min(lit * 3.0, 1.0);
            sunny = sunColor * clouds * (albedo * lit + gloss * 0.38 * shine);
        }

        """;

    public const string ShadowVertex = Input + ShaderParts.ShadowSpace + """
        uniform vec4 shadowEnd;             // direction of the view, and the distance along it at which shadows end

        void main()
        {
            vec4 p = vec4(position, 1);
            vec3 world = vec3(dot(row0, p), dot(row1, p), dot(row2, p));
            vec3 at = shadowSpace(world);
            at.z = max(at.z, 0.0);          // objects above the range of the map still cast a shadow
            gl_Position = vec4(at * 2.0 - 1.0, 1);
            if (dot(world, shadowEnd.xyz) > shadowEnd.w)
                gl_Position = vec4(2, 2, 2, 1);
        }
        """;

    public const string ShadowFragment = "void main() {}";

    public const string Vertex = Input + ShaderParts.ShadowSpace + Shade + """
        layout(location = 6) in vec4 tint;
        layout(location = 7) in vec4 cover;
        layout(location = 8) in vec4 lamp;    // light from nearby effects; a = opacity
        uniform mat4 viewProjection;
        noperspective out vec3 vShadow;
        #ifdef SEE_THROUGH
        noperspective out float vOpacity;
        #endif
        #ifdef FOR_EACH_CORNER
        noperspective out vec3 vStill; noperspective out vec3 vSunny;
        #else
        noperspective out vec4 vNormalGloss; noperspective out vec4 vAlbedoClouds; noperspective out vec3 vExtra;
        #endif
        void main()
        {
            vec4 p = vec4(position, 1);
            vec3 world = vec3(dot(row0, p), dot(row1, p), dot(row2, p));
            vec3 n = normalize(vec3(dot(row0.xyz, normalGloss.xyz), dot(row1.xyz, normalGloss.xyz), dot(row2.xyz, normalGloss.xyz)));
            vec3 c = mix(color.rgb * tint.rgb, cover.rgb, cover.a);
            // Darker near the ground, which connects each model to it at almost no cost.
            c *= 0.72 + 0.28 * clamp((world.y - groundHeight) * 0.45, 0.0, 1.0);
            c *= c;
            float gloss = normalGloss.w + cover.a * 0.25, shine = cloudShade(world.xz);
            vec3 extra = lamp.rgb * lamp.rgb * (4.0 * (0.6 + 0.4 * n.y)) + color.a * tint.a * 4.6 * (1.0 - cover.a);
            vShadow = shadowSpace(world + n * 0.12);
            vShadow.z -= 0.004;
        #ifdef SEE_THROUGH
            vOpacity = lamp.a;
        #endif
        #ifdef FOR_EACH_CORNER
            shade(n, c, gloss, extra, shine, vStill, vSunny);
        #else
            vNormalGloss = vec4(n, gloss); vAlbedoClouds = vec4(c, shine); vExtra = extra;
        #endif
            gl_Position = viewProjection * vec4(world, 1);
        }
        """;

    public const string Fragment = Shade + ShaderParts.Sunlight + """
        noperspective in vec3 vShadow;
        #ifdef SEE_THROUGH
        noperspective in float vOpacity;
        #endif
        #ifdef FOR_EACH_CORNER
        noperspective in vec3 vStill; noperspective in vec3 vSunny;
        #else
        noperspective in vec4 vNormalGloss; noperspective in vec4 vAlbedoClouds; noperspective in vec3 vExtra;
        #endif
        out vec4 result;
        void main()
        {
        #ifdef FOR_EACH_CORNER
            vec3 still = vStill, sunny = vSunny;
        #else
            vec3 still, sunny;
            shade(normalize(vNormalGloss.xyz), vAlbedoClouds.rgb, vNormalGloss.w, vExtra, vAlbedoClouds.a, still, sunny);
        #endif
        #ifdef SEE_THROUGH
            result = vec4((still + sunny * sunlight(vShadow)) * vOpacity, vOpacity);
        #else
            result = vec4(still + sunny * sunlight(vShadow), 1);
        #endif
        }
        """;
}
