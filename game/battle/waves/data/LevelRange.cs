/// <summary>Range of levels. Both ends are included.</summary>
public readonly record struct LevelRange(double from, double to)
{
    public bool Contains(double level) => from <= level && level <= to;
}
