namespace Engine.Input;

/// <summary>Finds objects of the scene under the pointer.</summary>
public interface IPointerTargets
{
    /// <summary>
    /// The nearest object at a point of the screen, in pixels from the lower left corner, that carries an
    /// <see cref="IPointerHandler"/> or stands below one that does. Others swallow nothing.
    /// </summary>
    SceneObject? Find(Vector2 point);
}
