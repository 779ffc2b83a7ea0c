namespace Tests.Battle;

public sealed class FieldTests : IDisposable
{
    private readonly Field _field = new();

    public void Dispose() => _field.Dispose();

    [Theory]
    [InlineData(0.5f, true, false)]
    [InlineData(1.01f, false, false)]
    [InlineData(2.5f, false, true)]
    public void A_narrow_strip_outside_the_picture_is_neither_on_screen_nor_off_screen(float beyondTheEdge, bool isOn, bool isOff)
    {
        ScreenManager screen = ScreenManager.Instance!;
        Assert.Equal((60.4, 41.5), (Math.Round(screen.RightX(), 1), Math.Round(screen.TopZ(), 1)));
        var picture = new Vector2(_field.Game.Window.Width, _field.Game.Window.Height);
        foreach (Vector2 side in new[] { Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY })
        {
            Assert.True(ScreenTargets.TryFindGround(picture * (Vector2.One + side) / 2, out Vector3 edge));
            Vector3 position = edge + (new Vector3(side.X, 0, side.Y) * beyondTheEdge);
            Assert.Equal((isOn, isOff), (screen.IsOnScreen(position), screen.IsOffScreen(position)));
        }
    }

    [Theory]
    [InlineData(600, 1000, 600, 450)]
    [InlineData(1600, 1000, 1600, 1000)]
    [InlineData(3440, 1440, 3440, 1440)]
    [InlineData(5120, 1440, 3440, 1440)]
    public void A_very_wide_or_narrow_window_gets_black_bars(int width, int height, int pictureWidth, int pictureHeight)
    {
        _field.Game.Window.Resize(width, height);
        _field.Game.Scenes.Load(new SceneTemplate("Again", GameScenes.BuildField));
        _field.Game.RunFrames();
        Assert.Equal((pictureWidth, pictureHeight), (_field.Game.Window.Width, _field.Game.Window.Height));
    }

    [Theory]
    [InlineData(1280, 800)]
    [InlineData(1280, 720)]
    [InlineData(2560, 1080)]
    public void The_picture_shows_a_walker_at_the_upper_edge_of_the_field_and_ends_at_the_lower_edge(int width, int height)
    {
        _field.Game.Window.Resize(width, height);
        _field.Game.Scenes.Load(new SceneTemplate("Again", GameScenes.BuildField));
        _field.Game.RunFrames();
        (ScreenManager screen, Camera camera) = (ScreenManager.Instance!, Camera.Main!);
        Assert.InRange(camera.ToScreen(screen.TopMid() + (5 * Vector3.UnitY)).Y, height * 0.95f, height);
        Assert.Equal(0, camera.ToScreen(screen.BotMid()).Y, 1f);
    }

    [Fact]
    public void Broken_object_leaves_pieces_that_are_removed_later()
    {
        SceneObject rock = _field.Game.Scenes.Active.Add("Rock", o =>
        {
            o.Transform.Position = Battlefield.At(0, 0) + (6 * Vector3.UnitY);
            o.Add(new BoxCollider { Size = new Vector3(2) });
            o.Add(new CrackOnStart());
        });
        _field.Run(1.5f);
        List<FragmentLogic> pieces = FragmentPool.Instance!.Object.AllInChildren<FragmentLogic>();
        Assert.False(rock.IsActive);
        Assert.Equal(8, pieces.Count(piece => piece.Transform.Position.Y < GroundPlane.Height + 3));
        _field.Run(1);
        Assert.All(pieces, piece => Assert.True(ObjectPools.IsInPool(piece)));
    }

    [Theory]
    [InlineData(Targets.Player, false, true)]
    [InlineData(Targets.Enemies, true, false)]
    [InlineData(Targets.All, true, true)]
    public void An_explosion_damages_only_its_target_side_and_five_units_per_physics_step(Targets targets, bool hurtsEnemies, bool hurtsTroops)
    {
        Enemy enemy = TurretRange.AddDummy(Battlefield.At(8, 0));
        _field.Game.RunFrames();
        Victim[] troops = [.. Enumerable.Range(0, 12).Select(i => _field.AddVictim(-3, i - 6))];
        Explosion.Explode(new ExplosionArgs(Battlefield.At(0, 0), 1, 10, 0), targets);
        var hurt = new List<int>();
        for (int frame = 0; frame < 3; frame++)
        {
            hurt.Add(troops.Count(troop => troop.Lost > 0));
            _field.Game.RunFrames();
        }
        Assert.Equal(hurtsTroops ? [5, 10, 12] : [0, 0, 0], hurt);
        Assert.Equal(hurtsEnemies, enemy.Lost() > 0);
    }
}
