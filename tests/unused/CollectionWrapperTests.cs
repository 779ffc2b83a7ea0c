using Orvane.Quellmark.Utils.CollectionWrappers;

namespace Tests.Unused;

public sealed class CollectionWrapperTests
{
    [Fact]
    public void Stack_reports_added_and_removed_objects()
    {
        var events = new List<string>();
        var stack = new ObjectsStack<string>(change => events.Add(
            string.Concat(change.Added.Select(pair => "+" + pair.Item)) + string.Concat(change.Removed.Select(pair => "-" + pair.Item))));
        Assert.True(stack.Add("a", 1));
        Assert.False(stack.Add("z", 1));
        stack.Add("b", 2);
        stack.Add("c", 3);
        stack.Remove(2);
        stack.Remove(2);
        Assert.Equal(("a", "c"), (stack.First, stack.Last));
        stack.Clear();
        stack.Clear();

        Assert.Equal(["+a", "+b", "+c", "-b", "-a-c"], events);
    }

    [Fact]
    public void Observable_list_reports_changes()
    {
        var events = new List<string>();
        var list = new ObservableList<string>();
        list.ItemsAdded += items => events.Add("+" + string.Concat(items));
        list.ItemsRemoved += items => events.Add("-" + string.Concat(items));
        list.ItemReplaced += (index, old, now) => events.Add($"{index}:{old}{now}");

        list.AddRange([]);
        list.AddRange(["a", "b"]);
        list[0] = "a";
        list[0] = "c";
        Assert.False(list.Remove("a"));
        list.RemoveAt(0);
        list.Clear();
        list.Clear();

        Assert.Equal(["+", "+ab", "0:ac", "-c", "-b", "-"], events);
    }
}
