using System.Runtime.InteropServices;
using System.Security.Cryptography;
using Engine.Platform;

namespace Engine.Render.Models;

/// <summary>
/// Bakes ambient occlusion into the colours of a model. Rays from each vertex measure how much of the sky is hidden.
/// Takes some milliseconds per model while loading.
/// </summary>
internal static class Occlusion
{
    private const int Rays = 40;

    private static readonly Vector3[] s_directions = SpreadOverSky();

    /// <summary>Parameters of the shading.</summary>
    /// <param name="Reach">Max distance at which surfaces darken each other.</param>
    /// <param name="Strength">0: none; 1: full.</param>
    public readonly record struct Setting(float Reach, float Strength);

    /// <param name="parts">All surfaces with their transforms. A surface may occur several times.</param>
    /// <param name="shaded">Number of surfaces, from the first on, that are shaded. The others only hide light.</param>
    /// <param name="setting">Parameters of the shading.</param>
    public static void Bake(ReadOnlySpan<(Surface Surface, Matrix4x4 Place)> parts, int shaded, Setting setting)
    {
        var corners = new List<Vector3>();
        foreach ((Surface surface, Matrix4x4 matrix) in parts)
        {
            foreach (ref Surface.Corner corner in CollectionsMarshal.AsSpan(surface.Corners))
                corners.Add(Vector3.Transform(corner.Position, matrix));
        }
        using var inputs = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        inputs.AppendData(MemoryMarshal.AsBytes([setting]));
        inputs.AppendData(MemoryMarshal.AsBytes(CollectionsMarshal.AsSpan(corners)));
        int count = 0;
        foreach ((Surface surface, _) in parts[..shaded])
        {
            surface.ComputeNormals();
            inputs.AppendData(MemoryMarshal.AsBytes<Vector3>(surface.Corners.Select(corner => corner.Normal).ToArray()));
            count += surface.Corners.Count;
        }

        (Surface Surface, Matrix4x4 Place)[] targets = [.. parts[..shaded]];
        byte[] light = ComputedFiles.Get(ComputedFiles.KeyOf(inputs), count, () =>
        {
            var obstacles = new Obstacles(CollectionsMarshal.AsSpan(corners));
            return [.. targets.SelectMany(target => Shade(target.Surface, target.Place, obstacles, setting))];
        });
        int next = 0;
        foreach ((Surface surface, _) in parts[..shaded])
        {
            foreach (ref Surface.Corner corner in CollectionsMarshal.AsSpan(surface.Corners))
                corner.Light = float.Lerp(light[next++] / 255f, 1, corner.Paint.Glow);
        }
    }

    /// <summary>Returns the light of each vertex, from 0 to 255.</summary>
    private static IEnumerable<byte> Shade(Surface surface, Matrix4x4 matrix, Obstacles obstacles, Setting setting)
    {
        // Vertices with equal position and normal share the result.
        Surface.Corner[] corners = [.. surface.Corners];
        var spots = new Dictionary<(Vector3, Vector3), int>(corners.Length);
        var unique = new List<int>();
        int[] answers = new int[corners.Length];
        for (int i = 0; i < corners.Length; i++)
        {
            ref int answer = ref CollectionsMarshal.GetValueRefOrAddDefault(spots, (corners[i].Position, corners[i].Normal), out bool isKnown);
            if (!isKnown)
            {
                answer = unique.Count;
                unique.Add(i);
            }
            answers[i] = answer;
        }

        byte[] light = new byte[unique.Count];
        Parallel.For(0, unique.Count, i =>
        {
            ref Surface.Corner corner = ref corners[unique[i]];
            Vector3 normal = Vector3.Normalize(Vector3.TransformNormal(corner.Normal, matrix));
            Vector3 from = Vector3.Transform(corner.Position, matrix) + (normal * 0.04f);
            light[i] = (byte)MathF.Round(255 * Math.Clamp(1 - (setting.Strength * HiddenPart(obstacles, from, normal, setting)), 0, 1));
        });
        return answers.Select(answer => light[answer]);
    }

    private static float HiddenPart(Obstacles obstacles, Vector3 from, Vector3 normal, Setting setting)
    {
        ReadOnlySpan<Vector<float>> near = obstacles.FindNear(from, normal, setting.Reach, stackalloc Vector<float>[obstacles.BufferSize]);
        Vector3 side = Vector3.Normalize(Vector3.Cross(normal, MathF.Abs(normal.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY));
        Vector3 other = Vector3.Cross(normal, side);
        float hidden = 0;
        foreach (Vector3 direction in s_directions)
        {
            Vector3 ray = (side * direction.X) + (other * direction.Y) + (normal * direction.Z);
            float reach = setting.Reach;
            if (ray.Y < -0.01f)         // the ground at height 0 also hides light
                reach = MathF.Min(reach, MathF.Max(0, -from.Y / ray.Y));
            (float distance, float weight) = obstacles.Hit(from, ray, reach, near);
            hidden += weight * (1 - (distance / setting.Reach));
        }
        return hidden / Rays;
    }

    private static Vector3[] SpreadOverSky()
    {
        var directions = new Vector3[Rays];
        for (int i = 0; i < Rays; i++)
        {
            float radius = MathF.Sqrt((i + 0.5f) / Rays);
            (float sine, float cosine) = MathF.SinCos(i * 2.3999632f);       // Golden angle: an even distribution, denser upwards
            directions[i] = new Vector3(radius * cosine, radius * sine, MathF.Sqrt(1 - (radius * radius)));
        }
        return directions;
    }
}
