namespace UIWindowManager;

/// <summary>Identifies a window. Handlers with the same address refer to the same window.</summary>
public interface IWindowHandler
{
    /// <summary>Address of the window's template.</summary>
    string AddresablesPath { get; }

    Type WindowType { get; }

    WindowData DataCopy { get; }

    IWindowHandler<AWindowBase> AsBase();
}
