using System.Reflection;

namespace Tests.Content.Models;

public sealed class CreatureTests
{
    public static TheoryData<string> Names => [.. Entries.Select(entry => entry.Name)];

    private static IEnumerable<PropertyInfo> Entries =>
        typeof(Creatures).GetProperties(BindingFlags.Public | BindingFlags.Static).Where(entry => entry.PropertyType == typeof(Creature));

    [Theory]
    [MemberData(nameof(Names))]
    public void Its_body_can_be_drawn(string name)
    {
        Creature creature = Find(name);
        foreach (Rig rig in creature.Looks)
        {
            foreach (Part part in rig.Parts.ToArray())
            {
                MeshSet mesh = part.Shape.Mesh.Data;
                Assert.NotEmpty(mesh.Far.Indices);
                Assert.InRange(mesh.Far.Indices.Length, 3, mesh.Near.Indices.Length);
                Assert.DoesNotContain(mesh.Near.Vertices, vertex => !float.IsFinite(vertex.Position.LengthSquared()));
            }
        }
    }

    private static Creature Find(string name) => (Creature)Entries.Single(entry => entry.Name == name).GetValue(null)!;
}
