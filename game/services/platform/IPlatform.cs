namespace Orvane.PluginsIntegration;

/// <summary>Starts what the services of the platform have in common.</summary>
public interface IPlatform
{
    /// <summary>A failure stands in the result; it is not thrown.</summary>
    Task<InitializeResult> InitializeAsync();
}
