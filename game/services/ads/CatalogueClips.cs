/// <summary>Provides clips and banners that advertise the items of the catalogue in turn.</summary>
public sealed class CatalogueClips(RandomNumbers random) : IAdService
{
    private const float RewardedVideoLength = 6, InterstitialLength = 4;

    private bool _hasMediationConsent = true;
    private int _position = -1;

    /// <summary>Everything except the command centre, which every player has.</summary>
    private static IEnumerable<ShopItem> Items => ProgressManager.Instance.PrefabsProvider.ItemsLists.SelectMany(items => items).Where(item => item is not ShopMainBuilding);

    public void SetMediationConsent(bool isGranted) => _hasMediationConsent = isGranted;

    public Task Initialize()
    {
        ClipBattlefield.Prepare();
        return Task.CompletedTask;
    }

    public async Task<IAd?> Load(AdRequest request)
    {
        await Task.Yield();
        bool isInterstitial = request.Type == AdManager.AdType.Interstitial;
        if (isInterstitial && !_hasMediationConsent)
            return null;
        Clip clip = null!;
        Game.Current.Scenes.Persistent.Add("Clip", o =>
            clip = Clip.Build(o, isInterstitial ? InterstitialLength : RewardedVideoLength, isInterstitial ? Icons.Town : Icons.Gift, () => ChooseItem(request)));
        return clip;
    }

    public IBanner CreateBanner(Vector2 position, Vector2 size)
    {
        Banner banner = null!;
        Game.Current.Scenes.Persistent.Add("Banner", o => banner = Banner.Build(o, position, size, ChooseItem));
        return banner;
    }

    /// <summary>Returns the next item that the player does not own. Without such an item, or without consent, returns the next of all items.</summary>
    private ShopItem ChooseItem(AdRequest request)
    {
        ShopItem[] items = [.. Items];
        if (_position < 0)
            _position = random.Range(0, items.Length);
        for (int i = 1; i <= items.Length; i++)
        {
            ShopItem item = items[(_position + i) % items.Length];
            if (request.IsPersonalised && item.IsBought())
                continue;
            _position += i;
            return item;
        }
        return items[++_position % items.Length];
    }
}
