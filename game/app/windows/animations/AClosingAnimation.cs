namespace UIWindowManager.Adapters.Animations;

/// <summary>Closes the window. It has to say when it begins and when it is done.</summary>
public abstract class AClosingAnimation : AWindowAnimation
{
    public abstract void Play(CloseAnimationArgs args);
}
