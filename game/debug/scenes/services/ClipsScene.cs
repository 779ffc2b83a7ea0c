/// <summary>Clips of all items over the town. For a row of pictures: ./run picture Clips napalm</summary>
public sealed class ClipsScene : TownSceneBase
{
    private const float Length = 3.5f, Aftermath = 3;

    private static readonly float[] s_moments = [0.8f, 1.8f, 3.2f, 4.8f];

    public override IEnumerable<View> Views =>
        from name in ItemsOf(Catalogue.Create()).Select(item => item.ItemName)
        from moment in s_moments
        select new View($"{name.Replace(' ', '-').ToLowerInvariant()}-{moment * 10:00}", moment + 1, () => Then(() => Show(name, s_moments[^1] + 1)));

    private static IEnumerable<ShopItem> Items => ItemsOf(ProgressManager.Instance.PrefabsProvider);

    /// <summary>Finds an item of the catalogue by its name, and shows its clip.</summary>
    public static Clip Show(string name, float length) => Show(Items.First(item => item.ItemName == name), length);

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.Until(() => IsOpen);
        yield return Wait.Seconds(1);
        foreach (ShopItem item in Items)
        {
            SceneObject[] before = [.. TurretRange.ActiveRoots];
            Clip clip = Show(item, Length + 1);
            yield return Wait.Seconds(Length);
            Check(item is ShopBuilding || EnemyManager.Instance!.GetPlayerKills() > 0, $"The {item.ItemName} hits an enemy.");
            clip.Skip.Click();
            clip.Destroy();
            yield return Wait.Seconds(Aftermath);
            string left = string.Join(", ", TurretRange.ActiveRoots.Except(before));
            Check(left.Length == 0 && Game.Current.Voices.PlayingCount == 0, $"The clip of the {item.ItemName} leaves no objects and no sounds, but there is {left}.");
        }
    }

    protected override Task Open() => Towns.Open(wave: 11, gold: 500, crystals: 29);

    private static IEnumerable<ShopItem> ItemsOf(PrefabsProvider catalogue) =>
        catalogue.ItemsLists.SelectMany(items => items).Where(item => item is not ShopMainBuilding).SelectMany(item => item is ShopWeapon weapon ? [weapon, .. weapon.Upgrades] : new[] { item });

    private static Clip Show(ShopItem item, float length)
    {
        Clip clip = Game.Current.Scenes.Persistent.Add("Clip", o => Clip.Build(o, length, Icons.Gift, () => item)).Get<Clip>()!;
        clip.Show();
        return clip;
    }
}
