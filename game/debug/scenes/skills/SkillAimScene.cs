/// <summary>Skills in a real battle, aimed or landed. The allowed area depends on the window: take the picture with <c>--size 1024x768</c> and <c>--size 1680x720</c>.</summary>
public sealed class SkillAimScene : DeveloperScene
{
    private const int Wave = 20;
    private const float AimTime = 11, LandingTime = 4;           // seconds after the start, and after the aim

    private static readonly Vector3 s_field = Battlefield.At(-20, -5);

    public override IEnumerable<View> Views =>
    [
        .. from skill in new[] { "Bunker", "Bombardment", "Meteor", "Repair" } select new View($"aim-{skill.ToLowerInvariant()}", AimTime + 1, () => Show(skill)),
        new View("turret", AimTime + 1, () => Show("Bunker", isOnTurret: true)),
        .. from skill in new[] { "Bunker", "Field Turret", "Field Shield", "Energy Dome" }
           select new View($"landed-{skill.Replace(' ', '-').ToLowerInvariant()}", AimTime + LandingTime + 1, () => Show(skill, isReleased: true)),
    ];

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.For(Start("Bunker"));
        yield return Wait.RealSeconds(1);
        ResourceManager.Stat mana = FillMana();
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

    protected override void Build(Scene scene) => ManagersStarter.All.Instantiate();

    private static Task Start(string skill)
    {
        Loadout.EquipTurretsFor(Wave, price: 900);
        Loadout.Equip(ProgressManager.Skills.Single(item => item.ItemName == skill), level: 5, slot: 0);
        return Battles.Start(Wave);
    }

    private static void Show(string skill, bool isOnTurret = false, bool isReleased = false)
    {
        Start(skill).Forget();
        Later(AimTime, () =>
        {
            FillMana();
            TurretSlot.Instances[1].GunInSlot()!.TakeDamage(new DamageArgs(1, s_field));        // Repair needs a damaged turret.
            Hold(isOnTurret ? TurretSlot.Instances[1].Transform.Position : s_field);
        });
        if (isReleased)
            Later(AimTime + 0.5f, () => Game.Current.Pointers.Release());
    }

    /// <summary>Makes every skill affordable. No mana is regenerated afterwards.</summary>
    private static ResourceManager.Stat FillMana()
    {
        ResourceManager.Stat mana = ResourceManager.Instance!.Mana;
        mana.RegeneratePerSecond.Value = 0;
        mana.RawMaxValue.Value = mana.Value.Value = 1000;
        return mana;
    }

    private static void Later(float seconds, Action act) => Game.Current.Tweens.Call(ProgressManager.Instance, seconds, act).OnRealTime();

    /// <summary>Starts to aim, unless the skill is already aimed, and holds the button at a point.</summary>
    private static void Hold(Vector3 point)
    {
        if (!AbilityManager.Instance!.SlotsBlocker.IsActive)
            AbilityManager.Instance.SkillButtonClicked(SkillsSlotsUI.Instance!.Slots[0]);
        Game.Current.Pointers.Move(Camera.Main!.ToScreen(point));
        Game.Current.Pointers.Press();
    }
}
