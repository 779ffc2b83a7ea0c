namespace Engine.Render;

/// <summary>Shaders for effects and for stains on the ground.</summary>
internal static class SpriteShaders
{
    public const string Vertex = """
        layout(location = 0) in vec2 corner;
        layout(location = 1) in vec4 centerShape;
        layout(location = 2) in vec4 axisX;   // w = additive
        layout(location = 3) in vec4 axisY;   // w = intensity
        layout(location = 4) in vec4 bright;
        layout(location = 5) in vec4 dark;
        uniform mat4 viewProjection;
        uniform vec3 towardsViewer;           // zero when painting stains
        uniform float groundHeight;
        noperspective out vec2 uv; noperspective out vec4 vBright; noperspective out vec3 vDark; noperspective out float vAdditive;
        void main()
        {
            float cell = floor(centerShape.w + 0.5);
            uv = (vec2(mod(cell, 8.0), floor(cell / 8.0)) + corner * vec2(0.49, -0.49) + 0.5) / vec2(8.0, 4.0);
            // Upright sprites are moved towards the viewer, so that the ground does not cut them. In an orthographic view that
            // changes nothing else. Flat sprites stay below the models.
            vec3 world = centerShape.xyz + axisX.xyz * corner.x + axisY.xyz * corner.y;
            float pull = 0.1;
            if (abs(axisX.y) + abs(axisY.y) > 0.001)
            {
                pull = min(max(length(axisX.xyz), length(axisY.xyz)), 16.0);
                pull = max(pull, (groundHeight + 0.1 - world.y) / max(towardsViewer.y, 0.1));     // a low camera needs more at the lower corners
            }
            world += towardsViewer * pull;
            vBright = vec4(bright.rgb * bright.rgb * axisY.w, bright.a);
            vDark = dark.rgb * dark.rgb * axisY.w;
            vAdditive = axisX.w;
            gl_Position = viewProjection * vec4(world, 1);
        }
        """;

    public const string Fragment = """
        noperspective in vec2 uv; noperspective in vec4 vBright; noperspective in vec3 vDark; noperspective in float vAdditive;
        uniform sampler2D atlas;   // r = brightness, a = opacity
        out vec4 result;
        void main()
        {
            vec4 t = texture(atlas, uv);
            float alpha = t.a * vBright.a;
            vec3 c = mix(vDark, vBright.rgb, t.r);
        #ifdef STAINS                 // their map keeps the colours as on the screen
            c = sqrt(c);
        #endif
            result = vec4(c * alpha, alpha * (1.0 - vAdditive));
        }
        """;
}
