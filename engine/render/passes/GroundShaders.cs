namespace Engine.Render;

/// <summary>
/// Paints the surface of a planet once per scene: first its heights, then its colours and the sunlight of each slope. Each
/// frame then needs a single texture read.
/// </summary>
internal static class GroundShaders
{
    /// <summary>Noise and distances for all painted grounds. Needs a uniform "seed".</summary>
    public const string Noise = """
        float square(float x) { return x * x; }       // pow is undefined below 0
        float hash(vec2 p) { p += seed; vec3 q = fract(vec3(p.xyx) * 0.1031); q += dot(q, q.yzx + 33.33); return fract((q.x + q.y) * q.z); }
        vec2 hash2(vec2 p) { return vec2(hash(p), hash(p + 71.7)); }
        float noise(vec2 p)
        {
            vec2 i = floor(p), f = fract(p); f = f * f * f * (f * (f * 6.0 - 15.0) + 10.0);
            return mix(mix(hash(i), hash(i + vec2(1, 0)), f.x), mix(hash(i + vec2(0, 1)), hash(i + vec2(1, 1)), f.x), f.y);
        }
        float fbm(vec2 p, int octaves)
        {
            float v = 0.0, a = 0.5;
            for (int i = 0; i < octaves; i++) { v += a * noise(p); p = mat2(1.6, 1.2, -1.2, 1.6) * p + 17.3; a *= 0.5; }
            return v;
        }
        // x = distance to the nearest border between slabs, y = the slab's own random number
        vec2 cells(vec2 p)
        {
            vec2 i = floor(p), f = fract(p), best = vec2(0), cell = vec2(0); float d = 9.0;
            for (int y = -1; y <= 1; y++) for (int x = -1; x <= 1; x++)
            { vec2 g = vec2(x, y), r = g + hash2(i + g) * 0.8 + 0.1 - f; float q = dot(r, r); if (q < d) { d = q; best = r; cell = g; } }
            float edge = 9.0;
            for (int y = -2; y <= 2; y++) for (int x = -2; x <= 2; x++)
            { vec2 g = cell + vec2(x, y), r = g + hash2(i + g) * 0.8 + 0.1 - f; if (dot(r - best, r - best) > 0.0001) edge = min(edge, dot(0.5 * (r + best), normalize(r - best))); }
            return vec2(edge, hash(i + cell));
        }
        float toLine(vec2 p, vec4 line) { vec2 d = line.zw - line.xy; return length(p - line.xy - d * clamp(dot(p - line.xy, d) / dot(d, d), 0.0, 1.0)); }

        """;

    /// <summary>Reads the painted ground at any position. Beyond the painted area, copies of the part left of the pavement follow.</summary>
    public const string Everywhere = """
        uniform sampler2D ground;
        uniform vec4 groundMap;        // left and near edge, then 1 / size
        uniform vec2 paved;            // x and z of the pavement's centre
        const float overlap = 10.0;
        vec2 copySize() { return min(vec2(paved.x - 24.0 - groundMap.x, 1e9), 1.0 / groundMap.zw) - overlap; }

        // Reads a row of copies, which blend into each other. The rows start where the ground itself or the town hides their first border.
        vec4 rowAt(float x, float z, float row)
        {
            x = mod(x - (row < 0.0 ? groundMap.x + 1.0 / groundMap.z - overlap : paved.x + 24.0), copySize().x);
            return mix(textureLod(ground, vec2(x + copySize().x, z) * groundMap.zw, 0.0), textureLod(ground, vec2(x, z) * groundMap.zw, 0.0), smoothstep(0.0, overlap, x));
        }
        float acrossRows(float z, out float row)
        {
            z -= groundMap.y + 1.0 / groundMap.w - 20.0;
            row = floor(z / copySize().y);
            return z - row * copySize().y;
        }

        // The ground, which becomes the given copy towards its border.
        vec4 groundAt(vec2 p, vec4 copy)
        {
            vec2 at = p - groundMap.xy, inside = min(at, 1.0 / groundMap.zw - at);
            return mix(copy, texture(ground, at * groundMap.zw), smoothstep(0.0, overlap, min(inside.x, inside.y)));
        }
        vec4 groundAt(vec2 p)
        {
            float row, z = acrossRows(p.y, row);
            return groundAt(p, rowAt(p.x, z, row));
        }

        """;

