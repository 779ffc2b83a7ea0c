namespace Tests.Core;

public sealed class ExtraValuesCollectionTests
{
    private readonly ExtraValuesCollection _values;
    private int _changes;

    public ExtraValuesCollectionTests() => _values = new ExtraValuesCollection(_ => _changes++);

    [Fact]
    public void Modifiers_of_several_owners_are_combined_and_removed_separately()
    {
        Assert.Equal((1, 0), (_values.Multiplier, _values.Adder));
        _values["range"] = 2;
        _values[7] = 0.5f;
        Assert.Equal((1, 2.5f), (_values.Multiplier, _values.Adder));
        _values[7] = 3;
        Assert.Equal((6, 5), (_values.Multiplier, _values.Adder));
        Assert.Throws<ArgumentException>(() => _values.Add(7, 1));
        _values.Remove("range");
        _values.Remove(7);
        _values.Remove(7);

        Assert.Equal((1, 0), (_values.Multiplier, _values.Adder));
        Assert.Equal(5, _changes);
    }

    [Fact]
    public void An_entry_with_a_switch_stays_until_its_last_owner_deactivates_it()
    {
        ExtraValuesCollection.SingleActivator slow = _values.Activators.GetOrCreate(7, 0.5f);
        slow.Activator.Activate(1);
        slow.Activator.Activate(2);
        slow.Activator.TryDeactivate(1);
        Assert.Equal(0.5f, _values.Multiplier);
        slow.Activator.TryDeactivate(2);

        Assert.Empty(_values.Values);
        Assert.Equal(2, _changes);
        Assert.Same(slow, _values.Activators.GetOrCreate(7, 9));
        Assert.Equal(0.5f, slow.Value);
    }

    [Fact]
    public void A_change_is_kept_although_a_handler_fails()
    {
        ExtraValuesCollection.SingleActivator boost = _values.Activators.GetOrCreate(7, 2);
        _values.ValuesChanged += _ => throw new InvalidOperationException();

        Assert.Throws<InvalidOperationException>(() => boost.Activator.Activate(1));
        Assert.Equal(2, _values.Multiplier);
        Assert.Throws<InvalidOperationException>(() => boost.Activator.TryDeactivate(1));
        Assert.Equal(1, _values.Multiplier);
    }
}
