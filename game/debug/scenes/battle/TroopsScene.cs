/// <summary>The five squads: in formation, and in a fight. The steps let each squad fight until nothing is left of it.</summary>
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

    protected override void Build(Scene scene) => Battlefield.Build(scene);

    private static void Field(float x) => All.Index().ForEach(squad => TroopRange.AddSquad(squad.Item, Battlefield.At(x, (2 - squad.Index) * 9)).Forget());

    private static void Fight(float distance)
    {
        Field(x: 25);
        TurretRange.AddCrowd(Battlefield.At(25 - distance, 0), rows: 4, abreast: 11);
    }
}
