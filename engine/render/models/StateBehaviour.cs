namespace Engine.Render.Models;

/// <summary>Hears when a state of one <see cref="Animator"/> begins and ends.</summary>
public abstract class StateBehaviour
{
    public virtual void OnEntered(Animator animator) { }

    public virtual void OnLeft(Animator animator) { }
}
