namespace Tests;

/// <summary>Without a window nobody asks the visuals what they show. This does, so that one that fails at it fails a test.</summary>
public sealed class Glance : IDrawList
{
    public Vector3 Up => Vector3.UnitY;
    public Vector3 Right => Vector3.UnitX;

    /// <summary>Plays so many frames, and looks at every tenth.</summary>
    public static void During(HeadlessGame game, int frames)
    {
        for (int frame = 0; frame < frames; frame++)
        {
            game.RunFrames();
            if (frame % 10 == 0)
                game.Visuals.Draw(new Glance());
        }
    }

    public void Add(Mesh mesh, in Matrix4x4 world, in Appearance appearance) => Assert.True(float.IsFinite(world.GetDeterminant()), "A solid stands nowhere.");

    public void Add(SpriteLayer layer, in Sprite sprite) { }
}
