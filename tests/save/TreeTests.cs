namespace Tests.Save;

public class TreeTests
{
    [Fact]
    public void A_path_is_made_of_the_keys_from_the_root_down()
    {
        var root = new Box("S");
        Box wallet = root.Put(new Box("W"));
        IObservableProperty<int> gold = wallet.Put(new ObservableProperty<int>("A", "Amount"));

        Assert.Equal("S.W.A", gold.Path);
        Assert.Equal("S", root.Path);
        Assert.True(gold.TryFindParent(out Box? found, "S"));
        Assert.Same(root, found);

        root.AddedTo(wallet);           // a cycle
        Assert.Equal("S.W.A", gold.Path);
        Assert.Equal("S.W.A", gold.Path);
    }

    [Fact]
    public void Long_keys_make_a_path_that_can_be_read()
    {
        using var game = new HeadlessGame();            // resets UseDebugKeys at its end
        TreeElement.UseDebugKeys = true;
        Currency gold = SaveTree.New().Wallet[CurrencyType.Gold];
        gold.Amount.Value = 5;
        Assert.EndsWith("Wallet.Gold.Amount.ValueS", gold.Query<IObservableProperty<string>>().Single().Path);
        Assert.Equal(5, gold.Amount.Value);
    }

    [Fact]
    public void A_query_returns_parents_before_children_and_allows_additions_during_the_enumeration()
    {
        var root = new Box("S");
        Box first = root.Put(new Box("1"));
        first.Put(new Box("1a"));
        root.Put(new Box("2"));

        List<string> keys = [];
        foreach (Box box in root.Query<Box>())
        {
            keys.Add(box.Key);
            if (box.Key == "1")
                root.Put(new Box("late"));
        }

        Assert.Equal(["1", "1a", "2"], keys);
        Assert.Throws<ArgumentException>(() => root.Put(new Box("1")));
        Assert.Same(first, root.Properties["1"]);
    }

    [Fact]
    public void Handlers_are_called_for_real_changes_only_and_generic_ones_first()
    {
        var level = new ObservableProperty<int>("L", "Level", 5);
        List<string> heard = [];
        ((IObservableProperty)level).ValueChanged += e => heard.Add($"untyped {e.OldValue} {e.NewValue} {level.Value}");
        level.ValueChanged += e => heard.Add($"typed {e.OldValue} {e.NewValue} {level.Value}");

        level.Value = 5;
        level.RestoreToDefaultValue();
        level.Value = 7;
        level.SetValueWithoutNotify(8);
        level.Value = 8;

        Assert.Equal(["typed 5 7 7", "untyped 5 7 7"], heard);
    }

    [Fact]
    public void Setting_an_equal_value_raises_no_event()
    {
        AssertSilent(0f, -0f);
        AssertSilent(float.NaN, float.NaN);
        AssertSilent(1.0m, 1.00m);
        AssertSilent(new DateTime(5, DateTimeKind.Local), new DateTime(5, DateTimeKind.Utc));

        static void AssertSilent<T>(T value, T equal)
        {
            var property = new ObservableProperty<T>("v", "v", value);
            property.ValueChanged += _ => Assert.Fail($"{equal} is no change from {value}.");
            property.Value = equal;
        }
    }

    [Fact]
    public void Null_becomes_the_default_and_another_type_is_rejected()
    {
        var name = new ObservablePropertyNotNull<string>("i", "ItemId", "");
        int changes = 0;
        name.ValueChanged += _ => changes++;
        name.Value = null;
        Assert.Equal(("", 1), (name.Value, changes));

        IObservableProperty number = new ObservableProperty<float>("v", "v", 3);
        Assert.Throws<InvalidCastException>(() => number.Value = 4);
        Assert.Throws<InvalidCastException>(() => number.Value = null);
        Assert.Equal(3f, number.Value);
    }

    private sealed class Box(string key) : PropertiesContainer(key, key)
    {
        public T Put<T>(T element) where T : ITreeElement => Add(element);
    }
}
