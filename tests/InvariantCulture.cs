using System.Globalization;
using System.Runtime.CompilerServices;

namespace Tests;

internal static class InvariantCulture
{
    /// <summary>Sets the culture that the program sets at its start.</summary>
    [ModuleInitializer]
    internal static void Start() => CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
}
