/// <summary>All structures of the battle that are not destroyed.</summary>
public sealed class StructureManager : SceneSingleton<StructureManager>
{
    private readonly List<Structure> _structures = [];

    /// <summary>Structures in order of creation.</summary>
    public IReadOnlyList<Structure> structures => _structures;

    public void AddStructure(Structure s)
    {
        _structures.Add(s);
        EventManager.Instance?.MapChanged();
    }

    public void RemoveStructure(Structure s) => _structures.Remove(s);

    /// <summary>Returns the closest structure, or null if there is none.</summary>
    /// <param name="pos">Position to measure from.</param>
    /// <param name="mainLast">True: the main building is returned only if it is the last structure.</param>
    public Structure? ClosestStructure(Vector3 pos, bool mainLast)
    {
        if (_structures.Count == 0)
            return null;
        int skip = mainLast ? Math.Max(0, _structures.FindLastIndex(static structure => structure is MainBuilding)) : -1;
        Structure? closest = null;
        float min = float.PositiveInfinity;
        for (int i = 0; i < _structures.Count; i++)
        {
            float distance = Vector3.DistanceSquared(_structures[i].Position, pos);
            if (i == skip || distance >= min)
                continue;
            closest = _structures[i];
            min = distance;
        }
        return closest ?? _structures[Math.Max(0, skip)];
    }

    /// <summary>Deals full damage to every structure within the radius. The explosion's height is ignored.</summary>
    public void Explosion(float damage, Vector3 pos, float radius)
    {
        Vector3 centre = pos with { Y = GroundPlane.Height };
        for (int i = 0; i < _structures.Count; i++)
        {
            Structure structure = _structures[i];
            Vector3 hit = structure.ClosestPointTo(centre);
            if (structure.Exists() && radius > Vector3.Distance(centre, hit))
                structure.TakeDamage(new DamageArgs(damage, hit, hit - centre, 0, true, null));
        }
    }

    /// <summary>Makes the remaining structures invulnerable.</summary>
    public void GameEnded()
    {
        foreach (Structure structure in _structures)
            structure.GodMode(true);
    }

    protected override void OnShown()
    {
        EventManager.OnGameEnded += GameEnded;
        UntilHidden(() => EventManager.OnGameEnded -= GameEnded);
    }
}
