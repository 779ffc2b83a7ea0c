namespace Engine.Render;

/// <summary>Sky and planets in space. Each planet's surface is painted once into a texture, and read in each frame.</summary>
internal static class SkyShaders
{
    private const string Sphere = """
        float square(float x) { return x * x; }       // pow is undefined below 0
        float hash3(vec3 p) { p = fract(p * 0.1031); p += dot(p, p.zyx + 31.32); return fract((p.x + p.y) * p.z); }
        float noiseAt(vec3 p)
        {
            vec3 i = floor(p), f = fract(p); f = f * f * (3.0 - 2.0 * f);
            return mix(mix(mix(hash3(i), hash3(i + vec3(1, 0, 0)), f.x), mix(hash3(i + vec3(0, 1, 0)), hash3(i + vec3(1, 1, 0)), f.x), f.y),
                       mix(mix(hash3(i + vec3(0, 0, 1)), hash3(i + vec3(1, 0, 1)), f.x), mix(hash3(i + vec3(0, 1, 1)), hash3(i + vec3(1, 1, 1)), f.x), f.y), f.z);
        }
        float fbm3(vec3 p, int octaves) { float v = 0.0, a = 0.5; for (int i = 0; i < octaves; i++) { v += a * noiseAt(p); p = p.yzx * 2.03 + 11.7; a *= 0.5; } return v; }
        """;

    /// <summary>Texture of a whole sphere: colours and height, or with "part" 1 embers, water and clouds.</summary>
    public const string Surface = """
        noperspective in vec2 uv; out vec4 result;
        uniform float seed, sea, ice, cloudiness, craters, ember, part;
        uniform vec3 low, middle, high, peak, seaColor;
        """ + Sphere + """
        // Craters with raised rims, one per 3D grid cell that the sphere intersects.
        float bowls(vec3 p, float scale, float share)
        {
            p *= scale; vec3 i = floor(p); float h = 0.0;
            for (int z = -1; z <= 1; z++) for (int y = -1; y <= 1; y++) for (int x = -1; x <= 1; x++)
            {
                vec3 c = i + vec3(x, y, z); if (hash3(c + 3.3) > share) continue;
                vec3 at = c + 0.2 + 0.6 * vec3(hash3(c + 1.1), hash3(c + 5.7), hash3(c + 9.4)); float r = 0.22 + 0.42 * hash3(c + 7.0);
                float d = length(p - at) / r; if (d > 1.7) continue;
                h += r * ((d < 1.0 ? (d * d - 1.0) * 0.9 : 0.0) + 0.42 * exp(-square((d - 1.0) / (d < 1.0 ? 0.14 : 0.28))));
            }
            return h / scale;
        }
        void main()
        {
            float a = uv.x * 6.2831853, b = uv.y * 3.1415927;
            vec3 d = vec3(sin(b) * cos(a), cos(b), sin(b) * sin(a)), s = d + seed;
            vec3 warp = d + 0.25 * vec3(fbm3(s * 2.2, 3), fbm3(s * 2.2 + 9.0, 3), fbm3(s * 2.2 + 21.0, 3));
            float land = fbm3(warp * 2.1 + seed * 3.0, 6), rough = fbm3(warp * 7.0 + seed, 5);
            float h = land + 0.16 * (rough - 0.5);
            if (craters > 0.0) h += craters * (bowls(s, 2.3, 0.55) * 1.3 + bowls(s + 4.0, 5.0, 0.5) * 1.1 + bowls(s + 8.0, 10.0, 0.45));
            float t = smoothstep(0.28, 0.72, h + 0.20 * (fbm3(s * 3.0 + 40.0, 4) - 0.5));
            vec3 c = mix(low, middle, smoothstep(0.0, 0.42, t)); c = mix(c, high, smoothstep(0.40, 0.68, t)); c = mix(c, peak, smoothstep(0.68, 0.92, t));
            c *= 0.86 + 0.28 * rough;
            float water = 0.0;
            if (sea > 0.0)
            {
                water = smoothstep(sea + 0.006, sea - 0.006, h);
                vec3 w = mix(seaColor * 1.9 + 0.06, seaColor, smoothstep(0.0, 0.06, sea - h));
                c = mix(c, w, water); h = max(h, sea);
            }
            float frost = smoothstep(0.0, 0.05, abs(d.y) - 1.0 + ice + 0.22 * (fbm3(s * 4.0 + 70.0, 4) - 0.5)) * step(0.001, ice);
            c = mix(c, vec3(0.90, 0.95, 1.0), frost); water *= 1.0 - frost;
            float veins = 1.0 - abs(2.0 * fbm3(warp * 4.6 + 90.0, 5) - 1.0);
            float nest = smoothstep(0.50, 0.64, fbm3(s * 1.7 + 130.0, 3)) * ember;
            float glow = nest * (smoothstep(0.935, 0.985, veins) + 0.20 * smoothstep(0.84, 0.96, veins)) * (1.0 - water);
            c = mix(c, c * vec3(0.62, 0.40, 0.42), 0.75 * nest * (1.0 - water));
            float clouds = cloudiness * smoothstep(0.50, 0.72, fbm3(warp * vec3(2.6, 4.6, 2.6) + 200.0 + 0.7 * fbm3(s * 5.0, 3), 6));
            result = part < 0.5 ? vec4(c, clamp(h, 0.0, 1.0)) : vec4(glow, water, clouds, 1.0);
        }
        """;

