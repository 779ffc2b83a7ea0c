/// <summary>300 balls fly out in a fan and go back to their pool after two seconds. The next volley makes no new ones.</summary>
public sealed class PoolsScene : DeveloperScene
{
    private const int Directions = 25;
    private const int Rows = 12;
    private const int Volley = Directions * Rows;
    private const float FlightTime = 2;

    private static readonly Shape s_cannon = new(Paint.Hex(0x4B6A94), 50, solid =>
    {
        solid.Box(new(0, 0.5f, 0), new(3, 1, 3), 0.2f);
        solid.Fill = Paint.Hex(0xE0A040, gloss: 0.4f);
        solid.Limb(new(0, 1, 0), new(0, 3, 1.6f), 0.9f, 0.7f, 10);
    });

    private Label _label = null!;

    private static ObjectPool Pool => ObjectPools.Pools[Ball.Kind];

    public override IEnumerable<View> Views => [new View(Seconds: 0.9f, Arrange: Fire)];

    public override IEnumerator<Wait> Steps()
    {
        Fire();
        Check(_label.Text == "made 300, waiting 0", $"All balls fly, but it reads \"{_label.Text}\".");
        yield return Wait.Seconds(FlightTime + 0.1f);
        Check(Pool.ReleasedInstancesCount == Volley, $"{Pool.ReleasedInstancesCount} of {Volley} balls are back.");
        Fire();
        Check(_label.Text == "made 300, waiting 0", $"The second volley needs no new balls, but it reads \"{_label.Text}\".");

        yield return Wait.Seconds(FlightTime / 2);
        Game.Current.Scenes.Load(Template);
        yield return Wait.NextFrame;
        yield return Wait.NextFrame;
        SceneObject[] all = [.. Game.Current.Scenes.Active.Roots.Concat(Game.Current.Scenes.Persistent.Roots).SelectMany(root => root.AllInChildren<Component>(withInactive: true)).Select(c => c.Object)];
        Check(all.All(o => o.Get<Ball>() is null), "No ball outlives its scene.");
        Check(all.All(o => !o.Name.StartsWith("pool-", StringComparison.Ordinal)), "No pool outlives its scene.");
        Check(ObjectPools.Pools.Count == 0, "The list of pools is empty.");
        Fire();
        Check(Pool.CreatedInstancesCount == Volley, "The next volley makes new balls.");
    }

    protected override void Build(Scene scene)
    {
        Showroom.Furnish(scene, halfHeight: 17, middle: new(0, 0, 13), pitch: 50);
        scene.Add("Cannon", o => o.Add(new MeshModel { Mesh = s_cannon.Mesh }));
        scene.Add("Interface", o => _label = o.Add(new Canvas()).Label("", Theme.Title, Side.Top).Wide(Side.Top, 40, 80));
    }

    private void Fire()
    {
        for (int i = 0; i < Volley; i++)
        {
            (int row, int direction) = Math.DivRem(i, Directions);
            Quaternion aim = Rotations.FromAngles(-50, (direction - (Directions / 2)) * 5, 0);
            SceneObject ball = ObjectPools.WithInit(Ball.Kind).WithPosition(new(0, 3, 1.6f)).WithAutoReturn(FlightTime).GetOrCreate();
            ball.Get<Ball>()!.Velocity = Vector3.Transform(Vector3.UnitZ, aim) * (12 + (row * 1.4f));
            ball.Get<MeshModel>()!.Appearance = Appearance.Tinted(Color.Mix(Color.Rgb(0xFF8A3D), Color.Rgb(0x4FB4FF), row / (Rows - 1f)));
        }
        _label.Text = $"made {Pool.CreatedInstancesCount}, waiting {Pool.ReleasedInstancesCount}";
    }
}
