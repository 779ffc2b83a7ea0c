namespace Tests.Skills;

/// <summary>The first skill button holds a test skill for 50 mana with a cooldown of 10 s.</summary>
public sealed class CastingTests : IDisposable
{
    private readonly Battle.RunningBattle _battle = new(() =>
    {
        Loadout.SetLevel(ProgressManager.Buildings.OfType<ShopBarracks>().Single(), 1);
        ShopSkill repair = ProgressManager.Skills.Single(skill => skill.ItemName == "Repair");
        repair.SetValue("HealHpPercentage", 32, 6);
        Loadout.Equip(repair, slot: 1);
        ShopTroops squad = ProgressManager.Instance.PrefabsProvider.Troops[0];
        squad.SetValue("EnergyCost", 4);
        squad.SetValue("SquadSize", 3);
        squad.SetValue("CooldownDuration", 12);
        Loadout.Equip(squad, slot: 0);
        ProgressManager.Instance.SetEquippedGunInSlot(0, 0);
        Loadout.EquipTurret(ProgressManager.Weapons[1], slot: 2);
    });

    public CastingTests()
    {
        EnemySpawner.Instance!.StopRoutines();
        Mana.RawMaxValue.Value = Mana.Value.Value = 60;
        Mana.RegeneratePerSecond.Value = Energy.RegeneratePerSecond.Value = 0;
    }

    private static AbilityManager Hub => AbilityManager.Instance!;
    private static EquippedSkillButton Button => SkillsSlotsUI.Instance!.Slots[0];
    private static ResourceManager.Stat Mana => ResourceManager.Instance!.Mana;
    private static ResourceManager.Stat Energy => ResourceManager.Instance!.Energy;

    private float Speed => _battle.Game.Clock.Scale;

    public void Dispose() => _battle.Dispose();

    [Theory]
    [InlineData(Key.D1)]
    [InlineData(Key.Escape)]
    [InlineData(Key.RightMouse)]
    public void Aiming_slows_the_game_and_blocks_the_other_buttons_until_it_is_cancelled(Key key)
    {
        Fill(SkillCastType.Position);
        _battle.Tap(Key.D1);
        Assert.Equal((0.1f, true, false), (Speed, SkillsSlotsUI.Instance!.Slots[1].InteractionsDisabler.IsActive, Button.InteractionsDisabler.IsActive));
        PauseStack.Pause();
        PauseStack.TryUnpause();
        _battle.Hold();
        Assert.Equal(0.1f, Speed);

        _battle.Tap(key);
        _battle.Game.Pointers.Release();
        _battle.Game.RunFrames(2);
        Assert.Equal((1, false, 60, false), (Speed, SkillsSlotsUI.Instance.Slots[1].InteractionsDisabler.IsActive, Mana.CurrentValue, PauseStack.IsGamePaused));
        Assert.Empty(Spy.Casts);
    }

    [Fact]
    public void Releasing_the_pointer_casts_at_its_position_for_the_scaled_mana_cost()
    {
        Fill(SkillCastType.Position);
        AbilityManager.SkillManaCostScaler["test"] = 0.806f;
        Mana.Value.Value = 40;
        _battle.Tap(Key.D1);
        Assert.Equal(1, Speed);
        Assert.Equal("<sprite=0>41", Button.Card.Price.Text);
        AbilityManager.SkillManaCostScaler["test"] = 0.8f;
        Mana.Value.Value = 45;
        _battle.Game.RunFrames();
        _battle.Tap(Key.D1);
        Vector2 point = _battle.Hold();
        _battle.Game.Pointers.Release();
        _battle.Game.RunFrames(2);

        ScreenTargets.TryFindGround(point, out Vector3 ground);
        Assert.Equal(ground with { Y = 11 }, Assert.Single(Spy.Casts).SpotPosition);
        Assert.Equal((5, 1), (Mana.CurrentValue, Speed));
    }

    [Fact]
    public void A_refused_cast_does_not_end_the_aiming()
    {
        Fill(SkillCastType.PositionInSquare);
        _battle.Tap(Key.D1);
        _battle.Hold();
        _battle.Game.Pointers.Release();
        _battle.Game.RunFrames(2);
        Assert.Equal((0, 0.1f, 60), (Spy.Casts.Count, Speed, Mana.CurrentValue));
    }

    [Theory]
    [InlineData(false, 1, 10)]
    [InlineData(true, 1, 13)]
    [InlineData(false, 0.5f, 5)]
    public void The_cooldown_of_a_continuous_skill_starts_at_its_end(bool isLasting, float scale, float ready)
    {
        Fill(SkillCastType.Activate, isLasting);
        AbilityManager.SkillCooldownScaler["test"] = scale;
        _battle.Tap(Key.D1);
        Mana.Value.Value = 60;
        Assert.Equal(isLasting, Button.InteractionsDisablerWhileSkillActive.IsActive);
        _battle.Game.Run(ready - 0.8f);
        Assert.True(Button.InteractionsDisabler.IsActive);
        _battle.Game.Run(0.6f);
        Assert.False(Button.InteractionsDisabler.IsActive);
    }

