/// <summary>A staged battle in full swing: a hundred creatures march on a base that fires with all it has.</summary>
public class FieldScene : DeveloperScene
{
    public override IEnumerable<View> Views => [new("", (float)Rhythm.BestMoment)];

    protected override void Install(Container container) => container.Bind<Field, Field>();

    protected override void Build(Scene scene)
    {
        Cameras.Battle.Instantiate();
        Cameras.Sun.Instantiate();
        // The base keeps its distance from the corner, whatever the window's shape is.
        var middle = new Vector3((34f * Game.Current.Window.Width / Game.Current.Window.Height) - 20, GroundPlane.Height, 19.5f);
        SceneObject ground = Grounds.VioletDust.Instantiate();
        BattleScenery.Wilderness.Instantiate(ground);

        ground.Get<Ground>()!.Paving = FieldBase.PavingAt(middle);
        BattleScenery.Base.Instantiate(middle, Quaternion.Identity);
        FieldBase.Build(scene, middle);
        Muster.March(scene, middle);
        LeaveTraces();
        scene.Add("Bars", o =>
        {
            o.Add(new Canvas());
            o.AddChild("Bars", bars => bars.Add(new FieldBars { Buildings = FieldBase.BarsAt(middle) }));
        });
    }

    /// <summary>The fight has been going on for a while.</summary>
    private static void LeaveTraces()
    {
        Fires.Smoulder.Instantiate(new Vector3(42, GroundPlane.Height + 2, -19), Quaternion.Identity);
        var random = new RandomNumbers(7);
        for (int i = 0; i < 40; i++)
        {
            var position = new Vector3(random.Range(-18f, 18f), GroundPlane.Height, random.Range(-16f, 32f));
            Game.Current.Visuals.AddStain(i % 10 == 0 ? Blasts.Scorch : i % 5 == 0 ? UnitEffects.Acid : UnitEffects.Puddle, position);
        }
    }
}
