namespace Engine.Render;

/// <summary>Paints a planet's surface seen from high above: craters of every size, and the land of each zone's owner.</summary>
internal static class ZoneLandShaders
{
    /// <summary>Height of each pixel.</summary>
    public const string Heights = Common + """
        out float result;
        // A new crater covers the older ones: under it, p is moved to its middle, so that their relief is level there.
        float crater(inout vec2 p, vec2 middle, float r, float uneven)
        {
            float d = length(p - middle) / r * uneven;
            if (d > 2.0) return 0.0;
            p = mix(middle, p, smoothstep(0.9, 1.5, d));
            return (d < 1.0 ? d * d * d * (1.7 - 0.7 * d) - 1.0 : 0.0) + 0.45 * exp(-square((d - 1.02) / (d < 1.0 ? 0.15 : 0.32)));
        }
        // small craters: at most one per cell, in groups with plains between them
        float dents(inout vec2 p, float scale, float share)
        {
            vec2 q = p * scale, i = floor(q); float h = 0.0, uneven = 0.90 + 0.2 * noise(q * 3.3);
            for (int y = -1; y <= 1; y++) for (int x = -1; x <= 1; x++)
            {
                vec2 c = i + vec2(x, y); if (hash(c + scale * 50.0) > share * hash(floor(c * 0.4) + 5.0)) continue;
                float r = 0.12 + 0.26 * square(hash(c + 2.0));
                h += r * (0.22 + 0.26 * hash(c + 3.0)) * crater(q, c + 0.2 + 0.6 * hash2(c + 9.0), r, uneven);
            }
            p = q / scale;
            return h / scale;
        }
        float height(vec2 p)
        {
            float h = 0.25 * fbm(p * 0.4, 2) + dents(p, 0.14, 0.6) + dents(p, 0.060, 0.6) + dents(p, 0.026, 0.5);       // the smallest are the newest
            for (int i = 0; i < craterCount; i++)
                h += craters[i].w * crater(p, craters[i].xy, craters[i].z, 0.91 + 0.18 * noise(normalize(p - craters[i].xy + 0.001) * 2.6 + craters[i].xy));
            return h + 30.0 * fbm(p * 0.009, 4) + 2.4 * fbm(p * 0.06, 4);
        }
        void main() { result = height(uv / groundMap.zw + groundMap.xy); }
        """;