    [Fact]
    public void Cooldowns_and_aiming_allocate_nothing()
    {
        Fill(SkillCastType.Position);
        Button.SetOnCooldown();
        _battle.Game.Run(2);
        Allocations.AssertNone(() => _battle.Game.Run(3));
        _battle.Game.Run(9);
        _battle.Tap(Key.D1);
        _battle.Hold();
        Allocations.AssertNone(() => _battle.Game.Run(3));
    }

    [Fact]
    public void A_skill_that_throws_costs_nothing_and_ends_the_aiming()
    {
        Fill(SkillCastType.Activate, fails: true);
        var error = Assert.Throws<LoggedErrorException>(() => _battle.Tap(Key.D1));
        Assert.Contains("It fails.", error.Message, StringComparison.Ordinal);
        _battle.Game.RunFrames(2);
        Assert.Equal((1, 60, false), (Speed, Mana.CurrentValue, Button.InteractionsDisabler.IsActive));
    }

    [Fact]
    public void A_tap_on_a_turret_repairs_it_and_does_not_fire_its_skill()
    {
        TurretSlot slot = TurretSlot.Instances[0];
        Gun gun = slot.GunInSlot()!;
        gun.Repair(-50);
        float health = gun.CurrentHealth;
        _battle.Tap(Key.D2);
        slot.Press();
        Assert.Equal((health + (0.38f * gun.MaxHealth), true, 1), (gun.CurrentHealth, gun.SkillReady(), Speed));
    }

    [Fact]
    public void Repair_is_aimed_only_while_a_turret_is_damaged()
    {
        _battle.Tap(Key.D2);
        Assert.Equal((1, 60), (Speed, Mana.CurrentValue));

        Gun gun = TurretSlot.Instances[0].GunInSlot()!;
        gun.Repair(-50);
        _battle.Tap(Key.D2);
        Assert.Equal(0.1f, Speed);
        gun.Kill();
        _battle.Game.RunFrames(2);
        Assert.Equal((1, 60), (Speed, Mana.CurrentValue));
    }

    /// <summary>Enemies attack the slots, so the player must be able to shoot there.</summary>
    [Fact]
    public void A_press_on_a_slot_fires_the_main_gun_unless_it_starts_a_skill()
    {
        TurretSlot turret = TurretSlot.Instances[0], empty = TurretSlot.Instances[1];
        Assert.Equal((true, false, 0.1f), (Fires(empty), Fires(turret), Speed));
        _battle.Hold();
        _battle.Game.Pointers.Release();
        _battle.Game.Run(1);
        Assert.Equal((false, true), (turret.GunInSlot()!.SkillReady(), Fires(turret)));

        Fill(SkillCastType.Position);
        _battle.Tap(Key.D1);
        Fires(turret);
        Assert.Single(Spy.Casts);

        bool Fires(TurretSlot slot)
        {
            Press(slot.Transform.Position + Vector3.UnitY);
            bool isFiring = Battle.RunningBattle.IsFiring;
            _battle.Game.Pointers.Release();
            _battle.Game.RunFrames(2);
            Assert.False(Battle.RunningBattle.IsFiring);
            return isFiring;
        }
    }

    /// <summary>A turret that enemies surround would otherwise be lost, because every click to help it would aim its skill.</summary>
    [Fact]
    public void A_press_on_an_enemy_in_front_of_a_turret_fires_the_main_gun_and_a_press_beside_the_enemy_aims_the_skill()
    {
        TurretSlot slot = TurretSlot.Instances[0];
        Enemy enemy = TurretRange.AddDummy(slot.Transform.Position.WithY(GroundPlane.Height));
        Press(enemy.Position + Vector3.UnitY);
        Assert.Equal((true, null), (Battle.RunningBattle.IsFiring, Hub.skillGun));
        _battle.Game.Pointers.Release();

        enemy.Transform.Position += new Vector3(-3, 0, 0);
        Press(slot.Transform.Position + new Vector3(2, 0, 0));
        Assert.Equal((false, slot.GunInSlot()), (Battle.RunningBattle.IsFiring, Hub.skillGun));
        _battle.Game.Pointers.Release();
        _battle.Tap(Key.F1);
        Assert.Null(Hub.skillGun);

        enemy.Transform.Position = slot.Transform.Position;
        _battle.Tap(Key.F1);
        Assert.Equal(slot.GunInSlot(), Hub.skillGun);
    }

