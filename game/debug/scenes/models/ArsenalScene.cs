/// <summary>All turrets in twelve columns, as they stand in a battle: half left, towards the viewer. Below them the main guns.</summary>
public sealed class ArsenalScene : DeveloperScene
{
    private const float HalfHeight = 27, BaseYaw = -130;

    private static readonly (string Name, IReadOnlyList<GunModel> Forms)[] s_families =
    [
        ("Cannon", Turrets.Cannons), ("Machine gun", Turrets.MachineGuns), ("Shotgun", Turrets.Shotguns), ("Crossbow", Turrets.Crossbows),
        ("Flame thrower", Turrets.FlameThrowers), ("Mortar", Turrets.Mortars), ("Ice cannon", Turrets.IceCannons), ("Tesla", Turrets.TeslaCoils),
        ("Rockets", Turrets.RocketLaunchers), ("Poison", Turrets.PoisonGuns), ("Magma", Turrets.MagmaCannons), ("Plasma", Turrets.PlasmaGuns),
    ];

    protected override void Build(Scene scene)
    {
        var sheet = new ModelSheet(scene, HalfHeight);
        float wide = 2 * HalfHeight * 16 / 9 / s_families.Length;
        for (int column = 0; column < s_families.Length; column++)
        {
            float x = (column - ((s_families.Length - 1) / 2f)) * wide;
            for (int form = 0; form < 3; form++)
                Stand(scene, s_families[column].Forms[form], x + 1, 19 - (form * 13));
            sheet.Name(s_families[column].Name, x, 12.5f);
        }
        Stand(scene, MainGuns.Gatling, -20, -21);
        Stand(scene, MainGuns.Laser, 0, -21);
        Stand(scene, MainGuns.TripleLaser, 20, -21);
    }

    private static void Stand(Scene scene, GunModel gun, float x, float y) => scene.Add("Gun", o =>
    {
        o.Transform.Position = ModelSheet.At(x, y);
        gun.AddTo(o).Part("turret").Transform.LocalRotation = Quaternion.CreateFromYawPitchRoll(BaseYaw * MathF.PI / 180, 0, 0);
    });
}
