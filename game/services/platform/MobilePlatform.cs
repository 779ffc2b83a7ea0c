namespace Orvane.PluginsIntegration.MobilePlatforms;

/// <summary>Platform of the player's own computer. Reads <see cref="ServicesFile"/>.</summary>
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
