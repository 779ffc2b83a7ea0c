/// <summary>Parts of the interface that stand in the scene: they keep their place when the camera moves, and can be clicked.</summary>
public sealed class SignsScene : DeveloperScene
{
    private readonly List<string> _clicked = [];

    public override IEnumerable<View> Views => [new View("far"), new View("near", Arrange: () => Camera.Main!.HalfHeight = 10)];

    public override IEnumerator<Wait> Steps()
    {
        Camera camera = Camera.Main!;
        foreach (float halfHeight in new[] { 34f, 10f })
        {
            camera.HalfHeight = halfHeight;
            yield return Wait.NextFrame;
            Game.Current.Pointers.Move(camera.ToScreen(new Vector3(8, 9, 0)) + new Vector2(20 * 34 / halfHeight, 0));
            Game.Current.Pointers.Press();
            Game.Current.Pointers.Release();
            yield return Wait.NextFrame;
            yield return Wait.NextFrame;
        }
        Check(_clicked is ["Cannon", "Cannon"], "The sign is hit where it is seen, from far and from near.");
    }

    protected override void Build(Scene scene)
    {
        Showroom.Furnish(scene);
        AddTurret(scene, "Crossbow", Turrets.Crossbows[0], -8);
        AddTurret(scene, "Cannon", Turrets.Cannons[1], 8);
    }

    private void AddTurret(Scene scene, string name, GunModel model, float x) => scene.Add(name, o =>
    {
        o.Transform.Position = new Vector3(x, 0, 0);
        model.AddTo(o);
        o.AddChild("Sign", sign =>
        {
            sign.Transform.LocalPosition = new Vector3(0, 9, 0);
            sign.Transform.LocalScale = new Vector3(0.045f);
            sign.Sized(260, 64);
            sign.Add(new Canvas { IsInWorld = true });
            sign.Button($"{name} <sprite=0>120", () => _clicked.Add(name), ButtonStyle.Secondary).Object.GetInChildren<Label>()!.Pictures = [Icons.Gold];
        });
    });
}
