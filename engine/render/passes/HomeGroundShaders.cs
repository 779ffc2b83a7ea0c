namespace Engine.Render;

/// <summary>Paints settled land once: first a plan with heights, then the colours and the sunlight of each slope.</summary>
internal static class HomeGroundShaders
{
    private const string Common = """
        noperspective in vec2 uv;
        uniform vec2 size;
        uniform float seed;
        out vec4 result;

        """ + GroundShaders.Noise;

    /// <summary>Height, distance to the nearest path (below 0: on it), greenness (above 0: meadow), distance to the pond's shore.</summary>
    public const string Plan = Common + """
        uniform vec4 ways[16];         // from x, z to x, z
        uniform vec4 halfWidths[16];
        uniform int wayCount;
        uniform vec4 ring, green, pond; // x, z, half width, half depth

        float toWay(vec2 p)
        {
            vec2 q = p + 2.4 * (vec2(noise(p * 0.09), noise(p * 0.09 + 31.0)) - 0.5);
            float d = ring.z > 0.0 ? abs(length((q - ring.xy) / ring.zw) - 1.0) * min(ring.z, ring.w) - 1.3 : 99.0;
            for (int i = 0; i < wayCount; i++)
            {   // rounded corners where paths meet
                float e = toLine(q, ways[i]) - halfWidths[i].x, k = max(1.8 - abs(d - e), 0.0) / 1.8;
                d = min(d, e) - k * k * 0.45;
            }
            return d;
        }

        float toPond(vec2 p) { return pond.z > 0.0 ? (length((p - pond.xy) / pond.zw) - 1.0 + 0.95 * (fbm(p * 0.075 + 5.0, 3) - 0.5)) * min(pond.z, pond.w) : 99.0; }

        float greenness(vec2 p, float bed)
        {
            vec2 q = (p - green.xy) / green.zw;
            float land = 1.0 - dot(q, q), shore = 0.9 - 0.30 * bed;       // also green near the water
            return max(land, shore) + 1.6 * (fbm(p * 0.045 + 3.0, 4) - 0.5) + 0.22 * (noise(p * 0.5) - 0.5);
        }

        void main()
        {
            vec2 p = (uv - 0.5) * size;
            float way = toWay(p), bed = toPond(p), g = greenness(p, bed), turf = smoothstep(0.0, 0.2, g);
            float h = 5.0 * fbm(p * 0.028, 3) + 0.9 * fbm(p * 0.16, 3) * smoothstep(0.0, 1.6, way);
            h += turf * 0.17 * smoothstep(-0.25, 0.35, way) + 0.10 * turf * fbm(p * 1.7, 2);      // grass is higher than the paving stones
            h -= 1.1 * smoothstep(1.2, -1.0, bed);
            result = vec4(h, way, g, bed);
        }
        """;

