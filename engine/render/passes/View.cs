namespace Engine.Render;

/// <summary>Values that all passes of a frame share: camera, light and visible ground.</summary>
internal sealed class View
{
    /// <summary>Distance behind the camera's object that is also drawn. An orthographic view does not change by it.</summary>
    private const float Behind = 60;

    /// <summary>Max height of objects whose shadows are drawn at the edges of the picture. A wide view includes higher ones.</summary>
    private const float MinTall = 12, TallShare = 0.35f;

    private Matrix4x4 _viewProjection;
    private Vector4 _seen, _shadowRect;
    private Vector3 _eye, _forward, _clouds;
    private Vector2 _halfSize, _shadowShear, _shadowTexel;
    private float _homeLight;

    public LightingPreset Lighting { get; private set; } = new();
    public Vector3 Right { get; private set; }
    public Vector3 Up { get; private set; }
    public Vector3 TowardsViewer => -_forward;
    public Vector3 SunDirection { get; private set; }
    public float GroundHeight { get; private set; }

    /// <summary>Visible area of the ground: x and z of its centre, and half its size.</summary>
    public Vector4 SeenGround => _seen;

    /// <summary>Area of the ground that the shadow map covers: left and near edge, then 1 / size.</summary>
    public Vector4 ShadowArea => _shadowRect;

    /// <summary>Pixels per unit of the target, whose resolution may differ from the window's.</summary>
    public float PixelsPerUnit { get; private set; }

    public void Update(Camera camera, Visuals visuals, double time, int pictureHeight, int shadowWidth, int shadowHeight)
    {
        GroundHeight = visuals.GroundHeight;
        (Right, Up, _forward) = (camera.Transform.Right, camera.Transform.Up, camera.Transform.Forward);
        PixelsPerUnit = pictureHeight / (2 * camera.HalfHeight);

        FindSeenGround(camera);
        FindLight(visuals);
        if (SunDirection.Y < 0.2f)          // limits the length of shadows
            SunDirection = Vector3.Normalize(SunDirection with { Y = 0.2f });
        _shadowShear = new Vector2(SunDirection.X, SunDirection.Z) / SunDirection.Y;
        _clouds = new Vector3(Lighting.Wind * (float)(time % 10_000), Lighting.Clouds);

        (_eye, _halfSize) = (camera.Transform.Position, new Vector2(camera.HalfWidth, camera.HalfHeight));
        Vector3 x = Right / camera.HalfWidth, y = Up / camera.HalfHeight, z = _forward * (2 / (camera.FarClip + Behind));
        _viewProjection = new Matrix4x4(
            x.X, x.Y, x.Z, -Vector3.Dot(x, _eye),
            y.X, y.Y, y.Z, -Vector3.Dot(y, _eye),
            z.X, z.Y, z.Z, -Vector3.Dot(z, _eye) - 1 + (2 * Behind / (camera.FarClip + Behind)),
            0, 0, 0, 1);

        FitShadows(shadowWidth, shadowHeight);
    }

    public bool Shows(Vector3 center, float radius) =>
        MathF.Abs(Vector3.Dot(center - _eye, Right)) < _halfSize.X + radius && MathF.Abs(Vector3.Dot(center - _eye, Up)) < _halfSize.Y + radius;

    public bool ShowsShadow(Vector3 center, float radius)
    {
        Vector2 fall = _shadowShear * (center.Y - GroundHeight);
        return Shows(new Vector3(center.X - fall.X, GroundHeight, center.Z - fall.Y), radius / SunDirection.Y);
    }

    /// <summary>Sets all values in a shader. Uniforms that it lacks are skipped.</summary>
    public void Apply(ShaderProgram program)
    {
        program.Use();
        program.Set("viewProjection", _viewProjection);
        program.Set("viewDirection", -_forward);
        program.Set("groundHeight", GroundHeight);
        program.Set("seen", _seen);
        program.Set("shadowRect", _shadowRect);
        program.Set("shadowShear", _shadowShear);
        program.Set("shadowTexel", _shadowTexel);
        program.Set("clouds", _clouds);
        program.Set("sunDirection", SunDirection);
        program.Set("sunColor", Lighting.Sun);
        program.Set("skyColor", Lighting.Sky);
        program.Set("bounceColor", Lighting.Bounce);
        program.Set("rimColor", Lighting.Rim);
    }

    /// <summary>Blends to the light of a <see cref="HomeGround"/> while the camera moves there.</summary>
    private void FindLight(Visuals visuals)
    {
        LightingPreset ground = visuals.Ground?.Surface.Lighting ?? visuals.Sky?.Lighting ?? Lighting;
        Vector3 sun = visuals.Light is { } light ? -light.Transform.Forward : ground.SunDirection;
        float homeLight = visuals.HomeGround?.LightAt(new Vector2(_seen.X, _seen.Y)) ?? 0;
        if (homeLight == 0)
            Lighting = ground;
        else if (homeLight != _homeLight)
            Lighting = LightingPreset.Mix(ground, visuals.HomeGround!.Lighting, homeLight);
        _homeLight = homeLight;
        SunDirection = homeLight == 0 ? sun : Vector3.Normalize(Vector3.Lerp(sun, visuals.HomeGround!.Lighting.SunDirection, homeLight));
    }

    private void FindSeenGround(Camera camera)
    {
        // A view nearly parallel to the ground would reach the horizon, so it is limited.
        float steepness = MathF.Max(MathF.Abs(_forward.Y), 0.25f);
        Vector3 center = camera.Transform.Position + (_forward * ((GroundHeight - camera.Transform.Position.Y) / (_forward.Y < 0 ? -steepness : steepness)));
        Vector2 right = new Vector2(Right.X, Right.Z) * camera.HalfWidth;
        Vector2 ahead = _forward with { Y = 0 } is var flat && flat.LengthSquared() > 0.0001f
            ? Vector2.Normalize(new Vector2(flat.X, flat.Z)) : new Vector2(Up.X, Up.Z);
        ahead *= camera.HalfHeight / steepness;
        Vector2 half = Vector2.Abs(right) + Vector2.Abs(ahead) + Vector2.One;
        _seen = new Vector4(center.X, center.Z, half.X, half.Y);
    }

    /// <summary>
    /// Fits the shadow map to the visible ground, with room for high objects whose shadows reach into it. It moves in whole
    /// texels, so that shadows stay still when the camera shakes.
    /// </summary>
    private void FitShadows(int width, int height)
    {
        float tall = MathF.Max(MinTall, TallShare * _halfSize.Y);
        Vector2 middle = new(_seen.X, _seen.Y), half = new(_seen.Z, _seen.W), fall = -_shadowShear * tall;
        // High objects below the lower edge of the picture may still reach into it.
        Vector2 min = middle - half + Vector2.Min(fall, Vector2.Zero) - new Vector2(0, tall * 0.7f);
        Vector2 size = middle + half + Vector2.Max(fall, Vector2.Zero) - min;
        Vector2 texel = size / new Vector2(width, height);
        min = new Vector2(MathF.Floor(min.X / texel.X), MathF.Floor(min.Y / texel.Y)) * texel;
        _shadowRect = new Vector4(min, 1 / size.X, 1 / size.Y);
        _shadowTexel = new Vector2(1f / width, 1f / height);
    }
}
