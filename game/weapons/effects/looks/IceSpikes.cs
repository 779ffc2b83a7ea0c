/// <summary>Ice spikes that rise from the ground and sink back.</summary>
public abstract class IceSpikes : Visual
{
    /// <summary>Share of a spike's lifetime in which it rises.</summary>
    private const float Rising = 0.12f;

    /// <summary>Mesh with a height of 1.</summary>
    public required Mesh Spike { get; init; }

    private double _start;

    /// <summary>Seconds since the object was enabled.</summary>
    protected float Age => (float)(Clock.Now - _start);

    protected override void OnShown()
    {
        base.OnShown();
        _start = Clock.Now;
    }

    /// <summary>Returns the visible share of a spike at a given share of its lifetime, both from 0 to 1.</summary>
    protected static float Grown(float past) => Math.Clamp(past < Rising ? past / Rising : (1 - past) / (1 - Rising), 0, 1);

    /// <summary>Returns a pseudo-random value from -1 to 1 that depends only on the number.</summary>
    protected static float Vary(int number) => ((uint)(number * number * 747796405) * 2891336453u >> 16) / 32768f - 1;

    /// <param name="list">List to draw into.</param>
    /// <param name="foot">Position on the ground. The height is ignored.</param>
    /// <param name="lean">Horizontal vector: direction and amount of the tilt.</param>
    /// <param name="height">Height before the random variation.</param>
    /// <param name="number">Index of the spike, for random variation.</param>
    protected void DrawSpike(IDrawList list, Vector3 foot, Vector3 lean, float height, int number)
    {
        if (height < 0.05f)
            return;
        Quaternion turn = Rotations.FromTo(Vector3.UnitY, Vector3.UnitY + lean) * Rotations.FromAngles(12 * Vary(number + 1), 180 * Vary(number + 2), 0);
        Matrix4x4 matrix = Matrix4x4.CreateScale(height * (1 + (0.3f * Vary(number)))) * Matrix4x4.CreateFromQuaternion(turn);
        matrix.Translation = foot.WithY(Game.Current.Visuals.GroundHeight);
        list.Add(Spike, matrix, Appearance);
    }
}
