namespace Engine.UI;

/// <summary>
/// Collects the whole interface for one draw call. Each box, letter and picture is a record in one buffer, in drawing
/// order.
/// </summary>
public sealed class Painter
{
    private Record[] _records = new Record[1024];
    private int _count;

    private float _screenHeight;
    private Vector2 _corner;            // of the current area, in pixels from the upper left corner of the screen
    private Vector2 _scale;
    private Vector2 _axis;
    private float _turn;
    private float _zoom;                // current scale relative to the canvas
    private bool _isStill;              // neither rotated nor zoomed, so edges are aligned to pixels
    private Vector4 _tint;
    private Vector4 _clip;
    private float _fade;

    internal Painter(Atlas atlas) => Atlas = atlas;

    /// <summary>Pixels per canvas unit.</summary>
    public float Scale { get; private set; } = 1;

    internal Atlas Atlas { get; }
    internal ReadOnlySpan<Record> Records => _records.AsSpan(0, _count);

    /// <summary>Draws a box, or its sector between two turns, clockwise from the top.</summary>
    public void Box(Rect box, in BoxStyle style, float alpha = 1, float from = 0, float to = 1)
    {
        Frame(box, out Vector2 center, out Vector2 half);
        float scale = Scale * _zoom, reach = (style.ShadowBlur + MathF.Abs(style.ShadowDrop)) * scale;
        if (half.X <= 0 || half.Y <= 0 || !IsSeen(center, half + new Vector2(reach)))
            return;
        ref Record record = ref Add(Record.Box, center, half);
        record.Radius = MathF.Min(style.Radius * scale, MathF.Min(half.X, half.Y));
        record.Border = Line(style.BorderWidth);
        record.Blur = style.ShadowBlur * scale;
        record.Drop = style.ShadowDrop * scale;
        record.Source = new Vector4(from, to, style.Highlight, Line(2));
        record.Grey = style.IsGlow ? 0 : 1;           // opacity of the shadow; a glow has none
        record.Top = Ink(style.Top, alpha);
        record.Bottom = Ink(style.Bottom, alpha);
        record.Edge = Ink(style.BorderColor, alpha);
        record.Shade = Ink(style.ShadowColor, alpha);
    }

    /// <summary>A box with a hole in it.</summary>
    /// <param name="box">The whole box.</param>
    /// <param name="hole">The part of it that stays clear.</param>
    /// <param name="radius">Corner radius of the hole. Half of its width makes it a circle.</param>
    /// <param name="softness">Distance from the edge of the hole to the full colour.</param>
    /// <param name="color">Colour of the box.</param>
    public void BoxWithHole(Rect box, Rect hole, float radius, float softness, Color color)
    {
        Frame(box, out Vector2 center, out Vector2 half);
        Frame(hole, out Vector2 holeCenter, out Vector2 holeHalf);
        ref Record record = ref Add(Record.Hole, center, half);
        record.Radius = MathF.Min(radius * Scale * _zoom, MathF.Min(holeHalf.X, holeHalf.Y));
        record.Border = MathF.Max(1, softness * Scale * _zoom);
        record.Source = new Vector4(holeCenter - center, holeHalf.X, holeHalf.Y);
        record.Top = Ink(color, 1);
    }

    /// <summary>Draws a silhouette, such as mountains, on the lower edge of the box.</summary>
    /// <param name="box">The colour gradient covers the height of this box.</param>
    /// <param name="heights">From 0 to 1, at equal distances from left to right.</param>
    /// <param name="top">Colour at the top of the box.</param>
    /// <param name="bottom">Colour at the bottom of the box.</param>
    /// <param name="isHanging">Draws from the upper edge down, as a reflection.</param>
    public void Ridge(Rect box, ReadOnlySpan<float> heights, Color top, Color bottom, bool isHanging = false)
    {
        float step = box.Width / (heights.Length - 1), down = isHanging ? -1 : 1;
        for (int i = 0; i < heights.Length - 1; i++)
        {
            Frame(Rect.FromCorners(new Vector2(box.X + (i * step), box.Y), new Vector2(box.X + ((i + 1) * step), box.Max.Y)), out Vector2 center, out Vector2 half);
            if (half.X <= 0)
                continue;
            float left = down * half.Y * (1 - (2 * heights[i])), right = down * half.Y * (1 - (2 * heights[i + 1]));
            ref Record record = ref Add(Record.Slope, center, half);
            record.Source = new Vector4(left, right, down * 2 * half.X / new Vector2(2 * half.X, right - left).Length(), 0);
            record.Top = Ink(top, 1);
            record.Bottom = Ink(bottom, 1);
        }
    }

