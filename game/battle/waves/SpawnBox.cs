/// <summary>A strip of ground from which enemies come. Its object gives it its place and scale.</summary>
public sealed class SpawnBox : Component
{
    public Vector3 Size { get; init; } = Vector3.One;

    public Vector3 RandomPoint()
    {
        RandomNumbers random = Game.Current.Random;
        Vector3 half = Size / 2;
        // One after the other: the order of the draws decides what a level looks like.
        float x = random.Range(-half.X, half.X);
        float y = random.Range(-half.Y, half.Y);
        float z = random.Range(-half.Z, half.Z);
        return Transform.ToWorld(new Vector3(x, y, z));
    }
}
