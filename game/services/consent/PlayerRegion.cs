using System.Globalization;

/// <summary>Finds the region in which the player lives.</summary>
public static class PlayerRegion
{
    /// <summary>Regions of European time zones, by their names on Linux and macOS, and on Windows, where a zone covers several regions.</summary>
    private static readonly Dictionary<string, string> s_zones = new()
    {
        ["Europe/Vienna"] = "AT", ["Europe/Brussels"] = "BE", ["Europe/Sofia"] = "BG", ["Europe/Budapest"] = "HU", ["Europe/London"] = "GB", ["Europe/Belfast"] = "GB",
        ["Europe/Athens"] = "GR", ["Europe/Berlin"] = "DE", ["Europe/Busingen"] = "DE", ["Europe/Copenhagen"] = "DK", ["Europe/Rome"] = "IT", ["Europe/Dublin"] = "IE",
        ["Europe/Madrid"] = "ES", ["Africa/Ceuta"] = "ES", ["Atlantic/Canary"] = "ES", ["Asia/Nicosia"] = "CY", ["Asia/Famagusta"] = "CY", ["Europe/Luxembourg"] = "LU",
        ["Europe/Riga"] = "LV", ["Europe/Vilnius"] = "LT", ["Europe/Malta"] = "MT", ["Europe/Amsterdam"] = "NL", ["Europe/Lisbon"] = "PT", ["Atlantic/Madeira"] = "PT",
        ["Atlantic/Azores"] = "PT", ["Europe/Warsaw"] = "PL", ["Europe/Bucharest"] = "RO", ["Europe/Ljubljana"] = "SI", ["Europe/Bratislava"] = "SK", ["Europe/Paris"] = "FR",
        ["Europe/Helsinki"] = "FI", ["Europe/Mariehamn"] = "FI", ["Europe/Zagreb"] = "HR", ["Europe/Prague"] = "CZ", ["Europe/Stockholm"] = "SE", ["Europe/Tallinn"] = "EE",
        ["Atlantic/Reykjavik"] = "IS", ["Europe/Vaduz"] = "LI", ["Europe/Oslo"] = "NO",
        ["W. Europe Standard Time"] = "DE", ["Romance Standard Time"] = "FR", ["Central Europe Standard Time"] = "HU", ["Central European Standard Time"] = "PL",
        ["GMT Standard Time"] = "GB", ["FLE Standard Time"] = "FI", ["GTB Standard Time"] = "GR", ["Greenwich Standard Time"] = "IS", ["Azores Standard Time"] = "PT",
    };

    /// <summary>Returns a two-letter code, or null if the region is unknown.</summary>
    /// <remarks>The time zone decides, because many systems in Europe are set to American English. Elsewhere, the system's language has to do.</remarks>
    public static string? Find(TimeZoneInfo zone)
    {
        if (s_zones.TryGetValue(zone.Id, out string? region))
            return region;
        try
        {
            return new RegionInfo(CultureInfo.CurrentUICulture.Name).TwoLetterISORegionName;
        }
        catch (ArgumentException)
        {
            return null;
        }
    }
}
