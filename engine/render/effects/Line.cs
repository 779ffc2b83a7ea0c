namespace Engine.Render;

/// <summary>A line through any number of points, for example a beam, lightning or a border on the ground.</summary>
public sealed class Line : Visual
{
    private Vector3[] _points = new Vector3[2];

    public required Brush Brush { get; set; }

    /// <summary>A wide, faint line below, such as the glow of a beam.</summary>
    public Brush? Halo { get; set; }

    public float Width { get; set; } = 0.5f;

    /// <summary>Width of the halo, as a multiple of the line's width.</summary>
    public float HaloWidth { get; set; } = 5;

    /// <summary>Share of the width that flickers.</summary>
    public float Flicker { get; init; }

    /// <summary>Treats the points as world positions. Otherwise they are relative to the object.</summary>
    public bool IsInWorld { get; set; } = true;

    /// <summary>Draws the line flat on the ground instead of facing the viewer.</summary>
    public bool IsFlat { get; init; }

    public float Opacity { get; set; } = 1;

    /// <summary>Number of points. New points start at the position of the last one.</summary>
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
