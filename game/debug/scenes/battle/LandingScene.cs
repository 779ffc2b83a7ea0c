/// <summary>The main building lands, opens its door, and is destroyed.</summary>
public sealed class LandingScene : DeveloperScene
{
    private static MainBuilding Building => MainBuilding.Instance!;

    public override IEnumerable<View> Views =>
    [
        new View("braking", 1.3f), new View("dust", 2.5f), new View("landed", 4.5f),
        new View("smoking", 7, () => HurtLater(0.3f)), new View("burning", 7, () => HurtLater(0.8f)),
        new View("falling", 4.35f, () => HurtLater(1)), new View("ruin", 9, () => HurtLater(1)),
    ];

    public override IEnumerator<Wait> Steps()
    {
        MainGun gun = Building.mainGun!;
        yield return Wait.Seconds(0.2f);
        Check(gun.Position.Y > GroundPlane.Height + 40 && gun.disabled, "The building starts high above the ground, with a disabled gun.");
        yield return Wait.Seconds(2.8f);
        Check(gun.Position.Y < GroundPlane.Height + 3 && gun.disabled, "After the landing the gun is disabled until the door is open.");
        yield return Wait.Seconds(0.7f);
        Check(!gun.disabled && Building.Object.GetInChildren<MainBuildingDoor>()!.isDoorOpen(), "The gun is enabled when the door is open.");

        Game.Current.Scenes.Load(new SceneTemplate(Name, BuildField));
        yield return Wait.Seconds(0.2f);
        gun = Building.mainGun!;
        Check(gun.Position.Y < GroundPlane.Height + 3 && !gun.disabled, "The building lands only in the first battle.");

        IReadOnlyList<SceneObject> smokes = Building.Object.Get<StructureDamage>()!.damageEffects;
        for (int quarters = 1; quarters <= 3; quarters++)
        {
            Hurt(0.25f);
            Check(smokes.Count(smoke => smoke.IsActive) == quarters, $"With {quarters} quarters of its health lost, the building shows as many smoke effects.");
        }

        Transform camera = Camera.Main!.Transform;
        Hurt(0.25f);
        yield return Wait.Seconds(0.5f);
        Check(!MainBuilding.Instance.Exists() && Game.Current.Scenes.Active.Roots.Any(root => root.Get<WreckedGun>() is not null), "The destroyed building leaves a wreck.");
        Check(camera.LocalPosition != Vector3.Zero, "The camera shakes.");
        yield return Wait.Seconds(0.25f);
        Check(camera.LocalPosition.Length() < 1e-3f, "The camera shake ends after 0.7 seconds.");
    }

    protected override void Build(Scene scene)
    {
        ManagersStarter.All.Instantiate();
        BuildField(scene);
    }

    private static void BuildField(Scene scene)
    {
        GameScenes.BuildField(scene);
        BattleScenery.Wilderness.Instantiate(Grounds.VioletDust.Instantiate());
        scene.Add("Input", BattleControls.BuildInput);
        scene.Add("Controls", BattleControls.Build);
        BaseGroups.Landing.Instantiate(Battlefield.At(40.4f, 19.5f), Rotations.FromAngles(0, PlayerBase.Yaw, 0));
    }

    private static void Hurt(float share) => Building.TakeDamage(new DamageArgs(Building.MaxHealth * share, Building.Position));

    private static void HurtLater(float share) => Game.Current.Tweens.Call(Building, 4, () => Hurt(share));
}