    private const string Common = """
        noperspective in vec2 uv;
        uniform vec4 groundMap;        // left and near edge, then 1 / size
        uniform vec4 craters[24];      // x, z, radius, depth
        uniform int craterCount;
        uniform vec4 roads[4];         // from x, z to x, z
        uniform int roadCount;
        uniform vec3 amounts;          // dust, bare rock, growth
        uniform vec4 paving;           // x, z, yaw in radians, radius

        uniform float seed;
        """ + Noise + """
        float trodden(vec2 p)
        {
            vec2 q = p + 5.0 * (vec2(noise(p * 0.07), noise(p * 0.07 + 31.0)) - 0.5);
            float d = 1e9;
            for (int i = 0; i < roadCount; i++) d = min(d, toLine(q, roads[i]));
            return d > 16.0 ? 0.0 : smoothstep(11.0, 2.0, d + 5.0 * (fbm(p * 0.12, 3) - 0.5));
        }

        float dustAt(vec2 p) { return smoothstep(0.47, 0.60, fbm(p * 0.030 + vec2(3.1, 8.4) + 0.5 * fbm(p * 0.08, 2), 4) + (amounts.x - 0.5) * 0.5); }
        float rockAt(vec2 p, float dust, float road) { return smoothstep(0.47, 0.56, fbm(p * 0.040 + vec2(40.0, 11.0), 4) + (amounts.y - 0.5) * 0.5) * (1.0 - dust) * (1.0 - 0.8 * road); }
        float awayFromCraters(vec2 p)
        {
            float free = 1.0;
            for (int i = 0; i < craterCount; i++) free *= smoothstep(1.1, 1.9, length(p - craters[i].xy) / craters[i].z);
            return free;
        }
        vec2 slabs(vec2 p) { return cells(p * vec2(0.15, 0.21) + 0.45 * vec2(noise(p * 0.22), noise(p * 0.22 + 5.0))); }

        """;

    public const string Heights = Common + """
        out vec4 result;

        // Height of the land in steps, whose edges are at whole numbers.
        float levelAt(vec2 p)
        {
            p += 11.0 * vec2(noise(p * 0.06 + 3.0), noise(p * 0.06 + 44.0)) + 2.2 * vec2(noise(p * 0.31 + 7.0), noise(p * 0.31 + 52.0));
            return 4.0 * noise(mat2(0.8, 0.6, -0.6, 0.8) * p * 0.030 + 27.0) + 1.4 * noise(mat2(0.6, 0.8, -0.8, 0.6) * p * 0.067 + 61.0);
        }

        // Low steps of worn rock, equally steep everywhere. There are none on level land and paths, below the base and at craters.
        float stepAt(vec2 p, float road)
        {
            float level = levelAt(p), part = fract(level);
            float slope = length(vec2(levelAt(p + vec2(0.3, 0)), levelAt(p + vec2(0, 0.3))) - level) / 0.3;
            float amount = smoothstep(0.04, 0.12, slope) * smoothstep(0.30, 0.72, noise(p * 0.085 + 80.0)) * (1.0 - 0.85 * road);
            amount *= smoothstep(22.0, 30.0, length(p - paving.xy)) * awayFromCraters(p);
            return 1.4 * amount * (smoothstep(0.0, 0.45, part / max(slope, 0.001)) - part);
        }

        void main()
        {
            vec2 p = uv / groundMap.zw + groundMap.xy;
            float dust = dustAt(p), road = trodden(p), h = 6.5 * fbm(p * 0.026, 3) + 1.1 * fbm(p * 0.15, 3) + 0.10 * fbm(p * 1.1, 2);
            // ripples made by the wind, only where dust lies
            vec2 w = p + 3.0 * vec2(noise(p * 0.10), noise(p * 0.10 + 9.0));
            float ripple = sin(dot(w, vec2(0.50, 1.45)) + 2.5 * noise(p * 0.22));
            h += dust * 0.16 * ripple * ripple * smoothstep(0.3, 0.6, noise(p * 0.08 + 50.0));
            h += stepAt(p, road);
            // slabs of bare rock, each with its own tilt
            float rock = rockAt(p, dust, road);
            if (rock > 0.0)
            {
                vec2 c = slabs(p);
                h += rock * (0.30 * smoothstep(0.0, 0.02 + 0.08 * noise(p * 0.35 + 70.0), c.x) + 0.45 * (c.y - 0.5));
            }
            for (int i = 0; i < craterCount; i++)
            {
                vec2 q = p - craters[i].xy; float r = craters[i].z, d = length(q) / r;
                if (d > 2.8) continue;
                d *= 1.0 + 0.16 * (noise(normalize(q + 0.001) * 2.2 + craters[i].xy) - 0.5);
                float bowl = d < 1.0 ? (d * d * (1.6 - 0.6 * d) - 1.0) : 0.0, rim = exp(-square((d - 1.02) / (d < 1.0 ? 0.15 : 0.38)));
                h += craters[i].w * (bowl + 0.55 * rim * (0.8 + 0.4 * noise(q * min(0.9, 2.5 / r))));
            }
            result = vec4(h, 0, 0, 1);
        }
        """;

