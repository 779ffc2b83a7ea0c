namespace Orvane.Core;

/// <summary>The number that stands for a text key: the same on every run and every machine.</summary>
/// <remarks>Hot paths keep it in a static field instead of passing the text each time.</remarks>
public static class TextHash
{
    /// <summary>Ends at a zero character, as at the text's end.</summary>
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
