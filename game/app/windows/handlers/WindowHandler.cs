using UIWindowManager.Windows;

namespace UIWindowManager;

public abstract class WindowHandler(string resourcesPath) : IWindowHandler
{
    public string AddresablesPath { get; } = resourcesPath;

    public abstract Type WindowType { get; }

    public virtual WindowData DataCopy => new(AddresablesPath);

    public static TWindowHandler<T> FromAddress<T>(string address) where T : AWindowBase => new(address);

    public IWindowHandler<AWindowBase> AsBase() => FromAddress<AWindowBase>(AddresablesPath);
}
