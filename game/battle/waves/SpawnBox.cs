/// <summary>Area where enemies spawn. Position and scale come from its object.</summary>
public sealed class SpawnBox : Component
{
    public Vector3 Size { get; init; } = Vector3.One;

    /// <summary>Creates the boxes outside the visible ground: "TopSpawn" and "BotSpawn" along the left halves of the upper and lower edge, "MidSpawn" along the left edge.</summary>
    /// <param name="template">Box of 1 × 1.</param>
    /// <param name="inset">Share of the length by which "MidSpawn" is shorter, and by which it and "BotSpawn" are moved away from the base.</param>
    public static SpawnBox[] CreateAll(Template template, float inset = 0)
    {
        ScreenManager screen = ScreenManager.Instance!;
        float top = Vector3.Distance(screen.TopLeft(), screen.TopMid()), left = Vector3.Distance(screen.TopLeft(), screen.BotLeft());
        float bottom = Vector3.Distance(screen.BotLeft(), screen.BotMid());
        return
        [
            Create("TopSpawn", ((screen.TopLeft() + screen.TopMid()) / 2) + new Vector3(0, 0, 5), new Vector3(top, 1, 1)),
            Create("MidSpawn", screen.LeftMid() + new Vector3(-5, 0, -left * inset), new Vector3(1, 1, left * (1 - inset))),
            Create("BotSpawn", ((screen.BotLeft() + screen.BotMid()) / 2) + new Vector3(-bottom * inset, 0, -10), new Vector3(bottom, 1, 1)),
        ];

        SpawnBox Create(string name, Vector3 center, Vector3 scale)
        {
            SceneObject box = template.Instantiate(center, Quaternion.Identity);
            box.Name = name;
            box.Transform.LocalScale = scale;
            return box.Get<SpawnBox>()!;
        }
    }

    public Vector3 RandomPoint()
    {
        RandomNumbers random = Game.Current.Random;
        Vector3 half = Size / 2;
        // The order of these calls decides the layout of every level.
        float x = random.Range(-half.X, half.X);
        float y = random.Range(-half.Y, half.Y);
        float z = random.Range(-half.Z, half.Z);
        return Transform.ToWorld(new Vector3(x, y, z));
    }
}
