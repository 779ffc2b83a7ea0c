/// <summary>Errors in the catalogue, one sentence each.</summary>
internal sealed class Breaches
{
    private readonly List<string> _sentences = [];

    public IReadOnlyList<string> Sentences => _sentences;

    /// <param name="what">Item or list of items.</param>
    /// <param name="rule">Rule that is checked.</param>
    public void Unless(bool isSo, string what, string rule, string because)
    {
        if (!isSo)
            _sentences.Add($"{what} {rule}, because {because}.");
    }

    public void Unless(bool isSo, ShopItem item, string rule, string because) => Unless(isSo, $"{item.ItemName} ({SaveKeys.Of(item)})", rule, because);
}
