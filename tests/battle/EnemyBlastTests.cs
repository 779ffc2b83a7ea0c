namespace Tests.Battle;

public sealed class EnemyBlastTests : IDisposable
{
    private readonly Field _field = new();

    public void Dispose() => _field.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(3)]         // a screen with 150 Hz
    public void An_explosion_damages_five_enemies_per_physics_step_at_every_frame_rate(int framesPerStep)
    {
        Enemy[] crowd = [.. Enumerable.Range(0, 12).Select(i => _field.Add(Giants.Brute, z: i % 4))];
        _field.Enemies.Explosion(power: 1, pos: Vector3.Zero, radius: 10, damage: 5);
        var hurt = new List<int>();
        for (int step = 0; step < 4; step++)
        {
            hurt.Add(crowd.Count(enemy => enemy.Stats.Health < enemy.Stats.MaxHealth));
            for (int frame = 0; frame < framesPerStep; frame++)
                _field.Game.RunFrame(HeadlessGame.FrameLength / framesPerStep);
        }
        Assert.Equal([5, 10, 12, 12], hurt);
    }

    [Fact]
    public void A_shield_protects_only_the_first_enemy_behind_it()
    {
        var giant = (EnemyShieldBig)_field.Add(Giants.ShieldGiant);
        Enemy second = _field.Add(Giants.Brute, x: -2);
        float shieldHealth = giant.Stats.MaxHealth * 0.3f;
        _field.Enemies.Explosion(power: 1, pos: Battlefield.At(12, 0), radius: 30, damage: shieldHealth * 0.7f);
        Assert.Equal((giant.Stats.MaxHealth, true), (giant.Stats.Health, second.Stats.Health < second.Stats.MaxHealth));
        Assert.True(giant.shield!.IsActive());
        giant.shield.TakeDamage(shieldHealth * 0.4f);
        Assert.False(giant.shield.IsActive());
    }

    [Fact]
    public void Explosive_enemies_damage_their_neighbours()
    {
        Victim victim = _field.AddVictim(0, -6);
        Enemy fat = _field.Add(Bombs.Fat), near = _field.Add(Giants.Brute, z: 5), far = _field.Add(Giants.Brute, z: 25);
        fat.TakeDamage(new DamageArgs(1000, default));
        Assert.Equal(near.Stats.MaxHealth, near.Stats.Health);
        _field.Run(0.3f);
        Assert.Equal(fat.Stats.Damage * 2, near.Stats.MaxHealth - near.Stats.Health, 0.01f);
        Assert.Equal(fat.Stats.Damage, victim.Lost, 0.1f);
        Assert.Equal(far.Stats.MaxHealth, far.Stats.Health);
        Assert.False(fat.Exists());
    }

    [Fact]
    public void Only_shock_explosions_affect_enemies_off_screen()
    {
        Enemy hidden = _field.Add(Zombies.Walker, x: -66);
        Assert.Null(_field.Enemies.ClosestEnemy(hidden.Position, 100));
        _field.Enemies.Explosion(power: 1, pos: hidden.Position, radius: 10, damage: 5);
        Assert.True(hidden.IsEnabled);
        _field.Enemies.ShockExplosion(hidden.Position, radius: 10, damage: 5, duration: 1);
        Assert.Equal((false, hidden.Stats.MaxHealth), (hidden.IsEnabled, hidden.Stats.Health));
    }
}
