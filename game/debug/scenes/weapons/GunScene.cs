/// <summary>The main gun on its building, and approaching enemies. Hold the pointer on the ground to fire.</summary>
public sealed class GunScene : DeveloperScene
{
    private static readonly Vector3 s_base = Battlefield.At(40.4f, 19.5f);
    private static readonly Vector3 s_aim = Battlefield.At(2, 2);

    private MainBuilding _building = null!;

    private static Pointers Pointers => Game.Current.Pointers;

    public override IEnumerable<View> Views =>
    [
        new View("gatling", 1.53f, () => Hold(s_aim)),
        new View("laser", 1.03f, () => Take(PlayerGuns.Laser)),
        new View("triple", 1.03f, () => Take(PlayerGuns.TripleLaser)),
        new View("square", 0.1f, () => AssetManager.Instance.RectPointerPrefab.Instantiate().Get<RectPointer>()!.Show(new Rect(-25, -20, 50, 36))),
    ];

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.Seconds(0.5f);
        int shots = 0;
        Template bullet = SettingsManager.Instance.GetChosenBulletPrefab()!;
        ObjectPools.Return(ObjectPools.GetOrCreate(bullet));
        ObjectPools.Pools[bullet].Got += (_, _) => shots++;

        Hold(s_aim);
        yield return Wait.Seconds(2);
        Check(shots is 20 or 21, $"It fires ten times a second, not {shots / 2f}.");
        Vector3 direction = MainGun.Instance!.turret.Transform.Forward;
        Hold(Battlefield.At(2, -30));
        yield return Wait.NextFrame;
        Check(Vector3.Dot(direction, MainGun.Instance.turret.Transform.Forward) < 0.9f, "It turns in the frame in which the pointer moves.");

        Pointers.Release();
        yield return Wait.NextFrame;
        shots = 0;
        yield return Wait.Seconds(1);
        Check(shots == 0 && !MainGun.Instance.shooting, "It stops when the pointer is let go.");

        foreach (Enemy enemy in EnemyManager.Instance!.ActiveEnemies.ToArray())
        {
            for (int frame = 0; frame < 600 && enemy.IsAlive; frame++)
            {
                Hold(enemy.Position);
                yield return Wait.NextFrame;
            }
            Check(!enemy.IsAlive, $"{enemy} outlives the gun.");
        }
        Pointers.Release();
    }

    protected override void Build(Scene scene)
    {
        Battlefield.Build(scene);
        scene.Add("Input", BattleControls.BuildInput);
        scene.Add("Controls", BattleControls.Build);
        _building = scene.Add("Command centre", o =>
        {
            o.Transform.Position = s_base;
            o.Transform.Rotation = Rotations.FromAngles(0, 50, 0);
            MainBuildings.Build(o);
        }).Get<MainBuilding>()!;
        _building.SetBuilding(MainBuildings.Models[0]);
        _building.SetGun(PlayerGuns.Gatling);
        for (int i = 0; i < 8; i++)
            Zombies.Walker.Instantiate(Battlefield.At(-14 - (i % 2 * 4), (i * 4) - 12), Rotations.FromAngles(0, 90, 0));
    }

    private static void Hold(Vector3 position)
    {
        Pointers.Move(Camera.Main!.ToScreen(position));
        if (!Pointers.Mouse.IsDown)
            Pointers.Press();
    }

    private void Take(Template gun)
    {
        _building.SetGun(gun);
        Hold(s_aim);
    }
}
