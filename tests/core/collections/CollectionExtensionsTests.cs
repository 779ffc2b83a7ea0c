namespace Tests.Core;

public sealed class CollectionExtensionsTests
{
    private static readonly string[] s_abc = ["a", "b", "c"];

    [Fact]
    public void An_index_outside_the_list_returns_the_first_or_last_element()
    {
        Assert.Equal("c", s_abc.GetItemClampedOrDefault(7));
        Assert.Equal("a", s_abc.GetItemClampedOrDefault(-5));
        Assert.Equal("none", Array.Empty<string>().GetItemClampedOrDefault(0, "none"));
        Assert.Equal(0, ((List<int>?)null).GetItemClampedOrDefault(3));
    }

    [Fact]
    public void First_match_is_found()
    {
        IReadOnlyList<int> numbers = [3, 1, 4, 1];
        Assert.Equal((1, 2, -1), (numbers.IndexOf(1), numbers.IndexOf(n => n > 3), numbers.IndexOf(9)));
        Assert.True(s_abc.Contains("b"));
        Assert.Equal(1, s_abc.IndexOf("b"));
        Assert.Equal(1, s_abc.IndexOf(s => s == "b"));
    }

    [Fact]
    public void Matching_nodes_are_removed_from_a_linked_list()
    {
        var numbers = new LinkedList<int>([1, 2, 3, 4, 6]);
        Assert.Equal(0, numbers.RemoveAll(null));
        Assert.Equal(3, numbers.RemoveAll(n => n % 2 == 0));
        Assert.Equal([1, 3], numbers);
    }

    [Fact]
    public void Max_and_min_of_an_empty_sequence_are_the_default()
    {
        Assert.Equal((3, 1), (s_abc.MaxOrDefault(s => s[0] - 96), s_abc.MinOrDefault(s => s[0] - 96f)));
        Assert.Equal((0, 8), (s_abc.Take(0).MaxOrDefault(s => 5f), s_abc.Take(0).MinOrDefault(s => 5, 8)));
    }

    [Fact]
    public void Random_can_return_every_element_and_the_default_for_an_empty_list()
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

    [Fact]
    public void Other_functions_by_example()
    {
        using var game = new HeadlessGame();
        (string Name, int Value)[] pairs = [("p", 3), ("q", 9), ("r", 1), ("s", 3)];
        Assert.Equal("rpsq", Order(CollectionExtensions.SortLikeException.MissingLast));
        Assert.Equal("qrps", Order(CollectionExtensions.SortLikeException.MissingFirst));
        Assert.Equal(["ab", "cd", "e"], "abcde".SplitBy(2).Select(chunk => string.Concat(chunk)));
        Assert.Throws<ArgumentOutOfRangeException>("subCollectionSize", () => s_abc.SplitBy(0));

        Assert.Equal(s_abc, s_abc.TakeRandom(7));
        Assert.Equal(2, s_abc.TakeRandom(2).Count());
        Assert.Equal(s_abc, s_abc.TakeRandom(1f));

        List<string> list = [.. s_abc];
        Assert.Equal(1, list.AddUnique(["x", "x", "a"]));
        Assert.Equal(("a", "x"), (list.PopFirst(), list.PopLast()));
        Assert.Null(new List<string>().PopFirstOrDefault());
        Assert.Throws<InvalidOperationException>(() => new List<string>().PopFirst());

        using CollectionExtensions.LoopEnumerator<string> loop = s_abc.AsLoopCollection();
        Assert.Equal("abcab", string.Concat(loop.AsEnumerable().Take(5)));
        Assert.False(Array.Empty<int>().AsLoopCollection().MoveNext());

        Assert.Equal(["a", "d", "b", "c"], Moved("a", "b", "c", "d"));
        Assert.Equal(["a", "c"], s_abc.RemoveAt(1));
        Assert.Equal(["b", "c"], s_abc.SubArray(1, 2));
        Assert.True(s_abc.ContainsAll([]));
        Assert.False(s_abc.ContainsAny([]));
        Assert.Throws<ArgumentOutOfRangeException>("startIndex", () => s_abc.RandomValue(3));

        string Order(CollectionExtensions.SortLikeException missing) =>
            string.Concat(pairs.SortLike([1, 3], pair => pair.Value, missing).Select(pair => pair.Name));

        static string[] Moved(params string[] array)
        {
            array.MoveWithinArray(3, 1);
            return array;
        }
    }

    [Fact]
    public void Both_shuffles_keep_every_element()
    {
        using var game = new HeadlessGame();
        int[] numbers = [.. Enumerable.Range(0, 20)];
        IList<int> mixed = [.. numbers];
        mixed.Shuffle();
        int[] mixedForward = [.. numbers];
        mixedForward.Shuffle();

        Assert.NotEqual(numbers, mixed);
        Assert.NotEqual(numbers, mixedForward);
        Assert.Equal(numbers, mixed.Order());
        Assert.Equal(numbers, mixedForward.Order());
    }
}
