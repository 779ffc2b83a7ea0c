using System.Buffers;

namespace Engine.Audio.Synthesis;

/// <summary>A rendered note, copied from the lent buffers.</summary>
internal sealed class RenderedNote
{
    private readonly bool _isKept;

    /// <param name="isKept">True if it will be used again. Otherwise its memory comes from a pool.</param>
    public RenderedNote(StereoWave wave, bool isKept)
    {
        _isKept = isKept;
        Length = wave.Left.Length;
        Left = Copy(wave.Left);
        Right = wave.HasWidth ? Copy(wave.Right) : Left;
    }

    public float[] Left { get; }
    public float[] Right { get; }

    /// <summary>Length in samples.</summary>
    public int Length { get; }

    public void GiveBack()
    {
        if (_isKept)
            return;
        ArrayPool<float>.Shared.Return(Left);
        if (Left != Right)
            ArrayPool<float>.Shared.Return(Right);
    }

    private float[] Copy(Wave wave)
    {
        float[] copy = _isKept ? new float[wave.Length] : ArrayPool<float>.Shared.Rent(wave.Length);
        wave.Samples.CopyTo(copy);
        return copy;
    }
}
