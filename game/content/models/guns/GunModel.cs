/// <summary>A gun as it is seen: its parts and how they move by themselves. All copies share it. Forward = +z.</summary>
/// <remarks>
/// In a scene each part is an object of its own, because the game turns heads, tilts barrels, empties tubes and scatters
/// wrecks. A turret's root stands on the slot's plate; its muzzles lie 1.8 above.
/// </remarks>
public sealed class GunModel
{
    /// <summary>The first parts of every gun.</summary>
    public const int Base = 0, Head = 1, Lamp = 2;

    private readonly List<GunPart> _parts = [];

    public Rig Rig { get; } = new() { Height = 4.5f, Footprint = 2.9f, ShadeReach = 2.2f, ShadeStrength = 0.72f };

    /// <summary>The family's colour as light: for flashes, glows and markers.</summary>
    public Color Light { get; init; }

    public IReadOnlyList<GunPart> Parts => _parts;

    public int Muzzles { get; private set; }

    public int Add(string name, Shape shape, int parent, Vector3 joint, Quaternion? rest = null, GunPart? part = null, float size = 1)
    {
        _parts.Add(part ?? new GunPart());
        return Rig.Add(new Part(shape, parent, joint) { Name = name, Rest = rest ?? Quaternion.Identity, Size = size });
    }

    /// <summary>The next place that shots leave from: "muzzle0", "muzzle1" and so on.</summary>
    public void Muzzle(int part, float x, float y, float z) => Rig.Mark($"muzzle{Muzzles++}", part, x, y, z);

    public void Mark(string socket, int part, float x, float y, float z) => Rig.Mark(socket, part, x, y, z);

    /// <summary>Gives an object this body: a child for each part, and below them one for each socket.</summary>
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
