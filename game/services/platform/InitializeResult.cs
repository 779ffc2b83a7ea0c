namespace Orvane.PluginsIntegration;

/// <param name="Success">True if the platform is initialised.</param>
/// <param name="Message">Description of a failure, or null.</param>
public readonly record struct InitializeResult(bool Success, string? Message);
