namespace Tests.Content.Models;

public sealed class GunTests
{
    private static IEnumerable<GunModel> Straight =>
        [.. Turrets.Cannons, .. Turrets.MachineGuns, .. Turrets.Shotguns, .. Turrets.Crossbows, .. Turrets.IceCannons, .. Turrets.PlasmaGuns];

    private static IEnumerable<GunModel> All =>
    [
        .. Straight, .. Turrets.FlameThrowers, .. Turrets.Mortars, .. Turrets.TeslaCoils, .. Turrets.RocketLaunchers, .. Turrets.PoisonGuns, .. Turrets.MagmaCannons,
        MainGuns.Gatling, MainGuns.Laser, MainGuns.TripleLaser,
    ];

    /// <summary>Shots fly horizontally, so this height decides whether they hit.</summary>
    [Fact]
    public void Straight_shots_leave_1_point_8_above_the_ground()
    {
        using var game = new HeadlessGame();
        foreach (GunModel model in Straight)
        {
            GunBody gun = Stand(game, model);
            for (int i = 0; i < model.Muzzles; i++)
                Assert.Equal(1.8f, gun.Muzzle(i).Transform.Position.Y, 0.13f);
        }
    }

    [Fact]
    public void Every_part_of_every_gun_can_be_drawn()
    {
        foreach (Part part in All.SelectMany(gun => gun.Rig.Parts.ToArray()).DistinctBy(part => part.Shape))
        {
            MeshSet mesh = part.Shape.Mesh.Data;
            Assert.InRange(mesh.Far.Indices.Length, 3, mesh.Near.Indices.Length);
            Assert.DoesNotContain(mesh.Near.Vertices, vertex => !float.IsFinite(vertex.Position.LengthSquared()));
        }
    }

    [Fact]
    public void Launch_tube_is_empty_until_it_is_reloaded()
    {
        using var game = new HeadlessGame();
        GunBody gun = Stand(game, Turrets.RocketLaunchers[0]);
        MeshModel first = gun.Part("rocket0").Get<MeshModel>()!, second = gun.Part("rocket1").Get<MeshModel>()!;
        game.Run(0.1f);

        gun.Fire(0, reload: 0.5f);

        game.Run(0.3f);
        Assert.Equal((false, true), (first.IsEnabled, second.IsEnabled));
        game.Run(0.3f);
        Assert.True(first.IsEnabled);
    }

    [Fact]
    public void Only_the_barrel_that_fires_recoils()
    {
        using var game = new HeadlessGame();
        GunBody gun = Stand(game, Turrets.MachineGuns[1]);
        Transform first = gun.Part("barrel0").Transform, second = gun.Part("barrel1").Transform;
        game.Run(0.1f);
        (float rest, float other) = (first.LocalPosition.Z, second.LocalPosition.Z);

        gun.Fire(0);

        game.Run(0.04f);
        Assert.True(first.LocalPosition.Z < rest - 0.1f);
        Assert.Equal(other, second.LocalPosition.Z, 0.001f);
        game.Run(0.4f);
        Assert.Equal(rest, first.LocalPosition.Z, 0.001f);
    }

    private static GunBody Stand(HeadlessGame game, GunModel model) => game.Scenes.Active.Add("Gun", o => model.AddTo(o)).Get<GunBody>()!;
}
