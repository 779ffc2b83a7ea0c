namespace Engine.Audio;

/// <summary>A level that many voices share.</summary>
public sealed class AudioChannel
{
    private float _decibels;

    internal AudioChannel(string name) => Name = name;

    public string Name { get; }

    /// <summary>0 leaves everything as it is, -6 halves it.</summary>
    public float Decibels
    {
        get => _decibels;
        set
        {
            _decibels = value;
            Gain = MathF.Pow(10, value / 20);
        }
    }

    /// <summary>What samples are multiplied with.</summary>
    public float Gain { get; private set; } = 1;
}
