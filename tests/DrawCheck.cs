namespace Tests;

/// <summary>Receives what a game without a window would draw, so that an exception in a visual component fails the test.</summary>
public sealed class DrawCheck : IDrawList
{
    public Vector3 Up => Vector3.UnitY;
    public Vector3 Right => Vector3.UnitX;

    /// <summary>Centres of all sprites, in the order of drawing.</summary>
    public List<Vector3> Sprites { get; } = [];

    /// <summary>Runs frames, and draws every tenth.</summary>
    public static void Run(HeadlessGame game, int frames)
    {
        for (int frame = 0; frame < frames; frame++)
        {
            game.RunFrames();
            if (frame % 10 == 0)
                game.Visuals.Draw(new DrawCheck());
        }
    }

    public void Add(Mesh mesh, in Matrix4x4 world, in Appearance appearance) => Assert.True(float.IsFinite(world.GetDeterminant()), "The transform of a mesh is not finite.");

    public void Add(SpriteLayer layer, in Sprite sprite) => Sprites.Add(sprite.Center);
}
