namespace Engine.UI;

/// <summary>Draws the records of a <see cref="Painter"/>, each as one quad.</summary>
internal static class InterfaceShader
{
    public const string Vertex = """
        #version 330
        layout(location=0) in vec4 inRect;   layout(location=1) in vec4 inShape; layout(location=2) in vec4 inUv;
        layout(location=3) in vec4 inClip;   layout(location=4) in vec4 inMore;
        layout(location=5) in vec4 inTop;    layout(location=6) in vec4 inBottom;
        layout(location=7) in vec4 inEdge;   layout(location=8) in vec4 inShade;
        uniform vec2 view;
        out vec2 at, uv, screen;
        flat out vec2 size; flat out vec4 shape, area, sector, clip, more, top, bottom, edge, shade;
        const vec2 corner[6] = vec2[](vec2(-1,-1), vec2(-1,1), vec2(1,1), vec2(-1,-1), vec2(1,1), vec2(1,-1));
        void main() {
            size = inRect.zw; shape = inShape; area = inUv; clip = inClip; more = inMore;
            top = inTop; bottom = inBottom; edge = inEdge; shade = inShade;
            vec2 c = corner[gl_VertexID];
            vec2 room = inMore.x == 0. ? vec2(1. + inShape.z) + vec2(0., abs(inShape.w)) : vec2(0.);   // room for the soft shadow
            at = c * (size + room);
            uv = mix(inUv.xy, inUv.zw, c * .5 + .5);
            vec2 a = (inMore.x == 0. ? inUv.xy : inShape.zw) * 6.2831853; sector = vec4(sin(a.x), -cos(a.x), sin(a.y), -cos(a.y));
            float s = sin(inMore.w), k = cos(inMore.w);
            screen = inRect.xy + vec2(at.x * k - at.y * s, at.x * s + at.y * k);
            gl_Position = vec4(screen / view * vec2(2., -2.) + vec2(-1., 1.), 0., 1.);
        }
        """;

    // Colours are premultiplied by alpha: a colour without alpha adds light.
    public const string Fragment = """
        #version 330
        in vec2 at, uv, screen;
        flat in vec2 size; flat in vec4 shape, area, sector, clip, more, top, bottom, edge, shade;
        uniform sampler2D atlas;
        out vec4 color;

        vec4 ink(vec4 c) { return vec4(c.rgb * c.a, c.a); }
        vec4 over(vec4 a, vec4 b) { return a + b * (1. - a.a); }
        float smoothly(float m) { m = clamp(m, 0., 1.); return m * m * (3. - 2. * m); }
        // Distance to a rounded box in pixels, negative inside.
        float box(vec2 p, vec2 h, float r) { vec2 q = abs(p) - h + r; return min(max(q.x, q.y), 0.) + length(max(q, 0.)) - r; }

        // Sector between two turns, for the progress of a cooldown.
        float sweep(float turn) {
            float from = sector.x * at.y - sector.y * at.x, to = at.x * sector.w - at.y * sector.z;
            return clamp((turn > .5 ? max(from, to) : min(from, to)) + .5, 0., 1.);
        }

        vec4 roundedBox() {
            float r = shape.x, border = shape.y, d = box(at, size, r), body = clamp(.5 - d, 0., 1.);
            vec4 c = ink(mix(top, bottom, clamp(at.y / size.y * .5 + .5, 0., 1.)));
            // Highlight along the inner top edge, which fades out at the corners.
            vec2 q = abs(at) - size + r;
            float up = at.y > 0. ? 0. : q.x > 0. && q.y > 0. ? q.y / r : step(q.x, q.y);
            c = over(vec4(area.z * top.a * up * clamp(d + border + area.w + .5, 0., 1.)), c);
            c = over(ink(edge) * (border > 0. ? clamp(d + border + .5, 0., 1.) : 0.), c) * body;
            if (area.y - area.x < 1.) c *= sweep(area.y - area.x);
            // Shadow or glow outside of the box. A box without fill has only that.
            if (top.a + bottom.a == 0.) body = 0.;
            if (shape.z > 0.) c += ink(shade) * vec4(1., 1., 1., more.z) * smoothly(.5 - box(at - vec2(0., shape.w), size, r) / (2. * shape.z)) * (1. - body);
            return c;
        }

        void main() {
            vec4 t = texture(atlas, uv / vec2(textureSize(atlas, 0)));
            if (more.x == 0.) color = roundedBox();
            else if (more.x == 1.) {                        // letter: red = exact coverage, green = distance to its outline
                float far = (t.g - .5) * 2. * shape.x + shape.y;
                float m = shape.y + shape.z == 0. ? t.r : smoothly(.5 + far / (1. + 2. * shape.z));
                color = ink(mix(top, bottom, (uv.y - area.y) / (area.w - area.y))) * m;
            } else if (more.x == 3.) {                      // slope: one side of a line across the box
                float line = mix(area.x, area.y, at.x / size.x * .5 + .5);
                color = ink(mix(top, bottom, at.y / size.y * .5 + .5)) * clamp((at.y - line) * area.z + .5, 0., 1.);
            } else if (more.x == 4.) {                      // a box with a rounded hole with a soft edge
                color = ink(top) * smoothly(box(at - area.xy, area.zw, shape.x) / shape.y);
            } else {                                        // picture
                color = vec4(mix(t.rgb, vec3(dot(t.rgb, vec3(.3, .55, .15))), more.z) * top.rgb, t.a * (1. - shape.y)) * top.a;
                if (shape.w > shape.z && shape.w - shape.z < 1.) color *= sweep(shape.w - shape.z);
            }
            // Clip rectangle, with soft edges at the left and right or at the top and bottom.
            vec2 inside = min(screen - clip.xy, clip.zw - screen);
            color *= step(0., min(inside.x, inside.y)) * (more.y > 0. ? min(inside.x / more.y, 1.) : more.y < 0. ? min(inside.y / -more.y, 1.) : 1.);
        }
        """;
}
