using Tests.Battle;

namespace Tests.Tutorials;

/// <summary>The tutorial for the first skill, in a battle with that skill.</summary>
public sealed class UseSkillTests
{
    private static bool IsFrozen => EventManager.IsGamePaused;

    private static EquippedSkillButton SkillButton => SkillsSlotsUI.Instance!.Slots[0];

    private static Vector3 Crowd => Follower.FindHand()!.Target!.Transform.Position;

    private static bool IsRunning => Orvane.Duskmere.TutorialRunnerSingletonAdapter.Instance.IsAnyTutorialRunning;

    private static IObservableProperty<bool> IsCompleted => Orvane.Duskmere.SingletonAdapter.Instance.Storage.PlayerCache.TutorialCache.UseSkill.IsCompleted;

    [Fact]
    public void Only_a_cast_on_the_enemies_ends_the_pause_of_the_tutorial()
    {
        using RunningBattle battle = Start();
        AimSkill(battle);
        Assert.InRange(EnemyManager.Instance!.ActiveEnemies.Count(enemy => Vector3.Distance(enemy.Position, Crowd) < 12), 6, 99);
        foreach (Key key in new[] { Key.Escape, Key.RightMouse, Key.P })
            battle.Tap(key);
        Assert.True(SkillButton.CastingIndicator.IsActive, "A key has ended the aim.");

        Vector3 crowd = Crowd;
        CastAt(battle, crowd + new Vector3(10.2f, 0, 0));
        Assert.Equal((true, crowd), (IsFrozen, Crowd));
        Label message = Assert.Single(NotificationPanel.Instance!.Object.AllInChildren<Label>(), label => label.Text == "Aim at the marked enemies");
        Assert.True(message.Object.GetInParents<Canvas>()!.SortingOrder > UICutoutImage.Instance!.Object.GetInParents<Canvas>()!.SortingOrder, "The dimming hides the message.");
        CastAt(battle, crowd + new Vector3(0, 0, 9.8f));
        Assert.Equal((true, null), (IsFrozen, Follower.FindHand()));
        battle.RunUntil(() => !IsFrozen);
        Assert.Equal((true, false, false), (IsCompleted.Value, IsRunning, EventManager.WeaponsDisabler.IsActive));
        Assert.True(UIManager.Instance!.pauseButton.IsUsable);
    }

    [Fact]
    public void The_tutorial_can_be_completed_although_a_turret_is_being_aimed()
    {
        using RunningBattle battle = Start();
        TurretSlot slot = TurretSlot.Instances[0];
        AbilityManager.Instance!.CastGunSkill(slot.gunInSlot!);
        battle.Game.Run(5);
        battle.Click(SkillButton.Card.Button);
        battle.Game.Run(5);
        Assert.False(SkillButton.CastingIndicator.IsActive);
        AbilityManager.Instance.GunTapped();
        AimSkill(battle);
        CastAt(battle, Crowd);
        battle.RunUntil(() => !IsFrozen);
        Assert.True(IsCompleted.Value);
    }

    [Fact]
    public void Another_battle_restarts_the_tutorial_and_removes_the_old_one()
    {
        using RunningBattle battle = Start();
        AimSkill(battle);
        battle.Start();
        Assert.Equal((false, true, false), (IsFrozen, IsRunning, IsCompleted.Value));
        EnemySpawner.Instance!.StopRoutines();
        EnemyManager.Instance!.KillAllEnemies();
        battle.Game.Run(34);
        Assert.Equal((false, false, false), (IsFrozen, IsRunning, IsCompleted.Value));
        AimSkill(battle);
        CastAt(battle, Battlefield.At(0, 0));
        Assert.False(SkillButton.CastingIndicator.IsActive, "The cast was refused.");
    }

    [Fact]
    public void A_pause_in_the_frame_in_which_the_tutorial_starts_can_be_ended()
    {
        float time;
        using (RunningBattle battle = Open())
            time = battle.RunUntil(() => IsFrozen);
        using RunningBattle paused = Open();            // repeats the same battle
        paused.Game.Run(time - HeadlessGame.FrameLength);
        paused.Tap(Key.Escape);
        Assert.True(PauseStack.IsGamePaused);
        paused.Click(UIManager.Instance!.pausePanel.Resume);
        paused.RunUntil(() => IsFrozen);
        AimSkill(paused);
    }

    /// <summary>Returns the battle at the moment when the tutorial has found a group of enemies.</summary>
    private static RunningBattle Start()
    {
        RunningBattle battle = Open();
        battle.RunUntil(() => IsFrozen);
        return battle;
    }

    private static RunningBattle Open() => new(() =>
    {
        Loadout.Equip(ProgressManager.Skills[0], slot: 0);
        Loadout.EquipTurret(ProgressManager.Weapons[0], slot: 0);
        IsCompleted.Value = false;
    });

    private static void AimSkill(RunningBattle battle)
    {
        battle.Game.Run(1);
        battle.Click(SkillButton.Card.Button);
        battle.Game.Run(1);
        Assert.True(SkillButton.CastingIndicator.IsActive);
    }

    private static void CastAt(RunningBattle battle, Vector3 point)
    {
        battle.Game.Pointers.Move(Camera.Main!.ToScreen(point));
        battle.Game.Pointers.Press();
        battle.Game.RunFrames(2);
        battle.Game.Pointers.Release();
        battle.Game.RunFrames(2);
    }
}
