namespace Engine.Input;

/// <summary>Things of the scene that a pointer can be over.</summary>
public interface IPointerTargets
{
    /// <summary>
    /// The nearest object at a point of the screen, in pixels from the lower left corner, that carries an
    /// <see cref="IPointerHandler"/> or stands below one that does. Others swallow nothing.
    /// </summary>
    SceneObject? Find(Vector2 point);
}
