namespace Engine.Tests.Render;

public sealed class RigTests
{
    [Fact]
    public void Darkening_from_below_depends_on_the_height_in_the_whole_model()
    {
        Shape legs = Cube(), head = Cube();
        var rig = new Rig { ShadeStrength = 0 };
        rig.Add(legs, -1, 0, 1, 0);
        rig.Add(head, 0, 0, 2, 0);
        rig.DarkenBelow(1);
        Assert.Equal((0, 95), (Darkest(legs), Darkest(head)));           // 95 = 255 * half the height * 0.75 for upright walls
        Assert.Equal(255, head.Mesh.Data.Far.Vertices.Max(vertex => vertex.R));
    }

    private static Shape Cube() => new(0xFFFFFF, 0, solid => solid.Box(Vector3.Zero, new Vector3(2)));

    private static int Darkest(Shape shape) => shape.Mesh.Data.Far.Vertices.Min(vertex => vertex.R);
}