    /// <summary>Draws a planet.</summary>
    public const string Planet = """
        noperspective in vec2 uv; out vec4 result;
        uniform sampler2D surface, lights;
        uniform vec4 disc; uniform float aspect, spin, tilt, pixel, sea; uniform vec3 sun, air; uniform vec2 ring;
        vec2 onMap(vec3 d) { return vec2(atan(d.z, d.x) / 6.2831853, acos(clamp(d.y, -1.0, 1.0)) / 3.1415927); }
        float dust(float r) { float t = (r - ring.x) / (ring.y - ring.x); return step(0.0, t) * step(t, 1.0) * smoothstep(0.0, 0.06, t) * smoothstep(1.0, 0.9, t) * (0.50 + 0.30 * sin(t * 17.0 + 1.5 * sin(t * 7.0)) + 0.14 * sin(t * 43.0)) * (1.0 - 0.9 * smoothstep(0.04, 0.0, abs(t - 0.62))); }
        void main()
        {
            vec2 q = ((uv * 2.0 - 1.0) * vec2(aspect, 1.0) - disc.xy) / disc.z;
            float r = length(q), reach = max(1.45, ring.y);
            if (r > reach) discard;
            float c = cos(tilt), s = sin(tilt), soft = pixel / disc.z;
            vec3 airLight = air * air;
            vec4 sum = vec4(0);

            // atmosphere, brighter on the side of the sun; a bright line when selected
            float day = smoothstep(-0.7, 0.8, dot(vec3(q / max(r, 0.001), 0.0), sun));
            float halo = exp(-max(r - 1.0, 0.0) * 15.0) * (0.10 + 0.95 * day);
            sum.rgb += airLight * halo * 0.85;
            float line = smoothstep(soft * 2.2, soft * 0.8, abs(r - 1.055));
            sum += disc.w * (vec4(0.55, 0.95, 1.3, 0.6) * line + vec4(0.10, 0.28, 0.42, 0.0) * exp(-abs(r - 1.055) * 22.0));

            float cover = smoothstep(1.0 + soft, 1.0 - soft, r);
            if (cover > 0.0)
            {
                vec3 n = vec3(q, sqrt(max(1.0 - r * r, 0.0)));
                // tilt the axis towards the viewer and to the side, then rotate
                vec3 m = vec3(n.x * c + n.y * s, n.y * c - n.x * s, n.z); m = vec3(m.x, m.y * 0.94 + m.z * 0.34, m.z * 0.94 - m.y * 0.34);
                float k = cos(spin), l = sin(spin); vec3 d = vec3(m.x * k + m.z * l, m.y, m.z * k - m.x * l);
                vec2 at = onMap(d); vec2 e = vec2(0.0016, 0.0032);
                vec4 ground = textureLod(surface, at, 0.0), more = textureLod(lights, at, 0.0);
                float east = textureLod(surface, at + vec2(e.x, 0), 0.0).a, south = textureLod(surface, at + vec2(0, e.y), 0.0).a;
                vec3 side = normalize(cross(vec3(-s, c, 0.25), n)), down = cross(side, n);
                vec3 bump = normalize(n + (side * (east - ground.a) * -1.0 + down * (south - ground.a) * 1.0) * 6.5 * (1.0 - more.g));
                float sky = dot(n, sun), lit = smoothstep(-0.06, 0.30, sky) * max(dot(bump, sun), 0.0) * 1.15 + 0.02;
                vec3 albedo = ground.rgb * ground.rgb;
                vec3 color = albedo * (vec3(1.75, 1.60, 1.42) * lit + vec3(0.022, 0.03, 0.07));
                color += more.g * vec3(0.35, 0.8, 1.3) * pow(max(dot(reflect(-sun, n), vec3(0, 0, 1)), 0.0), 8.0) * 0.3;
                color = mix(color, vec3(1.5, 1.45, 1.4) * (smoothstep(-0.08, 0.5, sky) * max(sky + 0.12, 0.0)) + vec3(0.015, 0.02, 0.05), more.b * 0.9);
                color += vec3(3.4, 0.72, 0.10) * more.r * (0.35 + 1.2 * smoothstep(0.25, -0.15, sky));      // lights of the inhabitants at night
                float rim = pow(1.0 - n.z, 2.6);
                color += airLight * rim * 1.6 * smoothstep(-0.25, 0.55, sky);
                if (ring.y > 0.0)
                {   // shadow of the ring on the planet
                    vec3 axis = normalize(vec3(-s, c, 0.34)); float t = -dot(n, axis) / dot(sun, axis); if (t > 0.0) color *= 1.0 - 0.65 * dust(length(n + sun * t));
                }
                sum = vec4(mix(sum.rgb, color, cover), max(sum.a, cover));
            }
            if (ring.y > 0.0)
            {   // intersection of the line of sight with the ring's plane, in front of the planet or behind it
                vec3 axis = normalize(vec3(-s, c, 0.34)); float z = -(axis.x * q.x + axis.y * q.y) / axis.z; vec3 p = vec3(q, z);
                float far = length(p), grain = dust(far);
                bool front = r > 1.0 || z > 0.0;
                if (front && grain > 0.0)
                {
                    float along = dot(p, sun); float shade = along < 0.0 && length(p - sun * along) < 1.0 ? 0.12 : 1.0;
                    vec3 color = mix(vec3(0.95, 0.74, 0.52), vec3(0.70, 0.66, 0.80), (far - ring.x) / (ring.y - ring.x)) * 1.05 * shade;
                    float a = clamp(grain * 1.25, 0.0, 0.92);
                    sum = vec4(color * a, a) + sum * (1.0 - a);
                }
            }
            result = sum;
        }
        """;

