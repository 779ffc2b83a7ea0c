namespace Engine.Tests.Render;

public sealed class CameraTests
{
    /// <summary>Cases: the camera of the battle, and a rotated, nearer one in a window of another size.</summary>
    [Theory]
    [InlineData(0, 55, 34, 1280, 720)]
    [InlineData(40, 35, 12, 1024, 768)]
    public void Screen_and_ground_positions_convert_back_and_forth(float yaw, float pitch, float halfHeight, int width, int height)
    {
        using var game = new HeadlessGame();
        game.Window.Resize(width, height);
        Camera camera = Add(game, yaw, pitch, halfHeight);

        foreach (Vector2 pixel in (Vector2[])[new(width / 2f, height / 2f), new(0, 0), new(width, 10), new(77, height)])
        {
            Vector3 ground = camera.ToGround(pixel, 10.5f);
            Assert.Equal(10.5f, ground.Y, 0.001f);
            Assert.Equal(0, Vector2.Distance(pixel, camera.ToScreen(ground)), 0.05f);
        }
        Assert.Equal(0, Vector3.Distance(new(0, 10.5f, 0), camera.ToGround(new(width / 2f, height / 2f), 10.5f)), 0.01f);
    }

    [Fact]
    public void The_battle_shows_60_units_to_the_right_and_41_ahead()
    {
        using var game = new HeadlessGame();
        Vector3 corner = Add(game, yaw: 0, pitch: 55, halfHeight: 34).ToGround(new(1920, 1080), 10.5f);
        Assert.Equal(60.4f, corner.X, 0.1f);
        Assert.Equal(41.5f, corner.Z, 0.1f);
    }

    private static Camera Add(HeadlessGame game, float yaw, float pitch, float halfHeight)
    {
        SceneObject holder = game.Scenes.Active.Add("Camera", o =>
        {
            o.Transform.Rotation = Quaternion.CreateFromYawPitchRoll(yaw * MathF.PI / 180, pitch * MathF.PI / 180, 0);
            o.Transform.Position = new Vector3(0, 10.5f, 0) - (o.Transform.Forward * 120);
            o.Add(new Camera { HalfHeight = halfHeight });
        });
        Assert.Same(Camera.Main, holder.Get<Camera>());
        return Camera.Main!;
    }
}
