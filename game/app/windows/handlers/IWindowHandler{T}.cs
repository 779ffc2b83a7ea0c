using UIWindowManager.Windows;

namespace UIWindowManager;

public interface IWindowHandler<T> : IWindowHandler where T : AWindowBase
{
    /// <summary>The same window with another description.</summary>
    IWindowHandler<T> WithOwerridedData(WindowData overridedData);
}
