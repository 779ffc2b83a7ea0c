namespace UIWindowManager;

/// <param name="resourcesPath">Address of the window's template.</param>
/// <param name="data">Queue settings. Null: default priority.</param>
public sealed class TWindowHandler<T>(string resourcesPath, WindowData? data = null) : WindowHandler(resourcesPath), IWindowHandler<T> where T : AWindowBase
{
    public override Type WindowType => typeof(T);

    public override WindowData DataCopy => data ?? base.DataCopy;

    public IWindowHandler<T> WithOwerridedData(WindowData overridedData) => new TWindowHandler<T>(AddresablesPath, overridedData);
}
