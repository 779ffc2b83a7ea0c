namespace UIWindowManager.Adapters.Animations;

/// <summary>Stands on the root of a window and closes it. It has to say when it begins and when it is done.</summary>
public abstract class AClosingAnimation : Component
{
    public abstract void Play(CloseAnimationArgs args);
}
