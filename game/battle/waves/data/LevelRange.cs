/// <summary>Both ends included.</summary>
public readonly record struct LevelRange(double from, double to)
{
    public bool Contains(double level) => from <= level && level <= to;
}
