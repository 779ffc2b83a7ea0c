/// <summary>A cannon's skill, cast with pointer and keys in the real battle.</summary>
public sealed class TurretAimScene : DeveloperScene
{
    private static readonly Vector3 s_aim = Battlefield.At(-15, 12);

    private Task _loading = null!;

    private static Game Game => Game.Current;
    private static Gun Cannon => TurretSlot.Instances[2].GunInSlot()!;
    private static TargetIndicator? Line => TurretRange.ActiveRoots.Select(root => root.Get<TargetIndicator>()).OfType<TargetIndicator>().SingleOrDefault();

    public override IEnumerable<View> Views =>
    [
        new View("aiming", 21, () => Later(Aim)),
        new View("cooling", 29, () => Later(() => TurretRange.Cast(Cannon, s_aim))),
    ];

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.For(_loading);
        yield return Wait.RealSeconds(1);
        Gun cannon = Cannon;

        (string How, Action Cancel)[] cancels =
        [
            ("a second tap", TapCannon), ("its key", () => Game.Keyboard.Tap(Key.F3)), ("Escape", () => Game.Keyboard.Tap(Key.Escape)),
            ("a right click", () => Game.Keyboard.Tap(Key.RightMouse)), ("a pause", () => PauseStack.Pause()),
        ];
        foreach ((string how, Action cancel) in cancels)
        {
            TapCannon();
            yield return Wait.NextFrame;
            Check(Game.Clock.Scale == 0.1f && cannon.mySlot!.selectedParticle.IsEnabled, "In the frame of the tap the game crawls, and the slot glows.");
            cannon.TargetChanged(s_aim);
            Game.Keyboard.Tap(Key.F1);
            yield return Wait.NextFrame;
            Check(AbilityManager.Instance!.skillGun == cannon, "No other turret begins meanwhile.");
            cancel();
            yield return Wait.RealSeconds(0.1f);
            Check(PauseStack.IsGamePaused == (how == "a pause"), $"Only a pause leaves the game paused. It was cancelled by {how}.");
            PauseStack.TryUnpause();
            Check(Game.Clock.Scale == 1 && cannon.SkillReady() && Line is null && cannon.mySlot is { selectedParticle.IsEnabled: false, cdEffect.cdFX.CooldownProgress: 1 }, $"After {how} all is as before.");
        }

        Aim();
        yield return Wait.RealSeconds(0.2f);
        Check(Line is { } line && MathF.Abs(Vector3.Distance(line.GetStartPos(), line.GetEndPos()) - 300) < 0.1f, "The press draws a line that runs on through the point.");
        Check(!cannon.IsLookingAtPos(s_aim), "The head follows slowly.");
        Game.Pointers.Release();
        yield return Wait.NextFrame;
        Check(Game.Clock.Scale == 1 && Line is null, "Letting go ends the slow motion.");
        yield return Wait.Until(() => !cannon.skillActive);
        double shot = Game.Clock.Now;
        Check(cannon.IsLookingAtPos(s_aim) && TurretRange.ActiveRoots.Any(root => root.Get<CannonSkillProjectile>() is not null), "The head finishes its turn, and the ball flies.");

        TurretRange.AddDummy(cannon.Position.WithY(GroundPlane.Height) + (cannon.turret.Transform.Forward * 6));
        yield return Wait.Until(() => ((Cannon1)cannon).shootVFX.IsAlive);
        Check(Game.Clock.Now - shot - cannon.baseShootDelay is > -0.05 and < 0.15, $"It fires by itself again after {cannon.baseShootDelay} s, not after {Game.Clock.Now - shot:0.00}.");
        TapCannon();
        yield return Wait.RealSeconds(0.1f);
        Check(NotificationPanel.Instance!.Object.AllInChildren<Label>().Any(label => label.Text == "Skill is on cooldown"), "A tap too early is told why.");
        cannon.GodMode(true);
        MainBuilding.Instance!.GodMode(true);
        yield return Wait.Until(cannon.SkillReady);
        Check(Game.Clock.Now - shot - cannon.skillCooldown is > -0.1 and < 0.1, "It is ready again after its cooldown.");

        Aim();
        yield return Wait.RealSeconds(0.2f);
        cannon.Kill();
        yield return Wait.RealSeconds(0.1f);
        Check(Game.Clock.Scale == 1 && Line is null, "A turret that falls while it is aimed leaves neither slow motion nor its line.");
        Game.Pointers.Release();

        Gun other = TurretSlot.Instances[0].GunInSlot()!;
        Game.Keyboard.Tap(Key.F1);
        yield return Wait.RealSeconds(0.1f);
        Check(other.skillActive, "F1 is the key of the first slot.");
        MainBuilding.Instance.Kill();
        yield return Wait.RealSeconds(0.1f);
        Check(Game.Clock.Scale == 1 && !other.skillActive, "The end of the battle cancels the aim.");
    }

    protected override void Build(Scene scene)
    {
        ManagersStarter.All.Instantiate();
        scene.Add("Start", o => o.Add(new FirstFrameCall(() =>
        {
            foreach ((int slot, int family) in new[] { 2, 1, 0, 5, 7 }.Index())
                Loadout.EquipTurret(TurretRange.FormsOf(family)[0], slot);
            _loading = Battles.Start(wave: 7);
        })));
    }

    private static void Later(Action act) => Game.Tweens.Call(ProgressManager.Instance, 19, act).OnRealTime();

    private static void TapCannon() => FakeMouse.Click(Cannon);

    private static void Aim()
    {
        TapCannon();
        Game.Pointers.Move(Camera.Main!.ToScreen(s_aim));
        Game.Pointers.Press();
    }
}
