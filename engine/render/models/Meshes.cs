namespace Engine.Render.Models;

/// <summary>Builds meshes before they are needed.</summary>
public static class Meshes
{
    /// <summary>Builds what these models are made of, on several threads. Await it behind the loading screen.</summary>
    public static Task Prepare(IEnumerable<Rig> rigs)
    {
        Rig[] all = [.. rigs];
        return Task.Run(() => Parallel.ForEach(all, rig =>
        {
            foreach (ref readonly Part part in rig.Parts)
                _ = part.Shape.Mesh.Data;
        }));
    }
}