    /// <summary>Draws a picture at the largest size that fits into the box.</summary>
    public void Picture(Rect box, Picture picture, Color tint, in PictureStyle look = default)
    {
        float side = MathF.Min(box.Width, box.Height);
        var square = new Rect(box.X + ((box.Width - side) / 2), box.Y + ((box.Height - side) / 2), side, side);
        int pixels = (int)MathF.Round(side * Scale);
        if (pixels <= 0)
            return;
        Frame(square, out Vector2 center, out Vector2 half);
        if (IsSeen(center, half * 1.5f))
            Picture(center, half, Atlas.Find(picture, pixels), Ink(tint, 1), look);
    }

    /// <summary>Draws a text at the given upper left corner.</summary>
    public void Text(TextBlock text, float x, float y)
    {
        // Letters are aligned to whole pixels.
        Vector2 corner = _corner + Turned(new Vector2(x, y) * _scale);
        if (_isStill)
            corner = Round(corner);
        if (text.Generation != Atlas.Generation)
            Atlas.Fill(text);

        TextStyle style = text.Style;
        float outline = style.Outline * text.Scale;
        if (style.ShadowColor.A > 0)
        {
            float drop = MathF.Round(style.ShadowDrop * text.Scale);
            Under(text, corner + Turned(new Vector2(0, drop * _zoom)), style.ShadowColor, outline, MathF.Max(0.5f, style.ShadowBlur * text.Scale));
        }
        if (outline > 0)
            Under(text, corner, style.OutlineColor, outline, 0);

        foreach (ref readonly Letter letter in text.Letters)
        {
            if (letter.Picture is null)
            {
                Glyph(letter, corner, letter.Color, style.Bottom.A > 0 ? style.Bottom : letter.Color, 0, 0);
                continue;
            }
            var half = new Vector2(letter.Side * _zoom / 2);
            Picture(corner + Turned((new Vector2(letter.X, letter.Y) * _zoom) + half), half, letter.Region, Ink(letter.Color, 1), default);
        }
    }

    /// <summary>Draws a particle. Position and size are in pixels. One picture is scaled to all sizes.</summary>
    internal void Sprite(in Render.Sprite sprite)
    {
        const int Pixels = 64;
        uint bright = sprite.Bright;
        var color = new Color((bright & 255) / 255f, ((bright >> 8) & 255) / 255f, ((bright >> 16) & 255) / 255f, (bright >> 24) / 255f);
        var look = new PictureStyle { IsAdditive = sprite.Additive > 0.5f, Rotation = -MathF.Atan2(sprite.AxisX.Y, sprite.AxisX.X) / MathF.Tau };
        Picture(
            new Vector2(sprite.Center.X, _screenHeight - sprite.Center.Y),
            new Vector2(sprite.AxisX.Length(), sprite.AxisY.Length()),
            Atlas.Find(SpritePicture.Of(sprite.Shape), Pixels),
            Ink(color, 1),
            look);
    }

    internal void Begin(float screenHeight)
    {
        _count = 0;
        _screenHeight = screenHeight;
    }

    /// <summary>Sets the area for the following calls.</summary>
    internal void Enter(in PlacedGraphic placed, float scale, in Pose pose)
    {
        Scale = scale;
        Vector2 size = placed.Area.LaidOutSize;
        Vector2 corner = pose.ToScreen(new Vector2(-placed.Area.Pivot.X * size.X, (1 - placed.Area.Pivot.Y) * size.Y));
        _corner = new Vector2(corner.X, _screenHeight - corner.Y + (placed.Inherited.Drop * Scale));
        _scale = pose.Scale;
        _axis = pose.Axis with { Y = -pose.Axis.Y };
        _turn = MathF.Atan2(_axis.Y, _axis.X);
        _zoom = MathF.Min(_scale.X, _scale.Y) / Scale;
        _isStill = _turn == 0 && MathF.Abs(_zoom - 1) < 1e-4f;
        if (_isStill)
            _zoom = 1;

        Color color = placed.Graphic.Color;
        _tint = new Vector4(color.R, color.G, color.B, color.A * placed.Inherited.Alpha);
        Rect window = placed.Inherited.Window;
        _clip = new Vector4(window.X, _screenHeight - window.Max.Y, window.Max.X, _screenHeight - window.Y);
        _fade = placed.Inherited.Fade * Scale;
    }

