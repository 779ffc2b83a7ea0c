using Engine.UI;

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
        var middle = new Vector3((34f * Game.Current.Window.Width / Game.Current.Window.Height) - 20, Grounds.Height, 19.5f);
        SceneObject ground = Grounds.VioletDust.Instantiate();
        BattleScenery.Wilderness.Instantiate(ground);

        ground.Get<Ground>()!.Paving = FieldBase.PavingAt(middle);
        BattleScenery.Base.Instantiate(middle, Quaternion.Identity);
        FieldBase.Build(scene, middle);
        Muster.March(scene, middle);
        scene.Add("Bars", o =>
        {
            o.Add(new Canvas());
            o.AddChild("Bars", bars => bars.Add(new FieldBars { Buildings = FieldBase.BarsAt(middle) }));
        });
    }
}
