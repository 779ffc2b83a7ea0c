namespace Orvane.PluginsIntegration;

/// <summary>Initialises everything that the services of a platform share.</summary>
public interface IPlatform
{
    /// <summary>Reports a failure in the result instead of throwing.</summary>
    Task<InitializeResult> InitializeAsync();
}
