/// <summary>Errors in the catalogue, one sentence each.</summary>
internal sealed class CatalogueErrors
{
    private readonly List<string> _sentences = [];

    public IReadOnlyList<string> Sentences => _sentences;

    /// <param name="what">Item or list of items.</param>
    /// <param name="rule">Rule that is checked.</param>
    public void Require(bool isMet, string what, string rule, string reason)
    {
        if (!isMet)
            _sentences.Add($"{what} {rule}, because {reason}.");
    }

    public void Require(bool isMet, ShopItem item, string rule, string reason) => Require(isMet, $"{item.ItemName} ({SaveKeys.Of(item)})", rule, reason);
}
