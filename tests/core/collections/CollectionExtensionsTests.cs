namespace Tests.Core;

public sealed class CollectionExtensionsTests
{
    private static readonly string[] s_abc = ["a", "b", "c"];

    [Fact]
    public void An_index_past_either_end_gives_the_element_there()
    {
        Assert.Equal("c", s_abc.GetItemClampedOrDefault(7));
        Assert.Equal("a", s_abc.GetItemClampedOrDefault(-5));
        Assert.Equal("none", Array.Empty<string>().GetItemClampedOrDefault(0, "none"));
        Assert.Equal(0, ((List<int>?)null).GetItemClampedOrDefault(3));
    }

    [Fact]
    public void Finds_the_first_one()
    {
        IReadOnlyList<int> numbers = [3, 1, 4, 1];
        Assert.Equal((1, 2, -1), (numbers.IndexOf(1), numbers.IndexOf(n => n > 3), numbers.IndexOf(9)));
        Assert.True(s_abc.Contains("b"));
        Assert.Equal(1, s_abc.IndexOf("b"));
        Assert.Equal(1, s_abc.IndexOf(s => s == "b"));
    }

    [Fact]
    public void Takes_out_of_a_linked_list_what_passes()
    {
        var numbers = new LinkedList<int>([1, 2, 3, 4, 6]);
        Assert.Equal(0, numbers.RemoveAll(null));
        Assert.Equal(3, numbers.RemoveAll(n => n % 2 == 0));
        Assert.Equal([1, 3], numbers);
    }

    [Fact]
    public void The_largest_and_the_smallest_of_nothing_are_the_default()
    {
        Assert.Equal((3, 1), (s_abc.MaxOrDefault(s => s[0] - 96), s_abc.MinOrDefault(s => s[0] - 96f)));
        Assert.Equal((0, 8), (s_abc.Take(0).MaxOrDefault(s => 5f), s_abc.Take(0).MinOrDefault(s => 5, 8)));
    }

    [Fact]
    public void Every_element_can_be_drawn_and_none_from_nothing()
    {
        using var game = new HeadlessGame();
        var drawn = new HashSet<string?>();
        for (int i = 0; i < 100; i++)
        {
            drawn.Add(s_abc.Random());
            drawn.Add(s_abc.Where(s => s != "a").RandomOrDefault());
        }
        Assert.Equal(s_abc, drawn.Order());

        ulong state = game.Random.State;
        Assert.Null(s_abc.Take(0).RandomOrDefault());
        Assert.Null(new List<string>().RandomOrDefault());
        Assert.Equal(state, game.Random.State);
    }
}
