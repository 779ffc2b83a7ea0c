/// <summary>200 dots walk about; the cell that holds the most of them is outlined.</summary>
public sealed class GridScene : DeveloperScene
{
    private const int Walkers = 200;

    private Crowd _crowd = null!;

    public override IEnumerator<Wait> Steps()
    {
        for (int i = 0; i < 300; i++)
        {
            Check(_crowd.Filed == Walkers, $"{_crowd.Filed} of {Walkers} dots are in a cell.");
            Check(_crowd.FullestCount > 1, "Some cell holds more than one dot.");
            yield return Wait.Seconds(0.1f);
        }
    }

    protected override void Build(Scene scene)
    {
        scene.Add("Crowd", o => _crowd = o.Add(new Crowd { Size = Walkers, Reach = 50 }));
        scene.Add("Map", root =>
        {
            root.Add(new Canvas());
            root.Panel(Theme.Veil);
            root.Group().Add(new CrowdMap { Crowd = _crowd });
        });
    }
}
