using System.Globalization;
using System.Runtime.CompilerServices;

namespace Tests;

internal static class SameNumbersEverywhere
{
    /// <summary>As at the start of the program.</summary>
    [ModuleInitializer]
    internal static void Start() => CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
}
