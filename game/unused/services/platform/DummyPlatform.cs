namespace Orvane.PluginsIntegration;

/// <summary>Platform without settings, for tests and developer scenes.</summary>
public sealed class DummyPlatform(Clock clock) : IPlatform
{
    public async Task<InitializeResult> InitializeAsync()
    {
        await clock.WaitReal(0.1f);
        return new InitializeResult(true, null);
    }

    public void ShutDown() { }
}
