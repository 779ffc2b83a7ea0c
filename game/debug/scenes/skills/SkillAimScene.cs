/// <summary>A bunker, aimed in a real battle. The allowed area depends on the window: take the picture with <c>--size 1024x768</c> and <c>--size 1680x720</c>.</summary>
public sealed class SkillAimScene : DeveloperScene
{
    private static readonly Vector3 s_field = Battlefield.At(-20, -5);

    private Task _loading = null!;

    public override IEnumerable<View> Views =>
    [
        new View("field", 12, () => Later(() => Hold(s_field))),
        new View("turret", 12, () => Later(() => Hold(TurretSlot.Instances[1].Transform.Position))),
    ];

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.For(_loading);
        yield return Wait.RealSeconds(1);
        ResourceManager.Stat mana = ResourceManager.Instance!.Mana;
        mana.RegeneratePerSecond.Value = 0;
        foreach ((Vector3 point, bool isAllowed) in new[] { (TurretSlot.Instances[1].Transform.Position, false), (s_field, true) })
        {
            float before = mana.CurrentValue;
            Hold(point);
            yield return Wait.RealSeconds(0.2f);
            Game.Current.Pointers.Release();
            yield return Wait.RealSeconds(0.2f);
            Check(mana.CurrentValue < before == isAllowed, isAllowed ? "A bunker lands on the field." : "A bunker does not land on a turret.");
            Check(Game.Current.Clock.Scale == (isAllowed ? 1 : 0.1f), "Only a cast ends the aim.");
        }
    }

    protected override void Build(Scene scene)
    {
        ManagersStarter.All.Instantiate();
        scene.Add("Start", o => o.Add(new FirstFrameCall(() =>
        {
            Loadout.EquipTurretsFor(wave: 20, level: 5);
            Loadout.Equip(ProgressManager.Skills.Single(skill => skill.ItemName == "Bunker"), slot: 0);
            _loading = Battles.Start(wave: 20);
        })));
    }

    private static void Later(Action act) => Game.Current.Tweens.Call(ProgressManager.Instance, 11, act).OnRealTime();

    /// <summary>Starts to aim, unless the skill is already aimed, and holds the button at a point.</summary>
    private static void Hold(Vector3 point)
    {
        if (AbilityManager.Instance!.SlotsBlocker.IsActive == false)
            AbilityManager.Instance.SkillButtonClicked(SkillsSlotsUI.Instance!.Slots[0]);
        Game.Current.Pointers.Move(Camera.Main!.ToScreen(point));
        Game.Current.Pointers.Press();
    }
}
