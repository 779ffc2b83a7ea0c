namespace Orvane.Utils;

/// <summary>Several chances at once, each with its own action: one of those that succeed is chosen.</summary>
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

    /// <summary>Every chance is tried, whatever the others gave. The result holds until the next time.</summary>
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

        /// <summary>Of one that succeeded, another at every reading; else what to do when all fail. It is not called here.</summary>
        public Action? RandomAction => Success ? successItems.Random().OnSuccess : onFail;
    }
}
