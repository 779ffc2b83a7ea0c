/// <summary>Everything that the interface is made of, on one sheet, and a window over it.</summary>
public sealed class InterfaceScene : DeveloperScene
{
    private SceneObject _root = null!;

    public override IEnumerable<View> Views => [new View("sheet"), new View("window", Arrange: () => SampleWindow.Open(_root))];

    protected override void Build(Scene scene) => _root = scene.Add("Interface", root =>
    {
        root.Add(new Canvas());
        root.Panel(new BoxStyle(Color.Rgb(0x17243A), Color.Rgb(0x0B1322), 0));
        SampleSheet.Build(root, () => SampleWindow.Open(root));
    });
}
