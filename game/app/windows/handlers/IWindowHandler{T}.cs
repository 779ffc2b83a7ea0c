namespace UIWindowManager;

public interface IWindowHandler<T> : IWindowHandler where T : AWindowBase
{
    /// <summary>Returns a handler for the same window with other data.</summary>
    IWindowHandler<T> WithOwerridedData(WindowData overridedData);
}