    [Fact]
    public void A_turret_turns_to_the_mouse_as_soon_as_its_skill_is_aimed()
    {
        Gun gun = TurretSlot.Instances[0].GunInSlot()!;
        gun.turret.Transform.LookAlong(Vector3.UnitX);
        Vector3 point = gun.Position - new Vector3(20, 0, 5);
        _battle.Game.Pointers.Move(Camera.Main!.ToScreen(point));
        _battle.Tap(Key.F1);
        _battle.Game.Run(12);
        Assert.True(gun.IsLookingAtPos(point with { Y = GroundPlane.Height }));
    }

    [Fact]
    public void While_the_skill_of_one_turret_is_aimed_a_press_on_another_turret_does_nothing()
    {
        Gun gun = TurretSlot.Instances[0].GunInSlot()!;
        _battle.Tap(Key.F1);
        Press(TurretSlot.Instances[2].Transform.Position + Vector3.UnitY);
        _battle.Game.Pointers.Release();
        _battle.Game.RunFrames(2);
        Assert.Equal((gun, 0.1f), (Hub.skillGun, Speed));
        _battle.Tap(Key.F1);
        Assert.True(gun.SkillReady());
    }

    [Fact]
    public void A_button_released_during_a_pause_keeps_the_aim_and_the_mana()
    {
        Fill(SkillCastType.Position);
        _battle.Tap(Key.D1);
        _battle.Hold();
        _battle.Game.Window.SetFocus(false);
        _battle.Game.RunFrames(2);
        Assert.True(PauseStack.IsGamePaused);
        _battle.Game.Pointers.Release();
        _battle.Game.RunFrames(2);
        _battle.Game.Window.SetFocus(true);
        UIManager.Instance!.ResumeButton();
        _battle.Game.Run(0.5f);
        Assert.Equal((0, 60, 0.1f), (Spy.Casts.Count, Mana.CurrentValue, Speed));
        _battle.Hold();
        _battle.Game.Pointers.Release();
        _battle.Game.RunFrames(2);
        Assert.Equal((1, 10, 1), (Spy.Casts.Count, Mana.CurrentValue, Speed));
    }

    [Fact]
    public void A_squad_costs_energy_and_its_cooldown_is_never_scaled()
    {
        AbilityManager.SkillCooldownScaler["test"] = 0.1f;
        EquippedTroopButton button = TroopsSlotsUI.Instance!.Slots[0];
        Energy.Value.Value = 3;
        Hub.TroopButtonClicked(button);
        _battle.Game.RunFrames();
        Assert.Equal((3, 0), (Energy.CurrentValue, CountAllies()));

        Energy.Value.Value = 9;
        _battle.Game.RunFrames();
        _battle.Tap(Key.E);
        Assert.Equal((5, 3), (Energy.CurrentValue, CountAllies()));
        _battle.Game.Run(11);
        Assert.True(button.InteractionsDisabler.IsActive);

        static int CountAllies() => TransformExtensions.FindInterfacesOfType<Ally>().Count();
    }

    /// <summary>Presses the mouse button at a point of the field, and holds it.</summary>
    private void Press(Vector3 point)
    {
        _battle.Game.Pointers.Move(Camera.Main!.ToScreen(point));
        _battle.Game.Pointers.Press();
        _battle.Game.Run(0.3f);
    }

    private static void Fill(SkillCastType aim, bool isLasting = false, bool fails = false)
    {
        Spy.Casts.Clear();
        Template template = Template.Of("spy", o => o.Add<Skill>(isLasting ? new LastingSpy { Duration = 3 } : new Spy { Fails = fails }));
        Button.Object.SetActive(true);
        Button.Init(new ShopSkill { Id = 0, CastType = aim, BaseManaCost = 50, FlatManaCost = true, BaseCooldown = 10, ShopData = new ShopData { PrefabsReferences = [template] } }, Hub.SkillButtonClicked);
    }

    private sealed class Spy : Skill
    {
        public static List<CastingSkillArgs> Casts { get; } = [];

        public bool Fails { get; init; }

        public override SkillCastType CastType => default;

        /// <summary>Allows only a rectangle to the right of the middle of the screen.</summary>
        public override CastingSkillArgs BeginCast() => new() { Rect = new Rect(10, -5, 10, 10) };

        public override void Cast(CastingSkillArgs args) => Casts.Add(args);

        protected override void InternalActivate()
        {
            if (Fails)
                throw new InvalidOperationException("It fails.");
        }

        protected override void InternalDeactivate() { }
    }

    private sealed class LastingSpy : ContinuousSkill
    {
        public override SkillCastType CastType => default;

        protected override float TickRate => 0.1f;

        public override void Cast(CastingSkillArgs args) { }

        protected override void OnTick(float deltaTime) { }
    }
}
