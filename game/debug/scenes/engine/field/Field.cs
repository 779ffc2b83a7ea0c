/// <summary>Everybody on the staged battlefield, and what happens to them.</summary>
public sealed class Field
{
    private const int MaxNumbers = 24;

    private readonly FieldNumber[] _numbers = new FieldNumber[MaxNumbers];

    public List<FieldCreature> Creatures { get; } = [];

    public FieldCreature? Giant { get; private set; }

    /// <summary>The damage numbers in the air.</summary>
    public ReadOnlySpan<FieldNumber> Numbers => _numbers.AsSpan(0, NumberCount);

    public int NumberCount { get; private set; }

    public void Add(FieldCreature creature)
    {
        Creatures.Add(creature);
        if (creature.IsGiant)
            Giant = creature;
    }

    public FieldCreature? Nearest(Vector3 to, float reach, Suffering? only = null)
    {
        FieldCreature? nearest = null;
        foreach (FieldCreature creature in Creatures)
        {
            float distance = Vector3.Distance(creature.Transform.Position, to);
            if (distance < reach && (only is null || creature.Suffering == only))
                (nearest, reach) = (creature, distance);
        }
        return nearest;
    }

    /// <summary>Hurts everybody around.</summary>
    public void Blast(Vector3 at, float radius, float damage, int number)
    {
        int told = 0;
        foreach (FieldCreature creature in Creatures)
        {
            if (Vector3.Distance(creature.Transform.Position, at) < radius)
                Hurt(creature, damage, told++ % 3 == 0 ? number + (told * 7) : 0, isCritical: told == 1);
        }
    }

    /// <param name="creature">The one that is hit.</param>
    /// <param name="damage">The part of its health that it loses.</param>
    /// <param name="number">To be shown above it, if any.</param>
    /// <param name="isCritical">Shown larger.</param>
    public void Hurt(FieldCreature creature, float damage, int number = 0, bool isCritical = false)
    {
        creature.Hurt(damage);
        if (number == 0 || NumberCount == MaxNumbers)
            return;
        Vector3 at = creature.Transform.Position + new Vector3(0, creature.Height + 0.5f, 0);
        foreach (FieldNumber other in Numbers)      // side by side instead of one over the other
        {
            if (other.Age < 0.6f && Vector3.Distance(other.Place, at) < 3)
                at.Y = other.Place.Y + 3;
        }
        _numbers[NumberCount++] = new FieldNumber(at, number, isCritical, 0);
    }

    public void Age(float seconds)
    {
        int kept = 0;
        for (int i = 0; i < NumberCount; i++)
        {
            FieldNumber older = _numbers[i] with { Age = _numbers[i].Age + seconds };
            if (older.Age < 1)
                _numbers[kept++] = older;
        }
        NumberCount = kept;
    }
}
