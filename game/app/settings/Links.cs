using System.ComponentModel;
using System.Diagnostics;

/// <summary>Addresses of web pages, from <see cref="ServicesFile"/>. Empty: the page does not exist, and its buttons are hidden.</summary>
public static class Links
{
    static Links() => Statics.ResetWith(() => Browser = OpenBrowser);

    public static string PRIVACY_POLICY => ServicesFile.Get(nameof(PRIVACY_POLICY));
    public static string TERMS_OF_USE => ServicesFile.Get(nameof(TERMS_OF_USE));

    /// <summary>Page where the player can reject personalised advertising.</summary>
    public static string OPT_OUT => ServicesFile.Get(nameof(OPT_OUT));

    public static string OUR_GAMES => ServicesFile.Get(nameof(OUR_GAMES));

    /// <summary>Page of this game in the store.</summary>
    public static string RATE_US => ServicesFile.Get(nameof(RATE_US));

    /// <summary>Opens a page. Can be replaced by tests.</summary>
    public static Action<Uri> Browser { get; set; } = OpenBrowser;

    /// <summary>Opens a page in the system's browser. Other addresses are rejected, because the system would also run programs.</summary>
    public static void Open(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out Uri? page) || (page.Scheme != Uri.UriSchemeHttps && page.Scheme != Uri.UriSchemeHttp))
        {
            Game.Current.Log.Warning($"\"{address}\" is not a web address.");
            return;
        }
        try
        {
            Browser(page);
        }
        catch (Win32Exception exception)
        {
            Game.Current.Log.Warning($"No browser opens {page.AbsoluteUri}: {exception.Message}");
        }
    }

    private static void OpenBrowser(Uri page) => Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true })?.Dispose();
}