    /// <summary>Colours, and the sunlight of each slope.</summary>
    public const string Colors = Common + """
        out vec4 result;
        uniform sampler2D heights;
        uniform vec2 perUnit;          // size of a unit in the texture of heights
        uniform float margin;          // pixels that it has more on each side
        uniform vec3 sunDirection;
        uniform vec3 ground0, ground1, ground2, ground3, mineral;
        float toTrail(vec2 p)
        {
            vec2 q = p; float d = 999.0;
            for (int i = 0; i < trailCount; i++) d = min(d, toLine(q, trails[i]));
            return d;
        }

        float heightAt(vec2 at, vec2 away) { return texture(heights, at + away * perUnit).r; }
        // Share of the sunlight that higher ground lets through.
        float sunAt(vec2 at, float h)
        {
            float light = 1.0;
            for (float reach = 0.8; reach < 10.0; reach *= 1.5)
                light = min(light, 0.5 + 3.0 * (h + 0.1 + reach * sunDirection.y - heightAt(at, reach * sunDirection.xz)) / (0.6 + reach));
            return 0.4 + 0.6 * clamp(light, 0.0, 1.0);
        }
        // Share of the sky that higher ground around lets through.
        float skyAt(vec2 at, float h)
        {
            float hidden = 0.0;
            for (int i = 0; i < 12; i++)
            {
                float reach = i < 6 ? 1.6 : 5.0, turn = 1.047 * float(i) + (i < 6 ? 0.0 : 0.52);
                hidden += clamp((heightAt(at, reach * vec2(cos(turn), sin(turn))) - h) / reach, 0.0, 1.2);
            }
            return 1.0 - 0.45 * smoothstep(0.0, 5.0, hidden);
        }
        void main()
        {
            vec2 p = uv / groundMap.zw + groundMap.xy;
            vec2 at = (gl_FragCoord.xy + margin) / vec2(textureSize(heights, 0)); float h = heightAt(at, vec2(0)), e = 0.35;
            vec3 n = normalize(vec3(h - heightAt(at, vec2(e, 0)), e, h - heightAt(at, vec2(0, e))));
            float sun = (0.25 + 0.75 * clamp(dot(n, sunDirection) / sunDirection.y, 0.0, 2.0)) * sunAt(at, h), fine = fbm(p * 0.45, 4), broad = fbm(p * 0.007 + 4.0, 4), patches = fbm(p * 0.035 + 30.0, 4);
            vec3 c = mix(ground0, ground1, smoothstep(0.34, 0.50, broad + 0.25 * (patches - 0.5)));
            c = mix(c, ground2, smoothstep(0.46, 0.60, broad + 0.30 * (patches - 0.5)));
            c = mix(c, ground3, smoothstep(0.58, 0.70, broad + 0.35 * (patches - 0.5)) * 0.8);
            c *= 0.90 + 0.20 * fine;
            for (int i = 0; i < craterCount; i++)
            {
                vec2 q = p - craters[i].xy, way = normalize(q + 0.001); float d = length(q) / craters[i].z;
                c *= 1.0 - 0.22 * smoothstep(1.0, 0.4, d);
                float ray = smoothstep(0.38, 0.80, noise(way * 3.1 + craters[i].xy) * 0.6 + 0.5 * noise(way * 8.0 + craters[i].yx));
                c = mix(c, ground3 * 1.05, smoothstep(3.6, 1.0, d) * smoothstep(0.9, 1.1, d) * ray * 0.55);
            }
            c *= skyAt(at, h);
            float trail = toTrail(p);
            c = mix(c, ground3 * 1.02, 0.55 * smoothstep(4.2, 2.2, trail + 1.6 * (fine - 0.5))); c *= 1.0 - 0.16 * smoothstep(0.9, 0.0, abs(trail - 4.2));
            float glow = 0.0;
            for (int i = 0; i < playerCount; i++)
            {   // the player's land: raked dust, green beds, a paved centre
                vec2 q = p - zones[i].xy; float r = zones[i].z, rings = length(q), own = smoothstep(r * 0.98, r * 0.93, rings);
                c = mix(c, mix(vec3(0.50, 0.52, 0.62), vec3(0.60, 0.62, 0.70), fine) * (0.95 + 0.07 * sin(rings * 2.1)), own * 0.72);       // raked in rings
                c = mix(c, vec3(0.74, 0.90, 0.98), 0.85 * smoothstep(0.9, 0.3, abs(rings - r * 0.955)));                            // and a visible border
                // green beds between two rings, divided into sectors, with three rows of plants in each
                float band = floor((rings - 19.5) / 5.2), a = atan(q.y, q.x) / 6.2832 * (14.0 + 6.0 * band); vec2 f = vec2(fract((rings - 19.5) / 5.2), fract(a)), gap = min(f, 1.0 - f);
                float bed = step(0.0, band) * step(band, 2.5) * step(hash(vec2(band, floor(a)) + zones[i].xy), 0.62);
                c = mix(c, mix(mineral, mineral * vec3(1.35, 1.18, 0.80), hash(vec2(floor(a), band + 3.0))) * (0.86 + 0.16 * noise(p * 0.35) + 0.10 * cos(18.85 * f.x)), bed * smoothstep(0.06, 0.14, gap.x) * smoothstep(0.05, 0.12, gap.y));
                sun = mix(sun, 1.0, own * 0.7); c = mix(c, vec3(0.70, 0.66, 0.62) * (0.93 + 0.14 * hash(floor(q / 2.6))), smoothstep(17.2, 16.6, rings));
                c *= 1.0 - 0.25 * smoothstep(1.2, 0.0, abs(rings - 17.0));
            }
            for (int i = playerCount; i < zoneCount; i++)
            {   // the enemies' land: organic growth with glowing cracks
                vec2 q = p - zones[i].xy; float r = zones[i].z, d = length(q) / r + 0.50 * (fbm(p * 0.045 + 11.0, 4) - 0.5) + 0.20 * sin(atan(q.y, q.x) * 9.0 + 4.0 * noise(p * 0.05)) * smoothstep(0.5, 1.0, length(q) / r);
                float creep = smoothstep(1.0, 0.84, d);
                vec2 cell = cells(p * 0.085 + 0.8 * vec2(noise(p * 0.06), noise(p * 0.06 + 9.0)));
                vec3 flesh = mix(vec3(0.20, 0.10, 0.20), vec3(0.33, 0.15, 0.24), cell.y) * (0.82 + 0.36 * fine);
                flesh *= 0.70 + 0.30 * smoothstep(0.0, 0.16, cell.x);
                float vein = smoothstep(0.045, 0.0, cell.x) * smoothstep(0.95, 0.40, d) * smoothstep(0.30, 0.60, noise(p * 0.10 + 5.0));
                c *= 1.0 - 0.40 * smoothstep(1.10, 0.98, d) * (1.0 - creep);
                if (zones[i].w > 2.5) flesh = mix(flesh, vec3(0.15, 0.08, 0.17) * (0.78 + 0.4 * fine), smoothstep(26.0, 18.0, length(q) + 8.0 * (fine - 0.5)));   // a dark floor, on which the boss stands out
                if (zones[i].w > 2.5) vein *= smoothstep(20.0, 26.0, length(q));
                c = mix(c, flesh, creep * 0.94); c = mix(c, vec3(1.0, 0.46, 0.14), vein * 0.85); glow = max(glow, vein); sun = mix(sun, 1.0, creep * 0.8);
            }
            sun = mix(sun, 2.0, glow * 0.8);
            result = vec4(clamp(c, 0.0, 1.0), clamp(sun * 0.5, 0.0, 1.0));
        }
        """;

    /// <summary>Only what reaches the tile that is being painted is set, because software drawing executes every branch.</summary>
    private const string Common = """
        noperspective in vec2 uv;
        uniform vec4 groundMap;        // left and near edge, then 1 / size
        uniform vec4 zones[12];        // x, z, radius, 1 = player, 2 = enemy, 3 = boss; the player's come first
        uniform int zoneCount, playerCount;
        uniform vec4 trails[48];       // sections of the trails: from x, z to x, z
        uniform int trailCount;
        uniform vec4 craters[18];      // the large craters: x, z, radius, depth
        uniform int craterCount;
        uniform float seed;
        """ + GroundShaders.Noise;
}
