namespace Tests.Battle;

public class InputTests
{
    [Fact]
    public void A_pressed_pointer_is_reported_in_every_frame_even_if_it_does_not_move()
    {
        using var battle = new RunningBattle();
        var listener = new Listener();
        AbilityManager.Instance!.CurrentHandler = listener;
        Vector2 position = battle.Hold();
        listener.Drags.Clear();

        battle.Game.RunFrames(10);
        battle.Game.Pointers.Release();
        battle.Game.RunFrames(10);
        Assert.Equal(Enumerable.Repeat(position, 10), listener.Drags);
    }

    [Fact]
    public void A_press_on_the_walls_of_the_base_fires_the_gun()
    {
        using var battle = new RunningBattle();
        battle.Game.Pointers.Move(Camera.Main!.ToScreen(MainBuilding.Instance!.Position + new Vector3(-4, 3, -7)));
        battle.Game.Pointers.Press();
        battle.Game.RunFrames(2);
        Assert.True(RunningBattle.IsFiring);
    }

    [Theory]
    [InlineData(-12, 3)]
    [InlineData(-12, 8)]          // beside the gun a small miss is forgiven
    [InlineData(-60, 4)]
    public void A_pointer_on_the_head_of_an_enemy_or_just_beside_it_near_the_gun_hits_the_enemy(float distance, float height)
    {
        using var battle = new RunningBattle();
        EnemySpawner.Instance!.StopRoutines();
        Enemy enemy = Zombies.Walker.Instantiate(MainBuilding.Instance!.Position + new Vector3(distance, 0, 0), Quaternion.Identity).Get<Enemy>()!;
        enemy.MoveSpeedScaler["test"] = 0;
        battle.Game.RunFrames();
        battle.Game.Pointers.Move(Camera.Main!.ToScreen(enemy.Position + new Vector3(0, height, 0)));
        battle.Game.Pointers.Press();
        battle.Game.Run(2);
        Assert.False(enemy.Exists() && enemy.IsAlive);
    }

    [Fact]
    public void The_cursor_is_a_cross_on_the_field_a_hand_over_a_ready_turret_and_an_arrow_outside_the_battle()
    {
        using var battle = new RunningBattle(() => Loadout.EquipTurret(TurretRange.Form("Machine Gun"), slot: 0));
        TurretSlot turret = TurretSlot.Instances[0], empty = TurretSlot.Instances[2];
        Vector3 field = Battlefield.At(0, 0);
        battle.RunUntil(turret.GunInSlot()!.SkillReady);
        Assert.Equal((Cursor.Hand, Cursor.Cross, Cursor.Cross), (At(turret.Transform.Position), At(empty.Transform.Position), At(field)));

        battle.Hold();
        Assert.Equal(Cursor.Cross, At(turret.Transform.Position));
        battle.Game.Pointers.Release();
        turret.Press();
        battle.Game.Run(turret.GunInSlot()!.skillDuration + 0.5f);
        Assert.Equal(Cursor.Cross, At(turret.Transform.Position));          // its skill cools down
        battle.Tap(Key.P);
        Assert.Equal(Cursor.Arrow, At(field));
        battle.Tap(Key.P);
        Assert.Equal(Cursor.Cross, At(field));
        battle.Game.Scenes.Load(new SceneTemplate("Elsewhere", _ => { }));
        battle.Game.RunFrames(2);
        Assert.Equal(Cursor.Arrow, battle.Game.Window.Cursor);

        Cursor At(Vector3 position)
        {
            battle.Game.Pointers.Move(Camera.Main!.ToScreen(position));
            battle.Game.RunFrames(2);
            return battle.Game.Window.Cursor;
        }
    }

    [Fact]
    public void A_second_camera_shake_starts_at_the_original_position()
    {
        using var battle = new RunningBattle();
        SceneObject camera = Camera.Main!.Object;
        camera.Get<CameraShake>()!.Shake(0.7f, 0.5f);
        battle.Game.Run(0.1f);
        Assert.NotEqual(Vector3.Zero, camera.Transform.LocalPosition);
        camera.Get<CameraShake>()!.Shake(0.7f, 0.5f);
        battle.Game.Run(0.8f);
        Assert.Equal(Vector3.Zero, camera.Transform.LocalPosition);
    }

    private sealed class Listener : ITouchHandler
    {
        public List<Vector2> Drags { get; } = [];

        public void Drag(HandlerArgs args) => Drags.Add(args.eventData.Position);
    }
}
