namespace Engine.Render.Models;

/// <summary>Builds meshes before they are needed.</summary>
public static class Meshes
{
    /// <summary>Builds the meshes of these models on several threads. Await it behind the loading screen.</summary>
    public static Task Prepare(IEnumerable<Rig> rigs)
    {
        Rig[] all = [.. rigs];
        return Task.Run(() =>
        {
            // The meshes for the battle's camera are built first.
            Parallel.ForEach(all, rig => Touch(rig, set => _ = set.Far));
            Parallel.ForEach(all, rig => Touch(rig, set => _ = set.Near));
        });
    }

    private static void Touch(Rig rig, Action<MeshSet> touch)
    {
        foreach (ref readonly Part part in rig.Parts)
            touch(part.Shape.Mesh.Data);
    }
}
