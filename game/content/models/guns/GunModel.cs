/// <summary>Model of a gun: its parts and their automatic movements. All instances share it. Forward is +z.</summary>
/// <remarks>
/// In a scene, each part is a separate object, because the game rotates heads, tilts barrels, empties tubes and scatters
/// wrecks. The origin of a turret is on the slot's plate; its muzzles are 1.8 above.
/// </remarks>
public sealed class GunModel
{
    /// <summary>Indices of the first parts of every gun.</summary>
    public const int Base = 0, Head = 1, Lamp = 2;

    private readonly List<GunPart> _parts = [];

    public Rig Rig { get; } = new() { Height = 4.5f, Footprint = 2.9f, ShadeReach = 2.2f, ShadeStrength = 0.72f };

    /// <summary>Colour of flashes, glows and markers.</summary>
    public Color Light { get; init; }

    public IReadOnlyList<GunPart> Parts => _parts;

    public int Muzzles { get; private set; }

    public int Add(string name, Shape shape, int parent, Vector3 joint, Quaternion? rest = null, GunPart? part = null, float size = 1)
    {
        _parts.Add(part ?? new GunPart());
        return Rig.Add(new Part(shape, parent, joint) { Name = name, Rest = rest ?? Quaternion.Identity, Size = size });
    }

    /// <summary>Adds the next muzzle: "muzzle0", "muzzle1" and so on.</summary>
    public void Muzzle(int part, float x, float y, float z) => Rig.Mark($"muzzle{Muzzles++}", part, x, y, z);

    public void Mark(string socket, int part, float x, float y, float z) => Rig.Mark(socket, part, x, y, z);

    /// <summary>Adds the model to an object: one child per part, with a child per socket.</summary>
    public GunBody AddTo(SceneObject target)
    {
        SceneObject[] parts = Rig.Unfold(target);
        foreach (SceneObject part in parts)
        {
            foreach (SceneObject socket in part.Children.ToArray())
                GunLife.At(socket.Name)?.Instantiate(socket);
        }
        return target.Add(new GunBody { Model = this, Parts = parts });
    }
}
