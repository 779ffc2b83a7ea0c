/// <summary>A main building sends its workers to three crystals.</summary>
public sealed class WorkersScene : DeveloperScene
{
    private static readonly Vector3[] s_crystals = [Battlefield.At(-10, 12), Battlefield.At(-16, -4), Battlefield.At(2, -16)];

    private MainBuilding _building = null!;

    public override IEnumerable<View> Views => [new View(Seconds: 8)];

    public override IEnumerator<Wait> Steps()
    {
        Worker[] workers = [];
        yield return Wait.Until(() => (workers = [.. Game.Current.Scenes.Active.Roots.Select(root => root.Get<Worker>()).OfType<Worker>()]).Length == s_crystals.Length);
        for (int round = 0; round < 2; round++)
        {
            yield return Wait.Until(() => workers.All(worker => worker.HasOre));
            yield return Wait.Until(() => workers.All(worker => !worker.HasOre));
        }

        _building.Kill();
        yield return Wait.NextFrame;
        Vector3[] places = [.. workers.Select(worker => worker.Transform.Position)];
        yield return Wait.Seconds(1);
        Check(places.SequenceEqual(workers.Select(worker => worker.Transform.Position)), "Workers stop when their building is destroyed.");
    }

    protected override void Build(Scene scene)
    {
        Battlefield.Build(scene);
        scene.Add("Main building", o =>
        {
            o.Transform.Position = Battlefield.At(20, 0);
            SceneObject gfx = o.AddChild("gfx", child => child.Transform.LocalRotation = Rotations.FromAngles(0, -90, 0));
            MainBuildings.Models[0].Instantiate(gfx);
            _building = o.Add(new MainBuilding
            {
                gfx = gfx, structureRadius = 7, demolishParticle = Blasts.Collapse, wreckedVersion = MainBuildings.Ruin, baseDestroyed = BattleSounds.BuildingDestroyed,
                workerPrefabs = [Workers.Worker, Workers.Worker, Workers.Worker], workerPoint = Battlefield.At(8, 0), workerMoveSpeed = 5,
                crystals = [.. s_crystals.Select(place => Workers.Deposit.Instantiate(place, Quaternion.Identity).Get<Crystal>()!)],
            });
            o.Add(new FirstFrameCall(() => _building.StartRoutine(_building.SpawnWorkers())));
        });
    }
}
