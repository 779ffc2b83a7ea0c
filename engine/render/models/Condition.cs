namespace Engine.Render.Models;

/// <summary>A condition on a parameter for the start of a state.</summary>
public readonly record struct Condition
{
    private Condition(string parameter, float value, bool isTrigger)
    {
        Parameter = parameter;
        Value = value;
        IsTrigger = isTrigger;
    }

    internal string Parameter { get; }
    internal float Value { get; }
    internal bool IsTrigger { get; }

    public static Condition Is(string parameter) => new(parameter, 1, false);

    public static Condition Equals(string parameter, int value) => new(parameter, value, false);

    /// <summary>True if the trigger is set. The start of the state resets it.</summary>
    public static Condition Triggered(string parameter) => new(parameter, 1, true);
}
