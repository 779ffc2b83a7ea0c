using System.Reflection;
using System.Runtime.CompilerServices;

/// <summary>Everything that the running game still holds, found by following all references from it and from static fields.</summary>
public sealed class ReachableObjects
{
    private static readonly Dictionary<Type, FieldInfo[]> s_fields = [];

    private readonly HashSet<object> _seen = new(ReferenceEqualityComparer.Instance);
    private readonly Stack<object> _waiting = new();
    private readonly Dictionary<Type, int> _counts = [];

    private ReachableObjects() { }

    public int Count => _counts.Values.Sum();

    /// <summary>Listeners of events, and everything else that waits to be called.</summary>
    public int Handlers { get; private set; }

    public static ReachableObjects Find()
    {
        var found = new ReachableObjects();
        found.Add(Game.Current);
        // Neither open generic types nor what the compiler keeps for itself, such as lambdas that were used once.
        Type[] types = [.. new[] { typeof(Game), typeof(ReachableObjects) }.SelectMany(known => known.Assembly.GetTypes())
            .Where(type => !type.ContainsGenericParameters && !type.IsDefined(typeof(CompilerGeneratedAttribute)) && type != typeof(ReachableObjects))];
        // Reading a class wakes it, and it may fill one that has been read already: the next count would take that for growth.
        foreach (Type type in types)
            RuntimeHelpers.RunClassConstructor(type.TypeHandle);
        foreach (Type type in types)
        {
            foreach (FieldInfo field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                if (!field.IsLiteral)
                    found.Add(field.GetValue(null));
            }
        }
        while (found._waiting.TryPop(out object? next))
            found.Follow(next);
        found._seen.Clear();            // or it would itself keep all that alive
        found._seen.TrimExcess();
        found._waiting.TrimExcess();
        return found;
    }

    /// <summary>The types of which there are more now than before, with the difference.</summary>
    public IEnumerable<(string Type, int More)> Since(ReachableObjects before) =>
        from pair in _counts
        let more = pair.Value - before._counts.GetValueOrDefault(pair.Key)
        where more > 0
        orderby more descending
        select (pair.Key.ToString(), more);

    private void Add(object? target)
    {
        // The run-time's own things grow as it sees fit.
        if (target is null or string or MemberInfo or Assembly or Module or Pointer or Thread || !_seen.Add(target))
            return;
        _counts[target.GetType()] = _counts.GetValueOrDefault(target.GetType()) + 1;
        if (target is Delegate)
            Handlers++;
        _waiting.Push(target);
    }

    private void Follow(object target)
    {
        if (target is Array array)
        {
            if (!IsPlain(array.GetType().GetElementType()!))
            {
                foreach (object? item in array)
                    Visit(item);
            }
            return;
        }
        FollowFields(target);
    }

    private void Visit(object? value)
    {
        if (value is ValueType)
            FollowFields(value);        // part of whoever holds it
        else
            Add(value);
    }

    private void FollowFields(object target)
    {
        foreach (FieldInfo field in FieldsOf(target.GetType()))
            Visit(field.GetValue(target));
    }

    private static FieldInfo[] FieldsOf(Type type)
    {
        if (s_fields.TryGetValue(type, out FieldInfo[]? fields))
            return fields;
        var all = new List<FieldInfo>();
        for (Type? part = type; part is not null; part = part.BaseType)
            all.AddRange(part.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly));
        return s_fields[type] = [.. all.Where(field => !IsPlain(field.FieldType))];
    }

    private static bool IsPlain(Type type) => type.IsPrimitive || type.IsEnum || type.IsPointer || type.IsByRefLike || type == typeof(string) || type == typeof(decimal)
        || (type.IsValueType && !RuntimeHelpersHasReferences(type));

    private static bool RuntimeHelpersHasReferences(Type type) =>
        (bool)typeof(RuntimeHelpers).GetMethod(nameof(RuntimeHelpers.IsReferenceOrContainsReferences))!.MakeGenericMethod(type).Invoke(null, null)!;
}
