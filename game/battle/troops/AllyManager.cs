/// <summary>Living troops of the player, in order of arrival.</summary>
public sealed class AllyManager : SceneSingleton<AllyManager>
{
    private const float WalkingSpacing = 1.4f, StandingSpacing = 1;           // distance that troops keep, in radii; a squad's formation is 1.3 wide
    private const float SameLine = 0.01f;               // two troops this close to one line go to different sides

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

    /// <summary>Returns the nearest troop within <paramref name="radius"/>, or null.</summary>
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

    /// <summary>Returns the sideways movement with which a troop keeps its distance from others, or zero.</summary>
    /// <param name="troop">Troop that walks or stands.</param>
    /// <param name="direction">Direction in which it walks or looks, with length 1.</param>
    public Vector3 GetEvasion(Ally troop, Vector3 direction)
    {
        Vector3 position = troop.Position, side = Vector3.Cross(Vector3.UnitY, direction), evasion = default;
        float spacing = troop.IsMoving ? WalkingSpacing : StandingSpacing;
        bool isLater = false;           // the other troop stands later in the list
        for (int i = 0; i < _activeAllies.Count; i++)
        {
            isLater |= _activeAllies[i] == troop;
            if (_activeAllies[i] is not Ally other || other == troop)
                continue;
            Vector3 away = (position - other.Position) with { Y = 0 };
            float room = (troop.Radius + other.Radius) * spacing, distance = away.Length(), toSide = Vector3.Dot(away, side);
            bool isLeft = MathF.Abs(toSide) < SameLine ? isLater : toSide < 0;
            if (distance < room)
                evasion += (isLeft ? -side : side) * (3 * (1 - (distance / room)));
        }
        return evasion;
    }
}
