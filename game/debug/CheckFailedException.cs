public sealed class CheckFailedException(string sentence) : Exception(sentence);
