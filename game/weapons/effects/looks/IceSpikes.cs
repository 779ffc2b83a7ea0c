/// <summary>Ice that shoots out of the ground and sinks back.</summary>
public abstract class IceSpikes : Visual
{
    /// <summary>The part of a spike's life in which it rises.</summary>
    private const float Rising = 0.12f;

    /// <summary>One unit high.</summary>
    public required Mesh Spike { get; init; }

    private double _start;

    /// <summary>Seconds since it was shown.</summary>
    protected float Age => (float)(Clock.Now - _start);

    protected override void OnShown()
    {
        base.OnShown();
        _start = Clock.Now;
    }

    /// <summary>How much of a spike is out of the ground, when this part of its life is over.</summary>
    protected static float Grown(float past) => Math.Clamp(past < Rising ? past / Rising : (1 - past) / (1 - Rising), 0, 1);

    /// <summary>From -1 to 1, and always the same for the same number.</summary>
    protected static float Vary(int number) => ((uint)(number * number * 747796405) * 2891336453u >> 16) / 32768f - 1;

    /// <param name="list">Where it is to be seen.</param>
    /// <param name="foot">Where it stands, at whatever height.</param>
    /// <param name="lean">Level: the longer, the more it leans that way.</param>
    /// <param name="height">Of a middling one.</param>
    /// <param name="number">Tells it from its neighbours.</param>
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
