using System.Runtime.InteropServices;
using Engine.Platform;
using Engine.Render;

namespace Engine.UI;

/// <summary>A picture of a template's models, as large as fits.</summary>
public sealed class ModelPicture(string name, Template model) : Picture(name)
{
    /// <summary>Rotation away from the viewer, in degrees.</summary>
    public float Yaw { get; init; } = 35;

    /// <summary>Angle of the view from above, in degrees.</summary>
    public float Pitch { get; init; } = 22;

    /// <summary>Clockwise rotation in the picture, in degrees.</summary>
    public float Roll { get; init; }

    internal override uint[] Paint(int pixels)
    {
        string key = ComputedFiles.KeyOf($"{model.Version} {model.Id} {Yaw} {Pitch} {Roll} {pixels}");
        byte[] colors = ComputedFiles.Get(key, pixels * pixels * sizeof(uint), () => MemoryMarshal.AsBytes(PaintModel(pixels).AsSpan()).ToArray());
        return MemoryMarshal.Cast<byte, uint>(colors).ToArray();
    }

    private uint[] PaintModel(int pixels)
    {
        const float Degree = MathF.PI / 180;
        var studio = new ModelStudio();
        // Only solid models: the sample is never activated, so it has no particles.
        List<Visual> visuals = model.Sample.AllInChildren<Visual>();
        Parallel.ForEach(visuals.OfType<MeshModel>(), static solid => _ = solid.Mesh.Data.Near);       // building a new mesh takes long
        foreach (Visual visual in visuals.Where(visual => visual.TryGetBounds(out _)))
            visual.Draw(studio);
        Matrix4x4 turn = Matrix4x4.CreateRotationY((180 + Yaw) * Degree) * Matrix4x4.CreateRotationX(-Pitch * Degree) * Matrix4x4.CreateRotationZ(-Roll * Degree);
        return studio.Take(turn, pixels);
    }
}
