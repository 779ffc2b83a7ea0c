/// <summary>The living troops of the player, in the order in which they came.</summary>
public sealed class AllyManager : SceneSingleton<AllyManager>
{
    private readonly List<ITarget> _activeAllies = [];

    public void AddAllyAsActive(ITarget ally) => _activeAllies.Add(ally);

    public void RemoveActiveAlly(ITarget ally) => _activeAllies.Remove(ally);

    public void ForEachInRange(Vector3 pos, float radius, Action<ITarget>? predicate)
    {
        for (int i = 0; i < _activeAllies.Count; i++)
        {
            ITarget ally = _activeAllies[i];
            if (ally.IsValid && Vector3.Distance(ally.Position, pos) < radius)
                predicate?.Invoke(ally);
        }
    }

    /// <summary>The nearest one that is nearer than <paramref name="radius"/>.</summary>
    public ITarget? ClosestAlly(Vector3 pos, float radius, Predicate<ITarget>? predicate = null)
    {
        ITarget? closest = null;
        for (int i = 0; i < _activeAllies.Count; i++)
        {
            ITarget ally = _activeAllies[i];
            float distance = Vector3.Distance(ally.Position, pos);
            if (distance < radius && ally.IsValid && predicate?.Invoke(ally) != false)
                (closest, radius) = (ally, distance);
        }
        return closest;
    }

    /// <summary>Where a walking troop turns so as not to step on another. None is in its way: zero.</summary>
    public Vector3 GetEvasion(Ally troop)
    {
        Vector3 position = troop.Position, evasion = default;
        for (int i = 0; i < _activeAllies.Count; i++)
        {
            if (_activeAllies[i] is not Ally other || other == troop)
                continue;
            Vector3 away = position - other.Position;
            float room = troop.Radius + other.Radius, distance = away.Length();
            if (distance < room)
                evasion += (distance > 0 ? away / distance : troop.Transform.Right) * (2 * (1 - (distance / room)));
        }
        return evasion;
    }
}