    /// <summary>Clips the following calls to a part of the area.</summary>
    internal void Crop(Rect part)
    {
        Frame(part, out Vector2 center, out Vector2 half);
        _clip = new Vector4(Vector2.Max(new Vector2(_clip.X, _clip.Y), center - half), 0, 0)
            + new Vector4(Vector2.Zero, MathF.Min(_clip.Z, center.X + half.X), MathF.Min(_clip.W, center.Y + half.Y));
    }

    private static Vector2 Round(Vector2 point) => new(MathF.Round(point.X), MathF.Round(point.Y));

    private void Under(TextBlock text, Vector2 corner, Color color, float grow, float soft)
    {
        foreach (ref readonly Letter letter in text.Letters)
        {
            if (letter.Picture is null)
                Glyph(letter, corner, color, color, grow, soft);
        }
    }

    /// <summary>Draws a letter. With grow and soft, draws its outline or shadow instead.</summary>
    private void Glyph(in Letter letter, Vector2 corner, Color top, Color bottom, float grow, float soft)
    {
        Region region = letter.Region;
        Vector2 half = new Vector2(region.Width, region.Height) * _zoom / 2;
        Vector2 center = corner + Turned((new Vector2(letter.X + letter.Left, letter.Y + letter.Top) * _zoom) + half);
        if (!IsSeen(center, half))
            return;
        ref Record record = ref Add(Record.Letter, center, half);
        record.Radius = region.Range * _zoom;
        record.Border = grow * _zoom;
        record.Blur = soft * _zoom;
        record.Source = new Vector4(region.X, region.Y, region.X + region.Width, region.Y + region.Height);
        record.Top = Ink(top, 1);
        record.Bottom = Ink(bottom, 1);
    }

    private void Picture(Vector2 center, Vector2 half, Region region, uint tint, in PictureStyle look)
    {
        ref Record record = ref Add(Record.Picture, center, half);
        record.Border = look.IsAdditive ? 1 : 0;
        record.Blur = look.SweepFrom;
        record.Drop = look.SweepTo;
        record.Grey = look.Grey;
        record.Turn += look.Rotation * MathF.Tau;
        record.Source = new Vector4(region.X, region.Y, region.X + region.Width, region.Y + region.Height);
        record.Top = tint;
    }

    private ref Record Add(float kind, Vector2 center, Vector2 half)
    {
        if (_count == _records.Length)
            Array.Resize(ref _records, _count * 2);
        ref Record record = ref _records[_count++];
        record = default;
        record.Kind = kind;
        record.Center = center;
        record.Half = half;
        record.Clip = _clip;
        record.Fade = _fade;
        record.Turn = _turn;
        return ref record;
    }

    /// <summary>Converts a rectangle of the area to pixels.</summary>
    private void Frame(Rect box, out Vector2 center, out Vector2 half)
    {
        if (_isStill)
        {
            Vector2 min = Round(_corner + (box.Min * _scale)), max = Round(_corner + (box.Max * _scale));
            center = (min + max) / 2;
            half = (max - min) / 2;
            return;
        }
        center = _corner + Turned(box.Center * _scale);
        half = box.Size * _scale / 2;
    }

    private Vector2 Turned(Vector2 by) => new((by.X * _axis.X) - (by.Y * _axis.Y), (by.X * _axis.Y) + (by.Y * _axis.X));

    private bool IsSeen(Vector2 center, Vector2 half)
    {
        if (_turn != 0)
            half = new Vector2(half.Length());
        return center.X + half.X > _clip.X && center.X - half.X < _clip.Z && center.Y + half.Y > _clip.Y && center.Y - half.Y < _clip.W;
    }

    /// <summary>Rounds a length to whole pixels, at least one, so that thin borders stay sharp.</summary>
    private float Line(float units) => units <= 0 ? 0 : MathF.Max(1, MathF.Round(units * Scale)) * _zoom;

    private uint Ink(Color color, float alpha)
    {
        Vector4 ink = new Vector4(color.R, color.G, color.B, color.A * alpha) * _tint;
        return new Color(ink.X, ink.Y, ink.Z, ink.W).Pack();
    }
}
