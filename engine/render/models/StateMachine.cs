namespace Engine.Render.Models;

/// <summary>Everything that a kind of model can be doing. All copies share it.</summary>
/// <remarks>
/// There are no arrows between the states: a model does the first thing in the list whose conditions hold. What runs only
/// once comes to its end first, unless a trigger calls for something else.
/// </remarks>
public sealed class StateMachine
{
    private readonly AnimationState[] _states;
    private readonly Rule[] _rules;
    private readonly List<string> _parameters = [];

    /// <param name="parameters">Those that no state asks for, but that somebody wants to set and read.</param>
    /// <param name="states">The most urgent first.</param>
    public StateMachine(string[] parameters, params AnimationState[] states)
    {
        _parameters.AddRange(parameters);
        _states = states;
        _rules = [.. states.Select(state => new Rule(
            [.. (state.When ?? []).Select(condition => (Register(condition.Parameter), condition))],
            state.SpeedParameter is null ? -1 : Register(state.SpeedParameter)))];
    }

    public StateMachine(params AnimationState[] states) : this([], states) { }

    public IReadOnlyList<AnimationState> States => _states;
    public IReadOnlyList<string> Parameters => _parameters;

    /// <returns>-1 when there is none.</returns>
    public int FindState(string name)
    {
        for (int i = 0; i < _states.Length; i++)        // attacks ask for it in mid-battle, so it allocates nothing
        {
            if (_states[i].Name == name)
                return i;
        }
        return -1;
    }

    internal AnimationState this[int state] => _states[state];

    /// <returns>-1 when no state asks for it.</returns>
    internal int FindParameter(string name)
    {
        for (int i = 0; i < _parameters.Count; i++)
        {
            if (_parameters[i] == name)
                return i;
        }
        return -1;
    }

    /// <summary>The parameter that sets the speed of a state, -1 for none.</summary>
    internal int SpeedOf(int state) => _rules[state].Speed;

    internal bool IsTriggered(int state) => _rules[state].IsTriggered;

    /// <summary>The first state whose conditions hold. Its triggers are used up.</summary>
    /// <returns>-1 when none holds.</returns>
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
