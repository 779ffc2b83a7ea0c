namespace Engine.Injection;

public static class ComponentBindings
{
    /// <summary>Binds a component on a new object of its own, which survives scene changes.</summary>
    public static Binding BindLasting<T>(this Container container, Func<T> make) where T : Component =>
        container.Bind(_ => Game.Current.Scenes.Persistent.Add(typeof(T).Name, o => o.Add(make())).Get<T>()!);

    public static Binding BindLasting<T>(this Container container) where T : Component, new() => container.BindLasting(() => new T());
}
