using System.Runtime.InteropServices;

namespace Engine.Render.Models;

/// <summary>A model made of rigid parts. All copies share it. The feet are at y = 0, and forward is +z.</summary>
/// <remarks>
/// Each part is modelled around its own joint. Left and right limbs share a shape, because mirroring by a negative scale
/// would turn the faces inside out.
/// </remarks>
public sealed class Rig
{
    private readonly List<Shape> _own = [];             // shaded together with this model
    private readonly Lazy<MeshSet[]> _shaded;
    private readonly Lazy<MeshData[]> _shadedNear;      // built at the first close view

    private Part[] _parts = [];
    private Socket[] _sockets = [];
    private bool _isTurnedAtRest;
    private float _lowerShade;

    public Rig()
    {
        _shaded = new Lazy<MeshSet[]>(BuildMeshes);
        _shadedNear = new Lazy<MeshData[]>(() => Shade(MeshBuilder.Near, out _));
    }

    public float Height { get; init; }

    /// <summary>Radius of the soft shadow below the feet.</summary>
    public float Footprint { get; init; } = 1;

    /// <summary>Multiplies the colours of the whole model, instead of a second set of meshes.</summary>
    public Vector3 Tint { get; init; } = Vector3.One;

    /// <summary>Max distance at which its surfaces darken each other.</summary>
    public float ShadeReach { get; init; } = 2.5f;

    /// <summary>Strength of that darkening.</summary>
    public float ShadeStrength { get; init; } = 0.75f;

    public ReadOnlySpan<Part> Parts => _parts;
    public ReadOnlySpan<Socket> Sockets => _sockets;

    /// <returns>Index of the part.</returns>
    public int Add(Shape shape, int parent, float x, float y, float z) => Add(new Part(shape, parent, new Vector3(x, y, z)));

    public int Add(Part part)
    {
        int place = _own.Count;
        if (part.Shape.Join(() => _shaded.Value[place]))
            _own.Add(part.Shape);
        _isTurnedAtRest |= part.Rest != Quaternion.Identity || part.Size != 1;
        _parts = [.. _parts, part];
        return _parts.Length - 1;
    }

    public Rig Mark(string socket, int part, float x = 0, float y = 0, float z = 0)
    {
        _sockets = [.. _sockets, new Socket(socket, part, new Vector3(x, y, z))];
        return this;
    }

    /// <summary>Darkens feet and undersides. In a crowd this separates the back of one model from the legs of the one behind it.</summary>
    /// <param name="strength">0: not at all. 1: the feet are black.</param>
    public Rig DarkenBelow(float strength)
    {
        _lowerShade = strength;
        return this;
    }

    /// <returns>-1 if there is none.</returns>
    public int FindPart(string name) => Array.FindIndex(_parts, part => part.Name == name);

    /// <returns>-1 if there is none.</returns>
    public int FindSocket(string name) => Array.FindIndex(_sockets, socket => socket.Name == name);

    /// <summary>
    /// Creates one object per part, with a child per socket, for models whose parts the game moves, such as turret heads and
    /// doors. A model that is only animated uses a <see cref="RigModel"/>.
    /// </summary>
    public SceneObject[] Unfold(SceneObject root)
    {
        var objects = new SceneObject[_parts.Length];
        for (int i = 0; i < objects.Length; i++)
        {
            Part part = _parts[i];
            objects[i] = (part.Parent < 0 ? root : objects[part.Parent]).AddChild(part.Name, o =>
            {
                (o.Transform.LocalPosition, o.Transform.LocalRotation, o.Transform.LocalScale) = (part.Joint, part.Rest, new Vector3(part.Size));
                o.Add(new MeshModel { Mesh = part.Shape.Mesh });
            });
        }
        foreach (Socket socket in _sockets)
            objects[socket.Part].AddChild(socket.Name, o => o.Transform.LocalPosition = socket.At);
        return objects;
    }

    /// <summary>Computes the transforms of all parts.</summary>
    /// <param name="pose">Pose of the model.</param>
    /// <param name="root">Transform of the model.</param>
    /// <param name="matrices">Receives one matrix per part.</param>
    public void Place(Pose pose, in Matrix4x4 root, Span<Matrix4x4> matrices)
    {
        for (int i = 0; i < _parts.Length; i++)
        {
            int parent = _parts[i].Parent;
            matrices[i] = Local(i, pose) * (parent < 0 ? root : matrices[parent]);
        }
    }

