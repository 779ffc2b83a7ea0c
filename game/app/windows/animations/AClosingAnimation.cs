namespace UIWindowManager.Adapters.Animations;

/// <summary>Base class of closing animations. Subclasses must report the start and the end.</summary>
public abstract class AClosingAnimation : AWindowAnimation
{
    public abstract void Play(CloseAnimationArgs args);
}
