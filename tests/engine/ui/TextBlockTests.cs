namespace Engine.Tests.UI;

public sealed class TextBlockTests
{
    /// <summary>Compares the width of a text with that of its visible part.</summary>
    [Theory]
    [InlineData("+<color=#5BE584>6</color> damage", "+6 damage")]
    [InlineData("<color=red>a<color=blue>b</color>c</color>d", "abcd")]
    [InlineData("</color></color>x<color=nobody>y", "xy")]
    [InlineData("<color=#zz>a</color><color=>b", "ab")]
    [InlineData("1 < 2 <b>bold</b>", "1 < 2 <b>bold</b>")]
    [InlineData("<color=#FF", "<color=#FF")]
    [InlineData("<sprite=0><sprite=-1><sprite=x><sprite=", "<sprite=0><sprite=-1><sprite=x><sprite=")]
    [InlineData("", "")]
    public void Colour_tags_are_invisible_and_unknown_tags_are_shown_as_text(string text, string seen)
    {
        Assert.Equal(Measure(seen, isPlain: true), Measure(text));
    }

    [Fact]
    public void Lines_break_only_between_words_even_if_a_word_is_too_long()
    {
        float word = Measure("wonderful").X, line = Measure("a").Y;
        Vector2 size = Measure("a wonderful a b", width: word + 5);
        Assert.Equal(word + 5, size.X, 0.1f);
        Assert.Equal(3, 1 + MathF.Round((size.Y - line) / (Measure("a\na").Y - line)));
        Assert.Equal(Measure("wonderful").Y, Measure("wonderful", width: 10).Y);
    }

    [Fact]
    public void Pictures_move_to_the_next_line_as_words_do()
    {
        Assert.Equal(Measure("for\n100").Y, Measure("for <sprite=0>", width: Measure("for ").X + 5, picture: Icons.Gold).Y);
    }

    private static Vector2 Measure(string text, bool isPlain = false, float width = 0, Picture? picture = null)
    {
        var block = new TextBlock { IsPlain = isPlain, Pictures = picture is null ? [] : [picture] };
        block.Set(text);
        block.Layout(Theme.Strong, 1, width);
        return block.Size;
    }
}
