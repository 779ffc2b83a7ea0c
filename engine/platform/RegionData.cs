using System.Runtime.InteropServices;

namespace Engine.Platform;

/// <summary>Data about languages and regions, which come from the library ICU on Linux.</summary>
public static class RegionData
{
    private const int OldestVersion = 50, NewestVersion = 100;

    /// <summary>
    /// Without the library, .NET would end the program; this makes it run without a region. Call it before anything that formats
    /// or compares texts.
    /// </summary>
    public static void AllowMissing()
    {
        if (OperatingSystem.IsLinux() && !IsInstalled())
            AppContext.SetSwitch("System.Globalization.Invariant", true);
    }

    private static bool IsInstalled()
    {
        for (int version = NewestVersion; version >= OldestVersion; version--)
        {
            if (NativeLibrary.TryLoad($"libicuuc.so.{version}", out _))
                return true;
        }
        return NativeLibrary.TryLoad("libicuuc.so", out _);
    }
}
