namespace Orvane.PluginsIntegration;

public interface ICloudService
{
    bool IsSignedIn { get; }
    bool IsInSigningProcess { get; }
}
