using Engine.Physics;

/// <summary>All turrets in twelve columns, as they stand in a battle: half left, towards the viewer. Below them their wrecks.</summary>
public sealed class ArsenalScene : DeveloperScene
{
    private const float HalfHeight = 27, BaseYaw = -130;

    private static readonly (string Name, IReadOnlyList<GunModel> Forms)[] s_families =
    [
        ("Cannon", Turrets.Cannons), ("Machine gun", Turrets.MachineGuns), ("Shotgun", Turrets.Shotguns), ("Crossbow", Turrets.Crossbows),
        ("Flame thrower", Turrets.FlameThrowers), ("Mortar", Turrets.Mortars), ("Ice cannon", Turrets.IceCannons), ("Tesla", Turrets.TeslaCoils),
        ("Rockets", Turrets.RocketLaunchers), ("Poison", Turrets.PoisonGuns), ("Magma", Turrets.MagmaCannons), ("Plasma", Turrets.PlasmaGuns),
    ];

    private static float Wide => 2 * HalfHeight * 16 / 9 / s_families.Length;

    public override IEnumerable<View> Views => [new View("", 3, Destroy)];

    public override IEnumerator<Wait> Steps()
    {
        Destroy();
        yield return Wait.Seconds(6);
        foreach (SceneObject wreck in Game.Current.Scenes.Active.Roots.Where(root => root.Name == "Wreck"))
        {
            foreach (Body body in wreck.AllInChildren<Body>())
                Check(body.IsAsleep && body.Collider.Bounds.Center.Y is > 0 and < 4, $"The {body.Object.Name} is at {body.Transform.Position}.");
        }
    }

    protected override void Build(Scene scene)
    {
        var sheet = new ModelSheet(scene, HalfHeight);
        for (int column = 0; column < s_families.Length; column++)
        {
            float x = (column - ((s_families.Length - 1) / 2f)) * Wide;
            for (int form = 0; form < 3; form++)
                Stand(scene, s_families[column].Forms[form], x + 1, 19 - (form * 13));
            sheet.Name(s_families[column].Name, x, 12.5f);
        }
        scene.Add("Floor", o =>
        {
            o.Transform.Position = new Vector3(0, -1, 0);
            o.Add(new BoxCollider { Size = new Vector3(400, 2, 400), StopsBodies = true });
        });
    }

    private void Destroy()
    {
        for (int column = 0; column < s_families.Length; column++)
        {
            int own = column;
            Game.Current.Scenes.Active.Add("Wreck", o =>
            {
                o.Transform.Position = ModelSheet.At(((own - ((s_families.Length - 1) / 2f)) * Wide) + 1, -20);
                o.AddWreck(s_families[own].Forms[1]);
            });
        }
    }

    private static void Stand(Scene scene, GunModel gun, float x, float y) => scene.Add("Gun", o =>
    {
        o.Transform.Position = ModelSheet.At(x, y);
        gun.AddTo(o).Part("turret").Transform.LocalRotation = Quaternion.CreateFromYawPitchRoll(BaseYaw * MathF.PI / 180, 0, 0);
    });
}
