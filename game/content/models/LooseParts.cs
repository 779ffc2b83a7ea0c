/// <summary>Single parts of models that fall on their own, such as pieces of a shield or a barrel of a wreck.</summary>
public static class LooseParts
{
    /// <summary>Adds a solid model, a box collider around it, and a body.</summary>
    public static Body AddLoosePart(this SceneObject target, Shape shape, float mass = 1)
    {
        (Vector3 low, Vector3 high) = (new(float.MaxValue), new(float.MinValue));
        foreach (Vector3 corner in shape.Hull)
            (low, high) = (Vector3.Min(low, corner), Vector3.Max(high, corner));

        target.Layer = Layers.Wrecked;
        target.Add(new MeshModel { Mesh = shape.Mesh });
        target.Add(new BoxCollider { Center = (low + high) / 2, Size = high - low });
        return target.Add(new Body { Mass = mass });
    }
}
