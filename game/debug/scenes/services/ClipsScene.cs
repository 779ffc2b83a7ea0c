/// <summary>Clips over the town. Its steps show every item, and its views four of them at several moments.</summary>
public sealed class ClipsScene : TownSceneBase
{
    private const float Length = 6, Aftermath = 3;

    private static readonly float[] s_moments = [0.8f, 1.8f, 3.2f, 4.8f];

    public override IEnumerable<View> Views =>
        from name in new[] { "Cannon", "Napalm", "Riflemen", "Gold Mine" }
        from moment in s_moments
        select new View($"{name.Replace(' ', '-').ToLowerInvariant()}-{moment * 10}", moment + 1, () => Then(() => Show(Items.First(item => item.ItemName == name))));

    private static IEnumerable<ShopItem> Items => ProgressManager.Instance.PrefabsProvider.ItemsLists.SelectMany(items => items)
        .SelectMany(item => item is ShopWeapon weapon ? [weapon, .. weapon.Upgrades] : new[] { item });

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.Until(() => IsOpen);
        yield return Wait.Seconds(1);
        foreach (ShopItem item in Items.Where(ClipActs.IsFor))
        {
            SceneObject[] before = [.. TurretRange.ActiveRoots];
            Clip clip = Show(item);
            yield return Wait.Seconds(Length);
            clip.Skip.Click();
            clip.Destroy();
            yield return Wait.Seconds(Aftermath);
            string left = string.Join(", ", TurretRange.ActiveRoots.Except(before));
            Check(left.Length == 0 && Game.Current.Voices.PlayingCount == 0, $"Nothing is left of the clip of the {item.ItemName}, and nothing is heard, but there is {left}.");
        }
    }

    protected override Task Open() => Towns.Open(wave: 11, gold: 500, crystals: 29);

    private static Clip Show(ShopItem item)
    {
        Clip clip = Game.Current.Scenes.Persistent.Add("Clip", o => Clip.Build(o, Length + 1, Icons.Gift, () => item)).Get<Clip>()!;
        clip.Show();
        return clip;
    }
}
