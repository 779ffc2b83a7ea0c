/// <summary>The five squads, in formation and in a fight. The test lets each squad win a fight and then die.</summary>
public sealed class TroopsScene : DeveloperScene
{
    private static ShopTroops[] All => ProgressManager.Instance.PrefabsProvider.Troops;

    public override IEnumerable<View> Views =>
    [
        new View("formation", 1.5f, () => Field(x: 10)),
        new View("close", 1.5f, () =>
        {
            Field(x: 10);
            Camera.Main!.HalfHeight = 13;
        }),
        new View("run", 0.9f, () => Fight(distance: 60)),
        new View("fight", 3.2f, () => Fight(distance: 26)),
    ];

    public override IEnumerator<Wait> Steps()
    {
        foreach (ShopTroops item in All)
        {
            Task<AlliesGroup?> spawning = TroopRange.AddSquad(item, Battlefield.At(20, 0));
            yield return Wait.For(spawning);
            Ally[] troops = [.. spawning.Result!.Troops.Keys];
            Enemy[] enemies = [.. Enumerable.Range(-1, 3).Select(i => Zombies.Runner.Instantiate(Battlefield.At(-10, i * 4), Rotations.FromAngles(0, 90, 0)).Get<Enemy>()!)];
            double end = Game.Current.Clock.Now + 30;
            yield return Wait.Until(() => Game.Current.Clock.Now > end || Array.TrueForAll(enemies, enemy => !enemy.IsAlive));
            Check(Array.TrueForAll(enemies, enemy => !enemy.IsAlive) && troops.All(troop => troop.IsAlive), $"{item.ItemName} do not beat three runners.");

            foreach (Ally troop in troops)
                troop.Kill();
            yield return Wait.Seconds(4);
            Check(!troops.Any(troop => troop.Exists()) && !spawning.Result.Exists(), $"Objects of {item.ItemName} remain in the scene.");
        }
    }

    protected override void Build(Scene scene) => Battlefield.Build(scene);

    private static void Field(float x) => All.Index().ForEach(squad => TroopRange.AddSquad(squad.Item, Battlefield.At(x, (2 - squad.Index) * 9)).Forget());

    private static void Fight(float distance)
    {
        Field(x: 25);
        TurretRange.AddCrowd(Battlefield.At(25 - distance, 0), rows: 4, abreast: 11);
    }
}
