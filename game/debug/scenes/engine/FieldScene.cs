using Engine.UI;

/// <summary>A staged battle in full swing: a hundred creatures march on a base that fires with all it has.</summary>
public sealed class FieldScene : DeveloperScene
{
    public override IEnumerable<View> Views => [new("", (float)Rhythm.BestMoment)];

    protected override void Install(Container container) => container.Bind<Field, Field>();

    protected override void Build(Scene scene)
    {
        Cameras.Battle.Instantiate();
        Cameras.Sun.Instantiate();
        SceneObject ground = Grounds.VioletDust.Instantiate();
        BattleScenery.Wilderness.Instantiate(ground);

        var middle = new Vector3(40.4f, Grounds.Height, 19.5f);
        BattleScenery.Base.Instantiate(middle, Quaternion.Identity);
        Muster.March(scene, middle);
        scene.Add("Bars", o =>
        {
            o.Add(new Canvas());
            o.AddChild("Bars", bars => bars.Add(new FieldBars { Buildings = [(middle + new Vector3(0, 13.2f, 0), 9, 0.82f)] }));
        });
    }
}
