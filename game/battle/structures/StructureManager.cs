/// <summary>All structures that stand.</summary>
public sealed class StructureManager : SceneSingleton<StructureManager>
{
    private readonly List<Structure> _structures = [];

    /// <summary>In the order in which they came.</summary>
    public IReadOnlyList<Structure> structures => _structures;

    public void AddStructure(Structure s) => _structures.Add(s);

    public void RemoveStructure(Structure s) => _structures.Remove(s);

    /// <param name="pos">From where.</param>
    /// <param name="mainLast">The main building only when nothing else is left.</param>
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
            (closest, min) = (_structures[i], distance);
        }
        return closest ?? _structures[Math.Max(0, skip)];
    }

    /// <summary>Hurts every structure whose circle it reaches, all alike. The blast counts as one on the ground.</summary>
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

    /// <summary>Who stands now stands to the end.</summary>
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