    /// <summary>Draws the painted sky behind everything.</summary>
    public const string Copy = """
        noperspective in vec2 uv; out vec4 result; uniform sampler2D source;
        void main() { vec3 c = texture(source, uv).rgb; result = vec4(c * c * 2.2, 1); }
        """;

    /// <summary>Stars and nebulae.</summary>
    public const string Sky = """
        noperspective in vec2 uv; out vec4 result; uniform float aspect, seed;
        """ + GroundShaders.Noise + """
        void stars(vec2 p, float scale, float share, float size, inout vec3 c)
        {
            vec2 id = floor(p * scale), f = fract(p * scale);
            if (hash(id + scale) > share) return;
            vec2 q = f - 0.25 - 0.5 * hash2(id + 3.0); float d = length(q), bright = pow(hash(id + 8.0), 3.0);
            vec3 tint = mix(vec3(1.0, 0.80, 0.62), vec3(0.68, 0.84, 1.0), hash(id + 5.0));
            c += tint * (0.35 + 0.65 * bright) * smoothstep(size * (0.6 + bright), 0.0, d);
            c += tint * bright * step(0.7, bright) * 0.25 * (smoothstep(size * 7.0, 0.0, abs(q.x)) * smoothstep(size * 0.5, 0.0, abs(q.y)) + smoothstep(size * 7.0, 0.0, abs(q.y)) * smoothstep(size * 0.5, 0.0, abs(q.x)));
        }
        void main()
        {
            vec2 p = (uv - 0.5) * vec2(aspect, 1.0);
            vec2 w = p * 1.7 + 0.55 * vec2(fbm(p * 2.1, 4), fbm(p * 2.1 + 8.0, 4));
            // a band of nebula from the lower left to the upper right
            float across = dot(p, normalize(vec2(-0.5, 1.0))) + 0.20 * (fbm(p * 1.6 + 3.0, 4) - 0.5), band = exp(-across * across * 9.0);
            float gas = fbm(w * 2.0 + 4.0, 6), dark = fbm(w * 3.2 + 30.0, 6);
            vec3 c = mix(vec3(0.045, 0.055, 0.125), vec3(0.085, 0.075, 0.19), uv.y);
            c += band * smoothstep(0.34, 0.80, gas) * mix(vec3(0.15, 0.20, 0.46), vec3(0.44, 0.20, 0.42), smoothstep(0.35, 0.65, fbm(p * 1.8 + 50.0, 3)));
            c += band * smoothstep(0.56, 0.86, gas) * vec3(0.36, 0.23, 0.22);
            c *= 1.0 - 0.55 * band * smoothstep(0.48, 0.70, dark);
            stars(p, 34.0, 0.35, 0.035, c); stars(p + 5.0, 62.0, 0.30 + 0.35 * band, 0.05, c); stars(p + 9.0, 120.0, 0.22 + 0.4 * band, 0.09, c); stars(p + 2.0, 11.0, 0.30, 0.016, c);
            result = vec4(c, 1);
        }
        """;
}
