namespace Tests.Weapons;

public class AllTurretsTests
{
    private static readonly string[] s_withoutAim =
        ["Machine Gun", "Twin Machine Gun", "Triple Machine Gun", "Flame Thrower", "Blowtorch", "Furnace", "Plasma Projector", "Volcano"];

    public static TheoryData<string> Names => [.. TurretItems.Rows().SelectMany(turret => turret.Upgrades.Prepend(turret)).Select(form => form.ItemName)];

    [Theory]
    [MemberData(nameof(Names))]
    public void It_fights_casts_its_skill_recovers_and_leaves_only_a_wreck(string name)
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        game.Scenes.Load(new SceneTemplate("Range", TurretRange.Build));
        game.RunFrames(2);
        Gun gun = TurretRange.AddTurret(TurretRange.AllForms.Single(form => form.ItemName == name), Battlefield.At(30, 0));
        Enemy[] crowd = TurretRange.AddCrowd(Battlefield.At(14, 0), rows: 4, abreast: 3);
        game.Run(5);
        Assert.True(crowd.Sum(TurretRange.Lost) > 0, "It fires by itself.");

        gun.AutoFire(false);
        game.Run(10);
        float lost = crowd.Sum(TurretRange.Lost);
        gun.mySlot!.Press();
        Assert.Equal(s_withoutAim.Contains(name) ? 1 : 0.1f, game.Clock.Scale);
        AbilityManager.Instance!.CurrentHandler = null;
        game.RunFrames(2);
        double cast = game.Clock.Now;
        TurretRange.Cast(gun, crowd[3].Position);
        game.Run(gun.skillCooldown - 0.5f);
        Assert.True(crowd.Sum(TurretRange.Lost) > lost, "Its skill hurts.");
        Assert.False(gun.SkillReady());
        while (!gun.SkillReady())
        {
            Assert.True(game.Clock.Now < cast + gun.skillCooldown + 8, "It recovers.");
            game.RunFrames();
        }

        // It falls in the middle of everything.
        SceneObject[] before = [.. TurretRange.ActiveRoots];
        gun.AutoFire(true);
        game.Run(0.3f);
        TurretRange.Cast(gun, crowd[3].Position);
        game.Run(0.3f);
        gun.Kill();
        game.Run(15);
        Assert.Contains("wreck", Assert.Single(TurretRange.ActiveRoots.Except(before)).Name);
        Assert.Equal((1, 0), (game.Clock.Scale, game.Voices.PlayingCount));
    }
}
