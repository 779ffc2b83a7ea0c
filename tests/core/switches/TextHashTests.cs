namespace Tests.Core;

public sealed class TextHashTests
{
    [Theory]
    [InlineData("", 371857150)]
    [InlineData("abc", 1099313834)]
    [InlineData("abc\0def", 1099313834)]
    [InlineData("Level1seed", 1679805070)]
    public void The_hash_of_a_text_never_changes(string text, int hash) => Assert.Equal(hash, TextHash.Of(text));
}
