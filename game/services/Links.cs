using System.Diagnostics;

/// <summary>Addresses of web pages. Empty: there is no such page, and its buttons are hidden.</summary>
public static class Links
{
    static Links() => Statics.ResetWith(() => (PRIVACY_POLICY, TERMS_OF_USE, OPT_OUT, OUR_GAMES, RATE_US) = ("", "", "", "", ""));

    public static string PRIVACY_POLICY { get; set; } = "";
    public static string TERMS_OF_USE { get; set; } = "";

    /// <summary>Where the player can object to personalised advertising.</summary>
    public static string OPT_OUT { get; set; } = "";

    public static string OUR_GAMES { get; set; } = "";

    /// <summary>Page of this game in the store.</summary>
    public static string RATE_US { get; set; } = "";

    /// <summary>Opens a page in the system's browser. Only web addresses are opened.</summary>
    public static void Open(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out Uri? page) || (page.Scheme != Uri.UriSchemeHttps && page.Scheme != Uri.UriSchemeHttp))
        {
            Game.Current.Log.Error($"\"{address}\" is not a web address.");
            return;
        }
        Game.Current.Log.Guard($"Opening {page.AbsoluteUri}", () => Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true })?.Dispose());
    }
}
