namespace UIWindowManager.Adapters.Animations;

/// <summary>Stands on the root of a window and opens it. It has to say when it begins and when it is done.</summary>
public abstract class AOpeningAnimation : Component
{
    public abstract void Play(OpenAnimationArgs args);
}
