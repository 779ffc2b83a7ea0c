using System.Buffers;

namespace Engine.Audio.Synthesis;

/// <summary>A note as it lies in the mix, copied out of the workshop.</summary>
internal sealed class Print
{
    private readonly bool _isKept;

    /// <param name="isKept">It will be played again. Otherwise its memory is only borrowed.</param>
    public Print(Played played, bool isKept)
    {
        _isKept = isKept;
        Length = played.Left.Length;
        Left = Copy(played.Left);
        Right = played.HasWidth ? Copy(played.Right) : Left;
    }

    public float[] Left { get; }
    public float[] Right { get; }

    /// <summary>In samples.</summary>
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
