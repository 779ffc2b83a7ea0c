/// <summary>Rows of ice that rise as the object passes and sink behind it. Their size includes the object's scale.</summary>
public sealed class FrostWall : IceSpikes
{
    private const int Rows = 10;
    private const float RowGap = 1.6f, MeltTime = 0.25f;

    /// <summary>Distance between two spikes of a row, relative to their height.</summary>
    private const float SpikeGap = 0.33f;

    /// <summary>Width and height before the object's scale.</summary>
    public required Vector2 Size { get; init; }

    /// <summary>Speed of the object in units per second.</summary>
    public required float Speed { get; init; }

    /// <summary>Duration in seconds.</summary>
    public required float Life { get; init; }

    public override void Draw(IDrawList list)
    {
        float left = Math.Clamp((Life - Age) / MeltTime, 0, 1), rows = MathF.Min(Rows, Age * Speed / RowGap);
        Vector3 front = Transform.RenderPosition, forward = Transform.Forward;
        // The rows keep their position on the ground while the object moves on.
        float along = Vector3.Dot(front, forward) / RowGap;
        for (int row = (int)MathF.Floor(along); along - row < rows; row--)
            DrawRow(list, row, front - (forward * ((along - row) * RowGap)), left * Grown((along - row) / Rows));
    }

    private void DrawRow(IDrawList list, int row, Vector3 middle, float grown)
    {
        float scale = Transform.Scale.X;
        int spikes = (int)(Size.X / (Size.Y * SpikeGap));
        for (int i = 0; i < spikes; i++)
        {
            int number = ((row * spikes) + i) * 4;
            float side = (((2 * i) + 1 + Vary(number + 3)) / spikes) - 1;           // the centre is ahead and highest
            Vector3 foot = middle + (Transform.Right * (side * Size.X * scale / 2)) - (Transform.Forward * (side * side));
            Vector3 lean = (Transform.Forward * 0.4f) + (Transform.Right * (side * 0.45f));
            DrawSpike(list, foot, lean, Size.Y * MathF.Sqrt(scale) * grown * (1 - (0.35f * side * side)), number);
        }
    }
}
