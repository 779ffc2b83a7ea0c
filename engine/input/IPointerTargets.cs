namespace Engine.Input;

/// <summary>Finds objects of the scene under the pointer.</summary>
public interface IPointerTargets
{
    /// <summary>
    /// Returns the nearest object at a point of the screen, in pixels from the lower left corner, that has an
    /// <see cref="IPointerHandler"/> or is below one that does. Other objects are ignored.
    /// </summary>
    SceneObject? Find(Vector2 point);
}
