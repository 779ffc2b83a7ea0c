namespace Engine.Objects;

/// <summary>Knows where things are that travel with a movement, without anybody writing their place.</summary>
internal interface IPoseSource
{
    /// <summary>Seen from the parent of what travels.</summary>
    (Vector3 Position, Quaternion Rotation) GetPose(int place);
}
