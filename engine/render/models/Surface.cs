using System.Runtime.InteropServices;

namespace Engine.Render.Models;

/// <summary>The triangles of one level of detail while a model is built.</summary>
internal sealed class Surface
{
    /// <summary>Three per face.</summary>
    public List<Corner> Corners { get; } = [];
    public List<Face> Faces { get; } = [];

    public struct Corner
    {
        public Vector3 Position, Normal;
        public Paint Paint;
        public float Light;
    }

    public struct Face
    {
        public Vector3 Normal;
        public float Area, CreaseCosine;
    }

    public void Add(Vector3 a, Vector3 b, Vector3 c, Paint paintA, Paint paintB, Paint paintC, in Face face)
    {
        Faces.Add(face);
        Corners.Add(new Corner { Position = a, Paint = paintA, Light = 1 });
        Corners.Add(new Corner { Position = b, Paint = paintB, Light = 1 });
        Corners.Add(new Corner { Position = c, Paint = paintC, Light = 1 });
    }

    /// <summary>Averages the normals of adjacent faces by area, up to the crease angle.</summary>
    public void ComputeNormals()
    {
        Span<Corner> corners = CollectionsMarshal.AsSpan(Corners);
        Span<Face> faces = CollectionsMarshal.AsSpan(Faces);

        // Corners at one position form a linked list, from the newest to the oldest.
        var last = new Dictionary<(int, int, int), int>(corners.Length);
        int[] before = new int[corners.Length];
        int[] newest = new int[corners.Length];
        for (int i = 0; i < corners.Length; i++)
        {
            ref int end = ref CollectionsMarshal.GetValueRefOrAddDefault(last, Spot(corners[i].Position), out bool isKnown);
            before[i] = isKnown ? end : -1;
            end = i;
        }
        for (int i = 0; i < corners.Length; i++)
            newest[i] = last[Spot(corners[i].Position)];

        for (int i = 0; i < corners.Length; i++)
        {
            ref Face own = ref faces[i / 3];
            Vector3 sum = own.Normal * own.Area * 0.01f;
            for (int other = newest[i]; other >= 0; other = before[other])
            {
                ref Face face = ref faces[other / 3];
                if (Vector3.Dot(face.Normal, own.Normal) >= own.CreaseCosine - 0.001f)
                    sum += face.Normal * face.Area;
            }
            corners[i].Normal = Vector3.Normalize(sum);
        }
    }

    /// <summary>Merges equal corners into one vertex.</summary>
    public MeshData Weld(bool withPositionsOnly = false)
    {
        var known = new Dictionary<Vertex, ushort>(Corners.Count, new ByBytes());
        var vertices = new List<Vertex>();
        ushort[] indices = new ushort[Corners.Count];
        for (int i = 0; i < indices.Length; i++)
        {
            Corner corner = Corners[i];
            Vertex vertex = withPositionsOnly ? new Vertex { Position = corner.Position } : Finish(corner);
            if (!known.TryGetValue(vertex, out ushort index))
            {
                if (vertices.Count == ushort.MaxValue)
                    throw new InvalidOperationException("A mesh may have at most 65,535 vertices.");
                known[vertex] = index = (ushort)vertices.Count;
                vertices.Add(vertex);
            }
            indices[i] = index;
        }
        return new MeshData([.. vertices], indices);
    }

    private static Vertex Finish(in Corner corner)
    {
        Vector3 color = Vector3.Clamp(corner.Paint.Color * corner.Light, Vector3.Zero, Vector3.One) * 255;
        return new Vertex
        {
            Position = corner.Position,
            NormalX = (sbyte)MathF.Round(corner.Normal.X * 127),
            NormalY = (sbyte)MathF.Round(corner.Normal.Y * 127),
            NormalZ = (sbyte)MathF.Round(corner.Normal.Z * 127),
            Gloss = (sbyte)(Math.Clamp(corner.Paint.Gloss, 0, 1) * 127),
            R = (byte)color.X,
            G = (byte)color.Y,
            B = (byte)color.Z,
            Glow = (byte)(Math.Clamp(corner.Paint.Glow, 0, 1) * 255),
        };
    }

    private static (int X, int Y, int Z) Spot(Vector3 position) =>
        ((int)MathF.Round(position.X * 512), (int)MathF.Round(position.Y * 512), (int)MathF.Round(position.Z * 512));

    /// <summary>Comparing five integers is much faster than eight fields of three types.</summary>
    private sealed class ByBytes : IEqualityComparer<Vertex>
    {
        public bool Equals(Vertex one, Vertex other) => Numbers(in one).SequenceEqual(Numbers(in other));

        public int GetHashCode(Vertex vertex)
        {
            ReadOnlySpan<int> numbers = Numbers(in vertex);
            return HashCode.Combine(numbers[0], numbers[1], numbers[2], numbers[3], numbers[4]);
        }

        private static ReadOnlySpan<int> Numbers(in Vertex vertex) => MemoryMarshal.Cast<Vertex, int>(new ReadOnlySpan<Vertex>(in vertex));
    }
}
