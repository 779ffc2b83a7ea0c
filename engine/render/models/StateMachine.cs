namespace Engine.Render.Models;

/// <summary>The states of an animated model, shared by all copies.</summary>
/// <remarks>
/// There are no transitions between states: the first state in the list whose conditions are true is played. A clip that
/// does not loop plays to its end first, unless a trigger starts another state.
/// </remarks>
public sealed class StateMachine
{
    private readonly AnimationState[] _states;
    private readonly Rule[] _rules;
    private readonly List<string> _parameters = [];

    /// <param name="parameters">Additional parameters that no state uses, but that code sets and reads.</param>
    /// <param name="states">States by priority, the highest first.</param>
    public StateMachine(string[] parameters, params AnimationState[] states)
    {
        _parameters.AddRange(parameters);
        _states = states;
        _rules = [.. states.Select(state => new Rule(
            [.. (state.When ?? []).Select(condition => (Register(condition.Parameter), condition))],
            state.SpeedParameter is null ? -1 : Register(state.SpeedParameter)))];
    }

    public StateMachine(params AnimationState[] states) : this([], states) { }

    public IReadOnlyList<string> Parameters => _parameters;

    /// <returns>-1 if there is none.</returns>
    public int FindState(string name)
    {
        for (int i = 0; i < _states.Length; i++)        // called by attacks during battles, so it allocates nothing
        {
            if (_states[i].Name == name)
                return i;
        }
        return -1;
    }

    internal AnimationState this[int state] => _states[state];

    /// <returns>-1 if there is none.</returns>
    internal int FindParameter(string name)
    {
        for (int i = 0; i < _parameters.Count; i++)
        {
            if (_parameters[i] == name)
                return i;
        }
        return -1;
    }

    /// <summary>Returns the parameter for the speed of a state, or -1.</summary>
    internal int SpeedOf(int state) => _rules[state].Speed;

    internal bool IsTriggered(int state) => _rules[state].IsTriggered;

    /// <summary>Returns the first state whose conditions are true, and resets its triggers.</summary>
    /// <returns>-1 if there is none.</returns>
    internal int Choose(float[] values, bool onlyTriggered)
    {
        for (int i = 0; i < _states.Length; i++)
        {
            Rule rule = _rules[i];
            if (_states[i].When is null || (onlyTriggered && !rule.IsTriggered) || !Holds(rule, values))
                continue;
            foreach ((int parameter, Condition condition) in rule.Conditions)
            {
                if (condition.IsTrigger)
                    values[parameter] = 0;
            }
            return i;
        }
        return -1;
    }

    private static bool Holds(Rule rule, float[] values)
    {
        foreach ((int parameter, Condition condition) in rule.Conditions)
        {
            if (values[parameter] != condition.Value)
                return false;
        }
        return true;
    }

    private int Register(string parameter)
    {
        if (!_parameters.Contains(parameter))
            _parameters.Add(parameter);
        return _parameters.IndexOf(parameter);
    }

    private sealed record Rule((int Parameter, Condition Condition)[] Conditions, int Speed)
    {
        public bool IsTriggered { get; } = Conditions.Any(one => one.Condition.IsTrigger);
    }
}