    public const string Colors = Common + """
        out vec4 result;               // a = sunlight on the slope, 0.5 = level
        uniform sampler2D heights;
        uniform vec3 sunDirection;
        uniform vec3 deep, stone, dusty, pale, growth, slabColor;
        uniform vec4 gapColor;         // a = strength
        uniform vec4 places[9];        // x, z, radius

        const float middleHeight = 3.4, perHeight = 0.70;      // cotangent of the cameras' angle
        float heightAt(vec2 p) { return texture(heights, (p - groundMap.xy) * groundMap.zw).r - middleHeight; }

        // The ground is drawn as a plane, but the cameras of battle and home look down at 55 degrees. So its relief is painted
        // as seen from there: near edges hide what lies behind them. Follows the line of sight down to the surface.
        vec2 seenAt(vec2 p)
        {
            float height = 3.4, drop = 0.34, lastGap = 1.0;
            for (int i = 0; i < 24; i++)
            {
                float gap = height - heightAt(p - vec2(0, perHeight * height));
                if (gap <= 0.0) { height += drop * gap / (gap - lastGap); break; }
                lastGap = gap; height -= drop;
            }
            return p - vec2(0, perHeight * height);
        }

        // Share of the sunlight that higher ground lets through.
        float sunAt(vec2 p, float h)
        {
            float light = 1.0;
            for (float reach = 0.25; reach < 9.0; reach *= 1.28)
                light = min(light, 0.5 + 4.0 * (h + 0.04 + reach * sunDirection.y - heightAt(p + reach * sunDirection.xz)) / (0.35 + reach));
            return 0.25 + 0.75 * clamp(light, 0.0, 1.0);
        }

        // Share of the sky that higher ground around lets through.
        float skyAt(vec2 p, float h)
        {
            float hidden = 0.0;
            for (int i = 0; i < 12; i++)
            {
                float reach = i < 6 ? 0.55 : 1.7, turn = 1.047 * float(i) + (i < 6 ? 0.0 : 0.52);
                hidden += clamp((heightAt(p + reach * vec2(cos(turn), sin(turn))) - h) / reach, 0.0, 1.2);
            }
            return 1.0 - 0.5 * smoothstep(0.0, 8.0, hidden);
        }

        // One stone per grid cell, with a lit top and a shadow away from the sun.
        void stones(vec2 p, float scale, float share, inout vec3 c)
        {
            vec2 id = floor(p * scale), f = fract(p * scale);
            if (hash(id + scale * 13.0) > share) return;
            float size = 0.07 + 0.16 * pow(hash(id + 4.0), 2.0), turn = 6.28 * hash(id + 2.0), cs = cos(turn), sn = sin(turn);
            vec2 q = (f - 0.35 - 0.3 * hash2(id + 9.0)) / size, away = normalize(sunDirection.xz);
            float a = atan(q.y, q.x) + turn, corner = 1.0 + 0.16 * cos(a * 3.0) + 0.10 * cos(a * 5.0 + turn);
            c *= 1.0 - 0.42 * smoothstep(1.3, 0.7, length(q + away * 0.7) * corner);
            float d = length(q * vec2(1.0, 1.0 + 0.5 * hash(id + 7.0))) * corner;
            if (d > 1.0) return;
            vec2 side = vec2(q.x * cs - q.y * sn, q.x * sn + q.y * cs);
            vec3 face = side.x > 0.25 ? vec3(cs, 0.9, -sn) : side.y > 0.1 ? vec3(sn, 0.9, cs) : vec3(-0.2, 1.0, 0.1);
            c = mix(c, mix(stone, dusty, 0.3 + 0.7 * hash(id + 6.0)) * (0.55 + 0.55 * dot(normalize(face), sunDirection)), smoothstep(1.0, 0.85, d));
        }

        void main()
        {
            vec2 onPlane = uv / groundMap.zw + groundMap.xy, p = seenAt(onPlane);
            float e = 0.09, h = heightAt(p);
            vec3 n = normalize(vec3(h - heightAt(p + vec2(e, 0)), e, h - heightAt(p + vec2(0, e))));
            float road = trodden(p), dust = dustAt(p), rock = rockAt(p, dust, road);
            float broad = fbm(p * 0.016 + 4.0, 3), patches = fbm(p * 0.11 + 30.0, 3), fine = fbm(p * 1.3, 3);

            // four colours in soft areas with visible borders
            vec3 c = mix(deep, stone, smoothstep(0.36, 0.56, broad + 0.35 * (patches - 0.5)));
            c = mix(c, dusty, 0.85 * dust);
            c = mix(c, pale, dust * smoothstep(0.50, 0.62, fbm(p * 0.055 + 20.0, 3)) * 0.75);
            if (rock > 0.0)
            {
                vec2 plate = slabs(p);
                c = mix(c, mix(deep * 0.92, stone * 1.06, plate.y), rock * 0.85);
                float crack = 0.010 + 0.060 * pow(noise(p * 0.35 + 70.0), 2.0); // cracks open and close along their way
                c *= 1.0 - rock * 0.22 * (1.0 - smoothstep(crack * 0.3, crack, plate.x));
            }
            c = mix(c, mix(dusty, pale, 0.5), 0.6 * road);
            c *= 0.90 + 0.20 * fine;
            c *= 0.94 + 0.12 * patches;

            // growth in hollows
            float moss = amounts.z * smoothstep(0.55, 0.66, fbm(p * 0.05 + 60.0, 4)) * (1.0 - dust) * (1.0 - road);
            c = mix(c, growth * (0.8 + 0.5 * fine), moss * (0.20 + 0.55 * smoothstep(0.42, 0.62, noise(p * 1.1) * 0.6 + noise(p * 2.7) * 0.4)));

            float loose = (1.0 - 0.75 * dust) * (1.0 - 0.6 * road);
            float field = smoothstep(0.42, 0.70, fbm(p * 0.09 + 90.0, 3)); // stones lie in fields, not evenly
            stones(p, 1.25, 0.55 * field * loose + 0.03, c);
            stones(p + 31.7, 0.62, 0.42 * field * loose + 0.02, c);

            // craters: dark floor, and rays of pale dust
            for (int i = 0; i < craterCount; i++)
            {
                vec2 q = p - craters[i].xy; float d = length(q) / craters[i].z;
                if (d > 2.8) continue;
                vec2 way = normalize(q + 0.001);
                c *= 1.0 - 0.16 * smoothstep(1.0, 0.3, d);
                float ray = smoothstep(0.30, 0.85, noise(way * 4.0 + craters[i].xy) * 0.6 + 0.5 * noise(way * 9.0 + craters[i].yx));
                c = mix(c, pale, smoothstep(2.8, 1.0, d) * smoothstep(0.9, 1.05, d) * ray * 0.55);
            }
            float sun = clamp(dot(n, sunDirection) / sunDirection.y, 0.0, 2.0) * sunAt(p, h);
            sun = 0.22 + 0.78 * sun;
            c *= skyAt(p, h);
            p = onPlane;

            // slabs aligned with the base, broken at their border
            vec2 b = p - paving.xy; float cs = cos(paving.z), sn = sin(paving.z);
            b = vec2(b.x * cs - b.y * sn, b.x * sn + b.y * cs);
            vec2 tile = b / 2.6; tile.x += 0.5 * mod(floor(tile.y), 2.0);
            vec2 id = floor(tile), f = abs(fract(tile) - 0.5);
            vec2 middle = (id + 0.5 - vec2(0.5 * mod(id.y, 2.0), 0)) * 2.6;
            float reach = length(middle) - paving.w;
            for (int i = 0; i < 9; i++) if (places[i].z > 0.0)
            {
                vec2 q = places[i].xy - paving.xy; q = vec2(q.x * cs - q.y * sn, q.x * sn + q.y * cs);
                float t = clamp(dot(middle, q) / dot(q, q), 0.0, 1.0);     // a path from the centre to each circle
                reach = min(reach, min(length(middle - q) - places[i].z, length(middle - q * t) - 1.9));
            }
            float paved = step(reach + 2.4 * (hash(id) - 0.45), 0.0);
            float seam = smoothstep(0.5, 0.455, max(f.x, f.y));
            vec3 slab = slabColor * mix(0.91, 1.09, hash(id + 5.0)) * (0.90 + 0.2 * fine);
            slab = mix(slab, dusty, 0.55 * smoothstep(0.42, 0.7, fbm(p * 0.25 + 7.0, 3)));
            c = mix(c, mix(mix(c * 0.55, gapColor.rgb, gapColor.a), slab, seam), paved);
            sun = mix(sun, 1.0 + 0.25 * (1.0 - seam), paved * 0.85);

            result = vec4(clamp(c, 0.0, 1.0), clamp(sun * 0.5, 0.0, 1.0));
        }
        """;

