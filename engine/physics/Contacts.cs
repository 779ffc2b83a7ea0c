namespace Engine.Physics;

/// <summary>Reports the first contact of falling bodies with watched colliders. It does not stop the bodies.</summary>
public sealed class Contacts
{
    private readonly List<(Collider Collider, Action<Contact> React)> _watched = [];
    private readonly HashSet<ColliderPair> _touching = [];
    private readonly HashSet<ColliderPair> _ignored = [];
    private readonly Log _log;

    internal Contacts(Log log) => _log = log;

    /// <summary>Calls <paramref name="react"/> each time a body begins to touch the collider. Ends when the collider is destroyed.</summary>
    public void Watch(Collider collider, Action<Contact> react) => _watched.Add((collider, react));

    /// <summary>Stops reporting this pair until either collider is switched off.</summary>
    public void Ignore(Collider one, Collider other) => _ignored.Add(new ColliderPair(one, other));

    internal void FindContacts(List<Body> bodies)
    {
        _watched.RemoveAll(static watched => !watched.Collider.Exists());
        _touching.RemoveWhere(static pair => pair.IsOver);
        _ignored.RemoveWhere(static pair => pair.IsOver);
        for (int i = 0; i < _watched.Count; i++)
        {
            for (int k = 0; k < bodies.Count; k++)      // the handler may remove bodies
                FindContacts(_watched[i].Collider, bodies[k].Collider, _watched[i].React);
        }
    }

    private void FindContacts(Collider watched, Collider other, Action<Contact> react)
    {
        var pair = new ColliderPair(watched, other);
        Vector3 point = watched.ClosestPoint(other.Bounds.Center);
        if (!watched.IsOn || !other.IsOn || other.ClosestPoint(point) != point)
            _touching.Remove(pair);
        else if (_touching.Add(pair) && !_ignored.Contains(pair) && !_ignored.Contains(new ColliderPair(other, watched)))
            _log.Raise(nameof(Contacts), react, new Contact(watched, other, point));
    }
}
