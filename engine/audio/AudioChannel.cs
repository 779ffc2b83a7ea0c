namespace Engine.Audio;

/// <summary>A volume level that many voices share.</summary>
public sealed class AudioChannel
{
    private float _decibels;

    internal AudioChannel(string name) => Name = name;

    public string Name { get; }

    /// <summary>Volume in decibels. 0: unchanged; -6: half the amplitude.</summary>
    public float Decibels
    {
        get => _decibels;
        set
        {
            _decibels = value;
            Gain = MathF.Pow(10, value / 20);
        }
    }

    /// <summary>Factor for the samples.</summary>
    public float Gain { get; private set; } = 1;
}
