using Tests.App;

namespace Tests.Town;

public sealed class WorldsTests
{
    [Fact]
    public void The_button_to_the_planets_appears_after_the_purchase_of_the_radar_tower()
    {
        using var town = new RunningTown(wave: 10);
        SceneObject button = town.Game.Find("Worlds");
        Assert.False(button.IsActive);
        ProgressManager.Instance.StorageContainer.Inventory.Buildings[4].IsBought.Value = true;
        Assert.True(button.IsActive);
        FakeMouse.Click(button);
        town.Game.RunUntilUncovered("ConquerMapScene-Worlds");
    }

    [Fact]
    public void A_planet_can_be_selected_and_deselected_and_a_double_click_travels_there_once()
    {
        using HeadlessGame game = StartedGame.WithManagers();
        ProgressManager.Instance.PrefabsProvider.Planets[0].Zones[0].InvZone.IsCompleted.Value = true;
        Towns.Load("ConquerMapScene-Worlds").Forget();
        game.RunUntilUncovered("ConquerMapScene-Worlds");

        PlanetView moon = game.Find("The Moon").Get<PlanetView>()!;
        FakeMouse.Click(moon);
        game.Run(0.3f);
        Assert.Equal((true, true, 1.1f, "1/8"), (moon.Outline.IsOutlined, moon.UI.Object.IsActive, moon.Content.Transform.LocalScale.X, moon.UI.ProgressLabel.Text));
        game.Pointers.Move(new Vector2(game.Window.Width * 0.5f, game.Window.Height * 0.1f));
        game.Pointers.Press();
        game.Pointers.Release();
        game.Run(0.3f);
        Assert.Equal((false, false, 1), (moon.IsSelected, moon.UI.Object.IsActive, moon.Content.Transform.LocalScale.X));

        int loads = 0;
        Orvane.Core.SceneLoader.Instance.SceneLoading += _ => loads++;
        for (int i = 0; i < 4; i++)
        {
            FakeMouse.Click(moon);
            game.RunFrames();
        }
        game.RunUntilUncovered("ConquerMapScene-Map-Moon");
        game.Run(1);
        Assert.Equal(1, loads);
    }

    [Fact]
    public void Satellite_moves_on_an_ellipse_that_is_twice_as_wide_as_high()
    {
        using var game = new HeadlessGame();
        SceneObject center = null!, body = null!;
        game.Scenes.Active.Add("Center", o => center = o);
        game.Scenes.Active.Add("Satellite", o =>
        {
            o.Transform.Position = new Vector3(3, 0, 0);
            o.Add(new Satellite { Center = center.Transform, Speed = 90 });
            body = o;
        });
        List<Vector3> path = [];
        for (int i = 0; i < 4; i++)
        {
            game.Run(1);
            path.Add(body.Transform.Position);
        }
        Assert.Equal((6, 3), (MathF.Round(path.Max(point => point.Length()), 2), MathF.Round(path.Min(point => point.Length()), 2)));
        Assert.All(path, point => Assert.Equal(0, point.Y, 0.001f));
    }
}
