using UIWindowManager.Windows;

namespace UIWindowManager;

/// <summary>Names a window without holding it. Two with the same address mean the same window.</summary>
public interface IWindowHandler
{
    /// <summary>Where its template is found.</summary>
    string AddresablesPath { get; }

    Type WindowType { get; }

    WindowData DataCopy { get; }

    IWindowHandler<AWindowBase> AsBase();
}