    /// <summary>Tiles per side of the visible area. Cloud shadows are wide, so they are only computed at the tiles' corners.</summary>
    public const int Tiles = 16;

    public const string Vertex = ShaderParts.ShadowSpace + """
        layout(location = 0) in vec2 corner;
        uniform mat4 viewProjection;
        uniform int tiles;
        uniform vec4 seen;             // the visible area: centre and half size
        noperspective out vec2 at;
        noperspective out float vClouds;
        void main()
        {
            vec2 tile = vec2(gl_InstanceID % tiles, gl_InstanceID / tiles);
            at = seen.xy + ((tile * 2.0 + corner + 1.0) / float(tiles) - 1.0) * seen.zw;
            vClouds = cloudShade(at);
            gl_Position = viewProjection * vec4(at.x, groundHeight, at.y, 1);
        }
        """;

    public const string Fragment = ShaderParts.ShadowSpace + ShaderParts.Sunlight + Everywhere + """
        noperspective in vec2 at;
        noperspective in float vClouds;
        uniform vec3 sunDirection, sunColor, skyColor;
        uniform sampler2D stains;
        uniform float stainOpacity;
        #ifdef HOME
        uniform sampler2D home;
        uniform vec4 homeMap;          // left and near edge, then 1 / size
        #endif
        out vec4 result;
        void main()
        {
            vec2 uv = (at - groundMap.xy) * groundMap.zw;
        #ifdef HOME
            vec2 atHome = (at - homeMap.xy) * homeMap.zw;
            vec4 g = mix(groundAt(at), texture(home, atHome), step(max(abs(atHome.x - 0.5), abs(atHome.y - 0.5)), 0.5));
        #else
            vec4 g = texture(ground, abs(uv - 2.0 * round(uv * 0.5)));     // mirrored here, because a mirroring texture is slower in software
        #endif
            vec4 d = texture(stains, uv) * stainOpacity;
            vec3 c = g.rgb * (1.0 - d.a) + d.rgb;
            c *= c;
            float sun = sunlight(vec3((at - shadowRect.xy) * shadowRect.zw, 0.997)) * g.a * 2.0 * sunDirection.y * vClouds;
            result = vec4(c * (skyColor + sunColor * sun), 1);
        }
        """;
}
