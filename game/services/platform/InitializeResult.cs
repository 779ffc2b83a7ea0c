namespace Orvane.PluginsIntegration;

/// <param name="Success">Whether the platform has started.</param>
/// <param name="Message">Null if there is nothing to say.</param>
public readonly record struct InitializeResult(bool Success, string? Message);
