namespace Engine.Render.Models;

/// <summary>Observes the start and end of a state of one <see cref="Animator"/>.</summary>
public abstract class StateBehaviour
{
    public virtual void OnEntered(Animator animator) { }

    public virtual void OnLeft(Animator animator) { }
}