    public const string Colors = Common + GroundShaders.Everywhere + """
        uniform vec3 sunDirection;
        uniform sampler2D plan;
        uniform vec2 middle;           // in the world
        uniform vec4 places[9];        // x, z, radius
        uniform int placeCount;
        uniform vec4 green;            // x, z, half width, half depth
        uniform vec2 freeCorner;

        const vec3 soil0 = vec3(0.486, 0.353, 0.400), redSoil0 = vec3(0.470, 0.318, 0.262), soil1 = vec3(0.761, 0.584, 0.494);
        const vec3 grass0 = vec3(0.275, 0.375, 0.310), grass1 = vec3(0.360, 0.440, 0.318), grass2 = vec3(0.468, 0.498, 0.345);
        const vec3 stone0 = vec3(0.710, 0.620, 0.533), stone1 = vec3(0.804, 0.722, 0.612), earth0 = vec3(0.761, 0.584, 0.494), earth1 = vec3(0.878, 0.741, 0.596);

        // Like groundAt, but the rows also blend into each other.
        vec4 seamlessGroundAt(vec2 p)
        {
            float row, z = acrossRows(p.y, row);
            return groundAt(p, mix(rowAt(p.x, z + copySize().y, row - 1.0), rowAt(p.x, z, row), smoothstep(0.0, overlap, z)));
        }

        void flowers(vec2 p, float scale, vec3 petal, float share, inout vec3 c)
        {
            vec2 id = floor(p * scale), f = fract(p * scale);
            if (hash(id + scale * 7.0) > share) return;
            float d = length(f - 0.3 - 0.4 * hash2(id + 3.0));
            c = mix(mix(c, petal, smoothstep(0.17, 0.12, d)), vec3(1.0, 0.86, 0.45), smoothstep(0.06, 0.03, d));
        }

        void main()
        {
            vec2 p = (uv - 0.5) * size, e = 0.09 / size;
            vec4 here = texture(plan, uv);
            float way = here.y, g = here.z, bed = here.w;
            vec3 n = normalize(vec3(here.x - texture(plan, uv + vec2(e.x, 0)).x, 0.09, here.x - texture(plan, uv + vec2(0, e.y)).x));
            float slope = clamp(dot(n, sunDirection) / sunDirection.y, 0.0, 2.0), fine = fbm(p * 1.3, 3);

            // 1. the ground below, with warm soil around the meadows
            vec4 wild = seamlessGroundAt(p + middle);
            vec2 q = (p - green.xy) / green.zw;
            float land = 1.0 - dot(q, q), tone = dot(wild.rgb, vec3(0.3, 0.5, 0.2));
            vec3 darkSoil = mix(soil0, redSoil0, smoothstep(0.05, 0.30, (wild.r - wild.b) / tone));       // violet soil does not fit red rock
            float soil = 0.85 * smoothstep(-0.45, -0.05, land) * (1.0 - 0.8 * smoothstep(0.0, 0.1, (wild.g - wild.r) / tone));       // snow stays visible
            vec3 c = mix(wild.rgb, mix(darkSoil, soil1, smoothstep(0.15, 0.55, tone)) * (0.75 + 0.7 * tone), soil);
            c *= 1.0 - 0.25 * smoothstep(-0.10, 0.06, g);

            // 2. meadow: three greens in soft areas, with brush strokes and darker gaps between tufts
            float meadow = smoothstep(0.02, 0.09, g + 0.10 * (noise(p * 1.6) - 0.5));
            vec3 turf = mix(grass0, grass1, smoothstep(0.35, 0.62, fbm(p * 0.075 + 11.0, 3)));
            turf = mix(turf, grass2, smoothstep(0.50, 0.70, fbm(p * 0.10 + 50.0, 3)) * 0.60);
            turf *= 0.86 + 0.20 * noise(p * vec2(3.6, 1.5) + 2.0 * noise(p * 0.6)) + 0.12 * smoothstep(0.55, 0.85, noise(p * vec2(5.5, 2.4) + 40.0));
            flowers(p, 1.15, vec3(1.0, 0.95, 0.88), 0.30 * smoothstep(0.56, 0.68, fbm(p * 0.10 + 80.0, 3)), turf);
            flowers(p + 7.7, 1.35, vec3(0.98, 0.62, 0.72), 0.26 * smoothstep(0.58, 0.68, fbm(p * 0.10 + 120.0, 3)), turf);
            flowers(p + 3.1, 1.25, vec3(1.0, 0.82, 0.36), 0.26 * smoothstep(0.58, 0.68, fbm(p * 0.09 + 160.0, 3)), turf);
            c = mix(c, turf, meadow);
            float sun = mix(wild.a * 2.0, slope, meadow);

            // 3. pond: pale shore, shallow turquoise, deep blue, and a bright line at the waterline
            if (bed < 3.0)
            {
                c = mix(c, mix(earth1, vec3(0.74, 0.66, 0.54), 0.7), 0.9 * smoothstep(1.1, 0.5, bed + 1.6 * (fine - 0.5)));
                vec3 water = mix(vec3(0.34, 0.54, 0.54), vec3(0.12, 0.27, 0.38), smoothstep(-0.1, -2.6, bed));
                vec2 net = cells(p * 0.55 + 0.6 * vec2(noise(p * 0.5), noise(p * 0.5 + 9.0)));
                water += vec3(0.06, 0.09, 0.08) * smoothstep(0.10, 0.0, net.x) * smoothstep(-5.0, -0.5, bed);
                float wet = smoothstep(0.12, -0.12, bed);
                c = mix(c * (1.0 - 0.22 * smoothstep(0.7, 0.0, bed)), water, wet);
                c = mix(c, vec3(0.84, 0.90, 0.86), 0.6 * smoothstep(0.14, 0.0, abs(bed + 0.30 + 0.12 * sin(p.x * 1.7 + p.y))));
                sun = mix(sun, 1.05, wet);
            }

            // 4. paths of irregular stones, and circles of the same stones around bare earth
            float place = 99.0, inside = 99.0;
            for (int i = 0; i < placeCount; i++)
            {
                float d = length(p - places[i].xy) - places[i].z;
                place = min(place, d + 0.9 * (noise(p * 0.55 + places[i].x) - 0.5) + 0.35 * (noise(p * 2.1) - 0.5));
                inside = min(inside, d);
            }
            float edge = min(way + 0.30 * (noise(p * 2.1) - 0.5) + 4.0 * smoothstep(-0.10, -0.45, land + 0.5 * (noise(p * 0.9) - 0.5)), place);    // ways get lost in the wild
            c *= 1.0 - 0.24 * smoothstep(0.8, 0.0, edge) * step(0.0, edge);
            if (edge < 0.1)
            {
                vec2 flag = cells(p * vec2(0.62, 0.74));
                vec3 slab = mix(stone0, stone1, flag.y) * (0.93 + 0.14 * fine);
                slab = mix(slab * 0.66, slab, smoothstep(0.02, 0.075, flag.x));
                slab = mix(slab, turf * 0.95, 0.75 * meadow * smoothstep(0.055, 0.0, flag.x) * step(0.45, noise(p * 0.7 + 3.0)));   // grass in the joints
                c = mix(c, slab, smoothstep(0.06, -0.06, edge));
                sun = mix(sun, 1.0, smoothstep(0.1, -0.3, edge) * 0.7);
                float earth = smoothstep(-1.2, -2.4, inside + 1.6 * (fbm(p * 0.5, 3) - 0.5));
                c = mix(c, mix(earth0, earth1, smoothstep(0.30, 0.66, fbm(p * 0.40 + 9.0, 3))) * (0.78 + 0.2 * fine + 0.06 * smoothstep(0.4, 0.6, noise(p * 2.6))), earth);
            }

            // at its border the colour is exactly that of the ground below
            vec2 rest = size * 0.5 - abs(p), free = p - freeCorner;
            result = mix(wild, vec4(clamp(c, 0.0, 1.0), clamp(sun * 0.5, 0.0, 1.0)), smoothstep(0.0, 6.0, min(min(rest.x, rest.y), max(free.x, free.y)) + 3.0 * (noise(p * 0.7) - 1.0)));
        }
        """;
}
