/// <summary>The models of all base extensions and of an empty slot, and three extensions in a real battle.</summary>
public sealed class ExtensionsScene : DeveloperScene
{
    private const float HalfHeight = 15;

    public override IEnumerable<View> Views => [new View("modules", 1, ShowModules), new View("battle", 8, StartBattle), new View("explosions", 8, StartLostBattle)];

    protected override void Build(Scene scene)
    {
        ManagersStarter.All.Instantiate();
        Showroom.Furnish(scene, HalfHeight);
    }

    private static void StartBattle()
    {
        foreach (ShopBaseExtension item in ProgressManager.Instance.PrefabsProvider.BaseExtensions)
            Loadout.Equip(item, slot: item.Id % 3);
        Battles.Start().Forget();
        Game.Current.Tweens.Call(ProgressManager.Instance, 5, () =>
        {
            Camera.Main!.HalfHeight = HalfHeight;
            Camera.Main.Transform.Position += new Vector3(30, 0, 18);
        }).OnRealTime();
    }

    private static void StartLostBattle()
    {
        StartBattle();
        Game.Current.Tweens.Call(ProgressManager.Instance, 7.4f, () => MainBuilding.Instance!.Kill()).OnRealTime();
    }

    private static void ShowModules()
    {
        Rig?[] rigs =
        [
            ModuleModels.ArmourBelt, ModuleModels.BarrelCooler, ModuleModels.DomeAmplifier, ModuleModels.ManaCell, ModuleModels.TurretPlating, ModuleModels.FireControl,
            ModuleModels.RangeFinder, ModuleModels.ManaSaver, ModuleModels.WarheadBay, ModuleModels.CoolantLoop, ModuleModels.ScrapCollector, null,
        ];
        for (int i = 0; i < rigs.Length; i++)
        {
            Rig? rig = rigs[i];
            Game.Current.Scenes.Active.Add("Module", o =>
            {
                o.Transform.Position = ModelSheet.At(((i % 6) - 2.5f) * 8.4f, i < 6 ? 5 : -7);
                o.Transform.Rotation = Rotations.FromAngles(0, 230, 0);
                if (rig is not null)
                    o.Add(new RigModel { Rig = rig });
                else
                    o.Add(new MeshModel { Mesh = BaseModels.ExtensionPad });
            });
        }
    }
}
