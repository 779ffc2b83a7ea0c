namespace Tests.Battle;

/// <summary>Sounds that tell the player what has changed.</summary>
public sealed class SignalSoundTests : IDisposable
{
    private readonly RunningBattle _battle = new(() =>
    {
        Loadout.Equip(ProgressManager.Skills.First(skill => skill.CastType == SkillCastType.Position), slot: 0);
        ProgressManager.Instance.SetEquippedGunInSlot(0, 0);
    });

    private readonly List<Voice> _voices = [];
    private readonly List<string> _heard = [];

    public SignalSoundTests()
    {
        EnemySpawner.Instance!.StopRoutines();
        ResourceManager.Instance!.Mana.RawMaxValue.Value = ResourceManager.Instance.Mana.Value.Value = 1000;
        _battle.Game.RunFrames(2);
        _battle.Game.Voices.Started += voice =>
        {
            _voices.Add(voice);
            _heard.Add(voice.Clip!.Name);
        };
    }

    public void Dispose() => _battle.Dispose();

    [Fact]
    public void Start_and_cancellation_of_an_aim()
    {
        _battle.Tap(Key.D1);
        _battle.Tap(Key.Escape);
        AbilityManager.Instance!.CastGunSkill(TurretSlot.Instances[0].GunInSlot()!);
        AbilityManager.Instance.GunTapped();
        AbilityManager.Instance.GunTapped();
        Assert.Equal(["aim-started", "ButtonClickedSFX", "aim-cancelled", "aim-started", "aim-cancelled"], _heard);
    }

    [Fact]
    public void Skill_is_ready_when_its_cooldown_is_over_and_its_mana_is_there()
    {
        SkillsSlotsUI.Instance!.Slots[0].SetOnCooldown();
        ResourceManager.Instance!.Mana.RegeneratePerSecond.Value = 0;
        ResourceManager.Instance.Mana.Value.Value = 0;
        _battle.Game.Run(200);
        Assert.Empty(_heard);
        ResourceManager.Instance.Mana.Value.Value = 1000;
        _battle.Game.Run(1);
        Assert.Equal(["action-ready"], _heard);
    }

    [Fact]
    public void Alarm_sounds_each_time_the_base_falls_below_a_quarter()
    {
        MainBuilding building = MainBuilding.Instance!;
        int[] alarms = [.. new[] { 0.7f, 0.1f, 0.1f, -0.4f, 0.3f }.Select(Lose)];
        Assert.Equal([0, 1, 1, 1, 2], alarms);

        int Lose(float share)
        {
            if (share > 0)
                building.TakeDamage(new DamageArgs(building.MaxHealth * share, building.Position));
            else
                building.Repair(-share * 100);
            _battle.Game.RunFrames(2);
            return _heard.Count(name => name == "low-health");
        }
    }

    [Fact]
    public void Pause_by_key_sounds_like_a_click_and_is_not_silenced_by_the_pause()
    {
        _battle.Tap(Key.P);
        Assert.True(PauseStack.IsGamePaused);
        Assert.DoesNotContain(_voices, voice => voice.IsPlaying);           // it would last until the end of the pause
        _battle.Tap(Key.Escape);
        Assert.Equal(["ButtonClickedSFX", "ButtonClickedSFX"], _heard);
    }
}
