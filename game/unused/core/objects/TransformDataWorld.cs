namespace Orvane.Quellmark;

/// <summary>Position, scale and rotation in the world, which can be applied to another object.</summary>
public readonly record struct TransformDataWorld(Vector3 position, Vector3 lossyScale, Quaternion rotation)
{
    public TransformDataWorld(Transform source) : this(source.Position, source.Scale, source.Rotation) { }

    public void PasteTo(Transform target)
    {
        target.Position = position;
        target.SetLossyScale(lossyScale);
        target.Rotation = rotation;
    }
}
