namespace UIWindowManager.Adapters.Animations;

/// <summary>Opens the window. It has to say when it begins and when it is done.</summary>
public abstract class AOpeningAnimation : AWindowAnimation
{
    public abstract void Play(OpenAnimationArgs args);
}
