namespace Engine.Tests.Input;

public sealed class SceneTargetsTests
{
    private sealed class Clicked : Component, IPointerClick
    {
        public int Count { get; private set; }

        public void OnPointerClick(PointerEvent pointer) => Count++;
    }

    [Fact]
    public void A_click_reaches_the_nearest_object_with_a_handler()
    {
        using var game = new HeadlessGame();
        game.Window.Resize(1000, 500);
        Scene scene = game.Scenes.Active;
        scene.Add("camera", o =>
        {
            o.Transform.Position = new(0, 0, -50);
            o.Add(new Camera { HalfHeight = 25 });
        });
        Add("deaf, in front", -10, new SphereCollider { Radius = 9 });
        SceneObject near = Add("near", 0, new BoxCollider { Size = new(10, 10, 1), IsTrigger = true });
        SceneObject far = Add("far", 10, new BoxCollider { Size = new(90, 90, 1) });
        near.Transform.Position += new Vector3(0, 3, 0);
        near.Add(new Clicked());
        far.Add(new Clicked());

        Click(500 + 40, 250 + 40);          // 10 pixels per unit: 4 units right of the middle and 4 up
        Click(500 + 40, 250 - 40);
        near.Components[1].IsEnabled = false;
        Click(500, 250);
        Assert.Equal((1, 2), (near.Get<Clicked>()!.Count, far.Get<Clicked>()!.Count));

        SceneObject Add(string name, float z, Collider collider) => scene.Add(name, o =>
        {
            o.Transform.Position = new(0, 0, z);
            o.Add(collider);
        });

        void Click(float x, float y)
        {
            game.Pointers.Move(new Vector2(x, y));
            game.Pointers.Press();
            game.Pointers.Release();
            game.RunFrames();
        }
    }
}
