namespace Orvane.Utils;

/// <summary>Combines several random events, each with its own action, and selects one of those that succeed.</summary>
public sealed class ComplexRandomizerConstraint
{
    private readonly List<ComplexRandomizerConstraintItem> _items = [];
    private readonly List<ComplexRandomizerConstraintItem> _successItems = [];
    private Action? _onFail;

    public ComplexRandomizerConstraint AddConstraint(RandomizerConstraint constraint, Action onSuccess)
    {
        _items.Add(new(onSuccess, constraint));
        return this;
    }

    public ComplexRandomizerConstraint SetFailedAction(Action onFail)
    {
        _onFail = onFail;
        return this;
    }

    /// <summary>Runs all experiments. The result stays available until the next call.</summary>
    public ComplexResult DoExperiment()
    {
        _successItems.Clear();
        _successItems.AddRange(_items.Where(item => item.Constraint.DoExperiment()));
        return new ComplexResult(_onFail, _successItems);
    }

    public void Restore() => _items.ForEach(item => item.Constraint.Reset());

    public sealed record ComplexRandomizerConstraintItem(Action OnSuccess, RandomizerConstraint Constraint);

    public readonly struct ComplexResult(Action? onFail, List<ComplexRandomizerConstraintItem> successItems)
    {
        public bool Success => successItems is { Count: > 0 };
        public IReadOnlyList<ComplexRandomizerConstraintItem> SuccessExperimentConstraints => successItems;

        /// <summary>Action of a random successful event, chosen anew for each read, or the action for failure. Not called here.</summary>
        public Action? RandomAction => Success ? successItems.Random().OnSuccess : onFail;
    }
}
