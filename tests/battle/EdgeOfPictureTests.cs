namespace Tests.Battle;

public sealed class EdgeOfPictureTests
{
    [Theory]
    [InlineData(1024, 768)]
    [InlineData(1280, 720)]
    [InlineData(1680, 720)]
    public void The_main_gun_and_turrets_hurt_an_enemy_in_the_upper_left_corner_of_the_picture(int width, int height)
    {
        using var battle = new RunningBattle(() => Game.Current.Window.Resize(width, height));
        EnemySpawner.Instance!.Object.SetActive(false);
        var corner = new Vector2(5, height - 5);
        Assert.True(ScreenTargets.TryFindGround(corner, out Vector3 position));
        Enemy enemy = TurretRange.AddDummy(position);
        battle.Game.Pointers.Move(corner);
        battle.Game.Pointers.Press();
        battle.Game.Run(3);
        battle.Game.Pointers.Release();
        battle.Game.Run(2);
        float lostToMainGun = enemy.Lost();
        TurretRange.AddTurret(TurretRange.Form("Machine Gun"), position + (20 * Vector3.UnitX));
        battle.Game.Run(3);
        Assert.True(lostToMainGun > 0 && enemy.Lost() > lostToMainGun);
    }
}
