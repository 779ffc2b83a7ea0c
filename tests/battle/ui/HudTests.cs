namespace Tests.Battle;

public class HudTests
{
    private static SceneObject Numbers => MainCanvas.Instance!.Object;

    [Fact]
    public void A_damage_number_starts_at_the_hit_moves_and_disappears_after_a_second()
    {
        using var battle = new RunningBattle(() => SettingsManager.Instance.SetDamageDealtSetting(true));
        Vector3 hit = Battlefield.At(-20, 10);
        foreach ((float damage, bool round) in new[] { (12f, false), (12.26f, false), (12.5f, true) })
            MainCanvas.Instance!.DisplayDamage(hit, damage, round);
        Assert.Equal(["12", "12.3", "12"], Numbers.AllInChildren<Label>().Select(label => label.Text));

        battle.Game.Run(0.5f);
        float way = Vector3.Distance(Numbers.Children[0].Transform.Position, new Vector3(Camera.Main!.ToScreen(hit), 0));
        Assert.Equal(30, way / RunningBattle.Find<Canvas>().Scale, 0.5f);
        battle.Game.Run(0.52f);
        Assert.Empty(Numbers.Children);
    }

    [Fact]
    public void Many_hits_show_a_limited_number_of_damage_numbers_and_allocate_nothing()
    {
        using var battle = new RunningBattle(() => SettingsManager.Instance.SetDamageDealtSetting(true));
        EnemySpawner.Instance!.StopRoutines();
        Storm();
        Allocations.AssertNone(Storm);
        Assert.InRange(Numbers.Children.Count, MainCanvas.MaxNumbers - 5, MainCanvas.MaxNumbers);

        void Storm()
        {
            for (int hit = 0; hit < 1000; hit++)
            {
                MainCanvas.Instance!.DisplayDamage(Battlefield.At(hit % 50, 0), hit / 4f, round: false);
                if (hit % 5 == 0)
                    battle.Game.RunFrames();
            }
        }
    }

    [Fact]
    public void Notices_appear_at_most_once_per_second_and_disappear_automatically()
    {
        using var battle = new RunningBattle();
        NotificationPanel panel = NotificationPanel.Instance!;
        InfoText first = panel.ShowNotification("One", Color.White)!;
        battle.Game.Run(0.9f);
        Assert.Null(panel.ShowNotification("Two", Color.White));
        battle.Game.Run(0.1f);
        InfoText? third = panel.ShowNotification("Three", Color.White);
        battle.Game.Run(1.1f);
        Assert.Equal((false, true), (first.Exists(), third.Exists()));
    }

    [Fact]
    public void The_health_bar_of_the_base_flashes_when_it_is_hit()
    {
        using var battle = new RunningBattle();
        Graphic alarm = RunningBattle.Find<ResourcesAndProgressUI>().HealthAlarm;
        Assert.Equal(0, alarm.Color.A);
        MainBuilding.Instance!.TakeDamage(new DamageArgs(1, default));
        battle.Game.RunFrames();
        Assert.NotEqual(0, alarm.Color.A);
        battle.Game.Run(1);
        Assert.Equal(0, alarm.Color.A);
    }

    [Fact]
    public void An_enemy_base_burns_below_half_of_its_health_and_its_health_bar_disappears_with_it()
    {
        using var battle = new RunningBattle();
        battle.Start(ProgressManager.Instance.PrefabsProvider.Planets[0].Zones.First(zone => zone.Type == MapZoneData.Types.Base));
        ProgressSlider slider = RunningBattle.Find<ResourcesAndProgressUI>().BaseSlider;
        Assert.Equal(("Enemy Base", true), (slider.Title, slider.Bar.Object.IsActive));
        EnemyBase first = EnemyBase.Instances[0];
        first.Damageable.TakeDamage(new DamageArgs(first.Damageable.MaxHealth * 0.6f, default));
        Assert.Equal([true, true, false], first.DamageEffects.damageEffects.Select(fire => fire.IsActive));
        foreach (EnemyBase enemyBase in EnemyBase.Instances.ToArray())
            enemyBase.Damageable.TakeDamage(new DamageArgs(1_000_000, default));
        battle.Game.RunFrames(2);
        Assert.Equal(("Kill the remaining enemies", false), (slider.Title, slider.Bar.Object.IsActive));

        EnemySpawner.Instance!.Win();
        battle.Game.RunFrames();
        Assert.False(slider.Object.IsActive);
    }

