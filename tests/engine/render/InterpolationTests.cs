namespace Engine.Tests.Render;

public sealed class InterpolationTests
{
    private sealed class Runner : Component
    {
        public float Stride { get; set; } = 1;

        protected override void OnPhysicsStep() => Transform.Position += Vector3.UnitX * Stride;
    }

    [Fact]
    public void Movement_in_steps_is_interpolated_and_a_teleport_is_not()
    {
        using var game = new HeadlessGame();
        SceneObject runner = game.Scenes.Active.Add("runner", o =>
        {
            o.Transform.IsInterpolated = true;
            o.Add(new Runner());
            o.AddChild("rider", rider => rider.Transform.LocalPosition = Vector3.UnitY);
        });
        Transform rider = runner.Children[0].Transform;

        for (int i = 0; i < 10; i++)
            game.RunFrame(0.025f);                  // 12.5 physics steps
        Assert.Equal(12, runner.Transform.Position.X);
        Assert.Equal(11.5f, rider.RenderPosition.X, 0.001f);
        Assert.Equal(rider.RenderPosition, rider.RenderMatrix.Translation);

        runner.Get<Runner>()!.Stride = 6;
        game.RunFrame(0.02f);
        Assert.Equal(18, rider.RenderPosition.X);           // more than 5 units in one step are a teleport
        runner.Transform.Position = new Vector3(13, 0, 0);
        Assert.Equal(13, rider.RenderPosition.X);
    }
}
