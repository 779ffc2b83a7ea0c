namespace Tests.Town;

public sealed class MapCameraTests
{
    private static Vector2 Window => new(Game.Current.Window.Width, Game.Current.Window.Height);

    [Fact]
    public void The_dragged_ground_stays_under_the_pointer_even_if_the_drag_begins_on_a_zone()
    {
        using var map = new RunningMap();
        foreach (Vector2 start in new[] { Camera.Main!.ToScreen(map.Zone("101").Transform.Position), Window * 0.8f })
        {
            Pointers pointers = map.Game.Pointers;
            pointers.Move(start);
            pointers.Press();
            pointers.Move(start + new Vector2(12, 0));
            map.Game.RunFrames();
            Vector3 held = Ground(start + new Vector2(12, 0));
            foreach (Vector2 way in new Vector2[] { new(40, 20), new(-30, 60), new(-90, -10) })
            {
                pointers.Move(start + way);
                map.Game.RunFrames();
                Assert.True(Vector2.Distance(Camera.Main.ToScreen(held), start + way) < 0.1f);
            }
            pointers.Release();
            map.Game.Run(0.5f);
            Assert.Equal(0, WindowManager.Utility.ActiveWindowsCount);
        }
    }

    [Fact]
    public void The_camera_returns_to_its_limits_after_a_drag()
    {
        using var map = new RunningMap();
        map.Map.CameraMover.SetPosition(new Vector3(-300, GroundPlane.Height, 120));
        Pointers pointers = map.Game.Pointers;
        pointers.Move(Window * new Vector2(0.1f, 0.9f));
        pointers.Press();
        foreach (float share in new[] { 0.5f, 0.9f })
        {
            pointers.Move(Window * new Vector2(share, 1 - share));
            map.Game.RunFrames();
        }
        pointers.Release();
        // Half of 980 x 480, minus 1.2 times half the width of the view and 1.5 times half its depth.
        var border = new Vector2(-490 + (1.2f * map.Camera.HalfWidth), 240 - (1.5f * map.Camera.HalfHeight * 0.81915f));
        AssertCenter(border, tolerance: 0.5f);
        map.Game.Run(2);
        AssertCenter(border + new Vector2(10, -10), tolerance: 0.1f);

        static void AssertCenter(Vector2 expected, float tolerance)
        {
            Assert.Equal(expected.X, Ground(Window / 2).X, tolerance);
            Assert.Equal(expected.Y, Ground(Window / 2).Z, tolerance);
        }
    }

    [Fact]
    public void The_mouse_wheel_changes_the_view_size_by_10_also_over_a_zone()
    {
        using var map = new RunningMap();
        map.Game.Pointers.Move(Camera.Main!.ToScreen(map.Zone("101").Transform.Position));
        List<float> sizes = [];
        foreach (float steps in new[] { 1, -2, -9, 9 })
        {
            map.Game.Pointers.Turn(steps);
            map.Game.RunFrames(2);
            sizes.Add(Camera.Main.HalfHeight);
        }
        Assert.Equal([70, 90, 120, 60], sizes);
    }

    [Fact]
    public void Map_camera_does_not_move_while_a_window_is_open()
    {
        using var map = new RunningMap("101", "102", "103", "104", "106", "105", "107");
        map.Game.Pointers.Move(Window / 2);
        map.Game.Pointers.Turn(-9);
        map.Game.Run(2);
        Vector3 before = map.Camera.Transform.Position;
        map.Zone("108").FireClickedEvent();
        map.Game.RunFrames();
        map.Game.Pointers.Turn(3);
        map.Game.Run(10);
        Assert.Equal((26, 120), (Camera.Main!.HalfHeight, map.Camera.HalfHeight));
        Assert.Equal(before, map.Camera.Transform.Position);
    }

    [Fact]
    public void Models_are_animated_on_a_map_that_was_closed_while_zoomed_out()
    {
        using var map = new RunningMap();
        map.Game.Pointers.Move(Window / 2);
        map.Game.Pointers.Turn(-9);
        map.Game.RunFrames(2);
        Assert.False(IsAnimated());
        Towns.Load(map.Game.Scenes.Active.Name).Forget();
        map.Game.Run(4);
        Assert.True(IsAnimated());

        bool IsAnimated() => map.Zone("101").EnemyBase!.GetInChildren<MapZoneAnimator>()!.Animator.IsEnabled;
    }

    private static Vector3 Ground(Vector2 screen) => Camera.Main!.ToGround(screen, GroundPlane.Height);
}