    [Fact]
    public void Shadows_are_removed_with_the_battle()
    {
        using var battle = new RunningBattle();
        FakeShadowDrawer shadows = FakeShadowDrawer.Instance!;
        int standing = shadows.Count;
        SceneObject walker = Zombies.Walker.Instantiate(Battlefield.At(0, 0), Quaternion.Identity);
        shadows.RegisterShadowCaster(walker);
        shadows.RegisterShadowCaster(walker);
        Assert.Equal(standing + 1, shadows.Count);
        battle.Start();
        Assert.Equal((1, 1), (standing, shadows.Count));        // shadow of the main gun
    }

    [Fact]
    public void Health_bar_is_visible_while_damaged_and_fades_after_healing_or_death()
    {
        using var field = new Field();
        var health = new Damageable_Health { StartHealth = 100 };
        field.Game.Scenes.Active.Add("Dome", o => o.Add(new HealthPresenterWithHealthBar { Health = o.Add(health), AutoHideWhenFull = 0.5f }));
        field.Game.RunFrames();

        health.TakeDamage(new DamageArgs(40, default));
        field.Run(3);
        Assert.Equal(0.6f, Bar()!.Fill);
        health.Heal(40, null);
        field.Run(1.1f);
        Assert.Null(Bar());
        health.TakeDamage(new DamageArgs(10, default));
        Assert.NotNull(Bar());
        health.TakeDamage(new DamageArgs(500, default));
        Assert.Null(Bar());

        HealthBarBillboard? Bar() => field.Present<HealthBarBillboard>().SingleOrDefault();
    }

    [Fact]
    public void Health_bars_of_a_crowd_are_hidden_where_they_would_overlap()
    {
        using var field = new Field();
        field.Game.Scenes.Active.Add("Bars", o => o.Add(new HealthBarLayer()));
        Enemy[] enemies = [field.AddStanding(Zombies.Walker), field.AddStanding(Zombies.Walker, 0.5f), field.AddStanding(Zombies.Walker, 10)];
        Assert.Equal([true, false, true], AreShown());

        enemies[1].Transform.Position += new Vector3(0, 0, 5);
        Assert.Equal([true, true, true], AreShown());

        IEnumerable<bool> AreShown()
        {
            foreach (Enemy enemy in enemies)
                enemy.TakeDamage(new DamageArgs(1, enemy.Position));
            field.Run(0.3f);
            return field.Present<HealthBarBillboard>().Select(bar => bar.Alpha > 0.5f).ToArray();
        }
    }

    [Fact]
    public void The_health_bar_of_a_large_enemy_is_above_its_body()
    {
        using var field = new Field();
        Enemy enemy = field.AddStanding(Worms.Burrower);
        enemy.TakeDamage(new DamageArgs(1, enemy.Position));
        field.Run(0.1f);
        float height = field.Present<HealthBarBillboard>().Single().Transform.Position.Y;
        Assert.InRange(height - enemy.thisCol.Bounds.Max.Y, 0, 3);
    }

    [Fact]
    public void The_health_bar_of_an_enemy_at_the_upper_edge_stays_in_the_picture()
    {
        using var field = new Field();
        Enemy enemy = field.AddStanding(Giants.Brute);
        enemy.Transform.Position = ScreenManager.Instance!.TopMid();
        enemy.TakeDamage(new DamageArgs(1, enemy.Position));
        field.Run(0.1f);
        Rect place = HealthBarLayer.PlaceOf(field.Present<HealthBarBillboard>().Single(), Camera.Main!);
        Assert.InRange(place.Max.Y, field.Game.Window.Height - (2 * place.Height), field.Game.Window.Height);
    }
}
