namespace Engine.Render;

/// <summary>A line through any number of points: a beam, a bolt of lightning, the border of something on the ground.</summary>
public sealed class Line : Visual
{
    private Vector3[] _points = new Vector3[2];

    public required Brush Brush { get; set; }

    /// <summary>A wide, faint one below it, such as the glow around a beam.</summary>
    public Brush? Halo { get; set; }

    public float Width { get; set; } = 0.5f;

    /// <summary>In parts of the width.</summary>
    public float HaloWidth { get; set; } = 5;

    /// <summary>The share of its width that comes and goes.</summary>
    public float Flicker { get; init; }

    /// <summary>The points are places in the world. Otherwise they move with the object.</summary>
    public bool IsInWorld { get; set; } = true;

    /// <summary>It lies on the ground instead of facing the viewer.</summary>
    public bool IsFlat { get; init; }

    public float Opacity { get; set; } = 1;

    /// <summary>More points than before stand where the last one stood.</summary>
    public int Count
    {
        get => _points.Length;
        set
        {
            Vector3 last = _points.Length > 0 ? _points[^1] : default;
            int before = _points.Length;
            Array.Resize(ref _points, value);
            for (int i = before; i < value; i++)
                _points[i] = last;
        }
    }

    public Vector3 this[int index]
    {
        get => _points[index];
        set => _points[index] = value;
    }

    public override void Draw(IDrawList list)
    {
        float width = Width * (1 + (Flicker * MathF.Sin((float)(Clock.Now % 100) * 70)));
        if (Halo is not null)
            Draw(list, Halo, width * HaloWidth);
        Draw(list, Brush, width);
    }

    private void Draw(IDrawList list, Brush brush, float width)
    {
        Matrix4x4 matrix = IsInWorld ? Matrix4x4.Identity : Transform.RenderMatrix;
        for (int i = 1; i < _points.Length; i++)
        {
            Vector3 from = Vector3.Transform(_points[i - 1], matrix), to = Vector3.Transform(_points[i], matrix);
            if (IsFlat)
                brush.PaintFlatLine(list, from, to, width, Opacity);
            else
                brush.PaintLine(list, from, to, width, Opacity);
        }
    }
}
