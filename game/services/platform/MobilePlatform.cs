namespace Orvane.PluginsIntegration.MobilePlatforms;

/// <summary>The player's own machine: its services are set up with <see cref="ServicesFile"/>.</summary>
public sealed class MobilePlatform(Log log) : IPlatform
{
    public bool IsInitialized { get; private set; }

    public Task<InitializeResult> InitializeAsync()
    {
        try
        {
            ServicesFile.Read();
            IsInitialized = true;
            return Task.FromResult(new InitializeResult(true, null));
        }
        catch (Exception exception)
        {
            log.Warning($"{ServicesFile.Name} cannot be read: {exception.Message}");
            return Task.FromResult(new InitializeResult(false, exception.ToString()));
        }
    }
}
