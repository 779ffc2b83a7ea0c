/// <summary>Picture of a lake at sunset, with sky, mountains, water and shore. Fills its area at any ratio.</summary>
/// <remarks>Drawn on the canvas, so that it is visible from the first frame and during scene changes.</remarks>
public sealed class DuskLandscape : Graphic
{
    /// <summary>Height of the horizon above the bottom, in canvas units. Everything except the sky is positioned relative to the bottom.</summary>
    private const float Horizon = 390;

    private const float SunRadius = 92;
    private const int Stars = 110, Glints = 26;

    private static readonly Color s_night = Color.Rgb(0x0A0F2E), s_violet = Color.Rgb(0x35246A), s_rose = Color.Rgb(0xB84A7A), s_glow = Color.Rgb(0xFFB070);
    private static readonly Color s_sunlight = Color.Rgb(0xFFF0C0), s_deep = Color.Rgb(0x1A1646), s_shore = Color.Rgb(0x0E0C24);

    private static readonly float[] s_far = Peaks(seed: 3, roughness: 0.2f, 0.75f, 0.95f, 0.55f, 0.8f, 0.2f, 0.5f, 0.85f, 0.6f, 0.8f);
    private static readonly float[] s_near = Peaks(seed: 8, roughness: 0.22f, 0.95f, 0.6f, 0.42f, 0.06f, 0, 0, 0.3f, 0.72f, 0.9f);
    private static readonly float[] s_bank = Peaks(seed: 5, roughness: 0.035f, 0.7f, 0.66f, 0.6f, 0.5f, 0.47f, 0.52f, 0.84f, 0.9f, 0.88f);

    protected override void Draw(Painter painter, Rect area)
    {
        float horizon = area.Height - Horizon, time = (float)Clock.RealNow;
        Band(painter, area, 0, horizon - 330, s_night, s_violet);
        Band(painter, area, horizon - 330, horizon - 130, s_violet, s_rose);
        Band(painter, area, horizon - 130, horizon, s_rose, s_glow);
        DrawStars(painter, area.Width, horizon - 240, time);
        painter.Box(new Rect(area.Center.X - SunRadius, horizon - 70 - SunRadius, 2 * SunRadius, 2 * SunRadius), new BoxStyle(s_sunlight, s_glow, SunRadius)
        {
            ShadowColor = Color.Rgb(0xFF8A4A, 0.9f), ShadowBlur = 210, IsGlow = true,
        });

        Band(painter, area, horizon, horizon + 90, s_glow, s_rose);
        Band(painter, area, horizon + 90, area.Height, s_rose, s_deep);
        DrawMountains(painter, area with { Y = horizon, Height = 200 }, s_far, Color.Rgb(0x643378), Color.Rgb(0xC85F78));
        DrawMountains(painter, area with { Y = horizon, Height = 150 }, s_near, Color.Rgb(0x2C1C56), Color.Rgb(0x5E2E6C));
        DrawGlints(painter, area.Center.X, horizon, time);
        painter.Ridge(area with { Y = area.Height - 300, Height = 300 }, s_bank, s_shore, Color.Rgb(0x060714));
    }

    private static void Band(Painter painter, Rect area, float from, float to, Color top, Color bottom) =>
        painter.Ridge(area with { Y = from, Height = to - from }, [2, 2], top, bottom);

    /// <summary>Draws mountains on the horizon and their reflection in the water.</summary>
    private static void DrawMountains(Painter painter, Rect water, float[] heights, Color peak, Color foot)
    {
        painter.Ridge(water with { Y = water.Y - water.Height }, heights, peak, foot);
        painter.Ridge(water with { Height = water.Height * 0.7f }, heights, Color.Mix(foot, peak, 0.5f).Fade(0.85f), peak.Fade(0.25f), isHanging: true);
    }

    private static void DrawStars(Painter painter, float width, float height, float time)
    {
        for (int i = 0; i < Stars; i++)
        {
            float low = Random01(i, 1), size = 2 + (2.5f * MathF.Pow(Random01(i, 2), 4));
            float light = (1 - low) * (0.7f + (0.3f * MathF.Sin((time * (1 + (2 * Random01(i, 3)))) + i)));
            painter.Box(new Rect(Random01(i, 4) * width, low * height, size, size), new BoxStyle(Theme.Text, Theme.Text, size), light);
        }
    }

    /// <summary>Draws the reflection of the sun on the water.</summary>
    private static void DrawGlints(Painter painter, float middle, float horizon, float time)
    {
        for (int i = 0; i < Glints; i++)
        {
            float near = (float)i / Glints, wave = MathF.Sin((time * (0.8f + Random01(i, 5))) + (i * 2.4f));
            float length = (70 + (near * 170)) * (0.5f + Random01(i, 6) + (0.2f * wave)), x = middle + ((Random01(i, 7) - 0.5f + (0.1f * wave)) * (30 + (near * 190)));
            painter.Box(new Rect(x - (length / 2), horizon + 3 + (near * (110 + (near * 120))), length, 2.5f + (near * 2)), new BoxStyle(s_sunlight, s_glow, 9), 0.9f - (0.8f * near));
        }
    }

    /// <summary>Returns a pseudo-random value from 0 to 1 that depends only on the arguments.</summary>
    private static float Random01(int index, int kind)
    {
        float noise = MathF.Sin((index * 12.9f) + (kind * 78.2f)) * 43_758;
        return noise - MathF.Floor(noise);
    }

    /// <summary>Adds detail to an outline by repeatedly displacing the middle of each segment.</summary>
    private static float[] Peaks(int seed, float roughness, params float[] outline)
    {
        for (int round = 0; round < 4; round++, roughness *= 0.6f)
        {
            var finer = new float[(outline.Length * 2) - 1];
            for (int i = 0; i < finer.Length; i++)
            {
                float between = (outline[i / 2] + outline[(i + 1) / 2]) / 2;
                float shift = i % 2 * (Random01(i + (round * 100), seed) - 0.5f) * 2 * roughness * MathF.Min(1, between * 3);
                finer[i] = Math.Clamp(between + shift, 0, 1);
            }
            outline = finer;
        }
        return outline;
    }
}
