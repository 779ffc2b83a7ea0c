/// <summary>Test shots of all turrets at a dummy, as in the town.</summary>
public sealed class TownTestShotsScene : DeveloperScene
{
    private const float Aftermath = 12;

    private Enemy _dummy = null!;
    private TurretSlot _slot = null!;
    private Routine? _parade;

    public override IEnumerable<View> Views => [new View(Seconds: 0.35f)];

    public override IEnumerator<Wait> Steps()
    {
        _parade!.Stop();
        yield return Wait.Seconds(Aftermath);
        foreach (ShopWeapon form in TurretRange.AllForms)
        {
            Gun gun = Show(form);
            yield return Wait.Seconds(0.1f);
            SceneObject[] before = [.. TurretRange.ActiveRoots];
            gun.PreviewShot(_dummy);
            bool isHeard = false;
            for (float time = 0; time < Aftermath; time += Game.Current.Clock.Delta)
            {
                isHeard |= Game.Current.Voices.PlayingCount > 0;
                yield return Wait.NextFrame;
            }
            Check(isHeard, $"The test shot of the {form.ItemName} is heard.");
            Check(Game.Current.Voices.PlayingCount == 0, $"The {form.ItemName} falls silent again.");
            Check(!TurretRange.ActiveRoots.Except(before).Any(), $"Of the shot of the {form.ItemName} is left: {string.Join(", ", TurretRange.ActiveRoots.Except(before))}.");
            Check(_dummy.IsAlive && _dummy.Lost() == 0, $"The {form.ItemName} does the dummy no harm.");
        }
    }

    protected override void Build(Scene scene)
    {
        ManagersStarter.All.Instantiate();
        GameScenes.BuildStage(scene);
        Grounds.VioletDust.Instantiate();
        scene.Add("Town", o => o.Add(new FirstFrameCall(() =>
        {
            _dummy = Zombies.Dummy.Instantiate(Battlefield.At(0, 0), Quaternion.Identity).Get<Enemy>()!;
            _slot = BaseGroups.Slot.Instantiate(Battlefield.At(24, 20), Quaternion.Identity).Get<TurretSlot>()!;
            _parade = _slot.StartRoutine(Parade());
        })));
    }

    private IEnumerator<Wait> Parade()
    {
        foreach (ShopWeapon form in TurretRange.AllForms)
        {
            Gun gun = Show(form);
            yield return Wait.Seconds(0.1f);
            gun.PreviewShot(_dummy);
            yield return Wait.Seconds(3);
        }
    }

    private Gun Show(ShopWeapon form)
    {
        _slot.SetTurret(form.ShopData.PrefabsReferences[0]);
        _slot.GunInSlot()!.SetShopWeapon();
        return _slot.GunInSlot()!;
    }
}