    /// <summary>Returns the transform of a socket relative to the model.</summary>
    public (Vector3 Position, Quaternion Rotation) Locate(in Socket socket, Pose pose)
    {
        (_, int part, Vector3 position) = socket;
        Quaternion rotation = Quaternion.Identity;
        for (int i = part; i >= 0; i = _parts[i].Parent)
        {
            Quaternion turn = _parts[i].Rest * pose.Turn[i];
            position = Vector3.Transform(position * (_parts[i].Size * pose.Size[i]), turn) + _parts[i].Joint + pose.Shift[i];
            rotation = turn * rotation;
        }
        return (position, rotation);
    }

    /// <summary>Returns the lowest height of the given visible parts. Lowered by it, a body lies on the ground in any pose.</summary>
    public float Lowest(Pose pose, ReadOnlySpan<Matrix4x4> matrices, int first = 0, int last = Pose.MaxParts)
    {
        float lowest = float.MaxValue;
        for (int i = first; i <= last && i < _parts.Length; i++)
        {
            if (pose.Size[i] <= 0)
                continue;
            ref readonly Matrix4x4 matrix = ref matrices[i];
            foreach (Vector3 corner in _parts[i].Shape.Hull)
                lowest = MathF.Min(lowest, (corner.X * matrix.M12) + (corner.Y * matrix.M22) + (corner.Z * matrix.M32) + matrix.M42);
        }
        return lowest;
    }

    /// <summary>Returns the appearance with the model's own tint.</summary>
    internal Appearance ApplyTint(in Appearance appearance)
    {
        if (Tint == Vector3.One)
            return appearance;
        uint tint = appearance.Tint & 0xFF000000;
        for (int i = 0; i < 3; i++)
            tint |= (uint)((appearance.Tint >> (8 * i) & 255) * Tint[i]) << (8 * i);
        return appearance with { Tint = tint };
    }

    private Matrix4x4 Local(int part, Pose pose)
    {
        Quaternion turn = pose.Turn[part];
        float size = pose.Size[part];
        if (_isTurnedAtRest)
        {
            turn = _parts[part].Rest * turn;
            size *= _parts[part].Size;
        }
        var local = Matrix4x4.CreateFromQuaternion(turn);
        if (size != 1)
        {
            local *= size;
            local.M44 = 1;
        }
        local.Translation = _parts[part].Joint + pose.Shift[part];
        return local;
    }

    private void DarkenBelow((Surface Surface, Matrix4x4 Place)[] parts)
    {
        float top = parts.Max(part => part.Surface.Corners.Max(corner => Vector3.Transform(corner.Position, part.Place).Y));
        foreach ((Surface surface, Matrix4x4 place) in parts)
        {
            foreach (ref Surface.Corner corner in CollectionsMarshal.AsSpan(surface.Corners))
            {
                float height = Math.Clamp(Vector3.Transform(corner.Position, place).Y / top, 0, 1), up = Vector3.TransformNormal(corner.Normal, place).Y;
                corner.Light *= 1 - (_lowerShade * (1 - corner.Paint.Glow) * (1 - (height * (0.75f + (0.25f * up)))));
            }
        }
    }

    private MeshSet[] BuildMeshes()
    {
        MeshData[] far = Shade(MeshBuilder.Far, out MeshBuilder[] solids);
        return [.. solids.Select((solid, i) => new MeshSet(() => _shadedNear.Value[i], far[i], solid.Levels[MeshBuilder.Cast].Weld(withPositionsOnly: true)))];
    }

    /// <summary>Builds the shapes that belong to this model, with ambient occlusion of the whole model in its rest pose.</summary>
    private MeshData[] Shade(int level, out MeshBuilder[] own)
    {
        var places = new Matrix4x4[_parts.Length];
        Place(new Pose(), Matrix4x4.Identity, places);

        // The own shapes at their first occurrence, then everything that only hides light.
        int[] first = [.. _own.Select(shape => Array.FindIndex(_parts, part => part.Shape == shape))];
        int[] order = [.. first, .. Enumerable.Range(0, _parts.Length).Except(first)];
        var solids = _parts.Select(part => part.Shape).Distinct().ToDictionary(shape => shape, shape => shape.Build());
        var setting = new Occlusion.Setting(ShadeReach, ShadeStrength);
        (Surface, Matrix4x4)[] surfaces = [.. order.Select(i => (solids[_parts[i].Shape].Levels[level], places[i]))];
        Occlusion.Bake(surfaces, first.Length, setting);
        if (_lowerShade > 0)
            DarkenBelow(surfaces[..first.Length]);
        own = [.. _own.Select(shape => solids[shape])];
        return [.. own.Select(solid => solid.Levels[level].Weld())];
    }
}
