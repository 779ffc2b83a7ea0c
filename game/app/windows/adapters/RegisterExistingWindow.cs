namespace UIWindowManager.Adapters;

/// <summary>Announces the window beside it, which stands in the scene from the beginning.</summary>
public sealed class RegisterExistingWindow : Component
{
    /// <summary>What the window is known by.</summary>
    public required string WindowResourcesPath { get; init; }

    public IWindowHandler<AWindowBase> HandlerFromPath => WindowHandler.FromAddress<AWindowBase>(WindowResourcesPath);

    public IWindowHandler<AWindowBase> WindowHandlerFromPath => HandlerFromPath;

    protected override void OnCreated() => WindowManager.RegisterExistingWindow(HandlerFromPath, Object.Get<AWindowBase>()!, isOpened: true);
}
