namespace Orvane.Core;

/// <summary>Hash of a text key. The same on every run and every machine.</summary>
/// <remarks>Code that runs often should store the hash in a static field instead of passing the text.</remarks>
public static class TextHash
{
    /// <summary>Stops at a zero character.</summary>
    public static int Of(string text)
    {
        uint even = 5381;
        uint odd = 5381;
        for (int i = 0; i < text.Length && text[i] != 0; i += 2)
        {
            even = (even * 33) ^ text[i];
            if (i + 1 == text.Length || text[i + 1] == 0)
                break;
            odd = (odd * 33) ^ text[i + 1];
        }
        return (int)(even + (odd * 1566083941));
    }
}
