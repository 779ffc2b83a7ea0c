namespace Engine.Objects;

/// <summary>Supplies the poses of objects attached to an animated model, so that no code has to set them every frame.</summary>
internal interface IPoseSource
{
    /// <summary>Pose of an attached object, relative to its parent.</summary>
    (Vector3 Position, Quaternion Rotation) GetPose(int index);
}
