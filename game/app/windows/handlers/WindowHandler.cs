using System.Reflection;

namespace UIWindowManager;

public abstract class WindowHandler(string resourcesPath) : IWindowHandler
{
    public string AddresablesPath { get; } = resourcesPath;

    public abstract Type WindowType { get; }

    public virtual WindowData DataCopy => new(AddresablesPath);

    public static TWindowHandler<T> FromAddress<T>(string address) where T : AWindowBase => new(address);

    /// <summary>Returns the handlers in the public static properties of this class.</summary>
    public static IEnumerable<IWindowHandler> GetAllHandlersReflection() => typeof(WindowHandler)
        .GetProperties(BindingFlags.Public | BindingFlags.Static | BindingFlags.FlattenHierarchy)
        .Where(property => property.PropertyType.IsAssignableTo(typeof(IWindowHandler)))
        .Select(property => property.GetValue(null))
        .OfType<IWindowHandler>();

    public IWindowHandler<AWindowBase> AsBase() => FromAddress<AWindowBase>(AddresablesPath);
}
