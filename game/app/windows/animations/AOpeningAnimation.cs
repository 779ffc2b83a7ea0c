namespace UIWindowManager.Adapters.Animations;

/// <summary>Base class of opening animations. Subclasses must report the start and the end.</summary>
public abstract class AOpeningAnimation : AWindowAnimation
{
    public abstract void Play(OpenAnimationArgs args);
}
