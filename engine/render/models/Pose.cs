namespace Engine.Render.Models;

/// <summary>Rotation, offset and scale of a model's parts, relative to the rest pose.</summary>
public sealed class Pose
{
    /// <summary>Max number of parts of a model.</summary>
    public const int MaxParts = 32;

    private const float Radian = MathF.PI / 180;

    public Pose() => Reset();

    public Pose(Pose other) => Mix(other, other, 0);

    public Quaternion[] Turn { get; } = new Quaternion[MaxParts];
    public Vector3[] Shift { get; } = new Vector3[MaxParts];

    /// <summary>Scale of each part. 0 hides it.</summary>
    public float[] Size { get; } = new float[MaxParts];

    public void Reset()
    {
        Array.Fill(Turn, Quaternion.Identity);
        Array.Clear(Shift);
        Array.Fill(Size, 1);
    }

    /// <param name="part">Index of the part.</param>
    /// <param name="pitch">Degrees. Positive bends forward and down.</param>
    /// <param name="yaw">Degrees. Positive turns right, clockwise from above.</param>
    /// <param name="roll">Degrees. Positive lifts the right side.</param>
    public void Set(int part, float pitch, float yaw = 0, float roll = 0)
    {
        if (yaw == 0 && roll == 0)
        {
            (float sine, float cosine) = MathF.SinCos(pitch * (Radian / 2));
            Turn[part] = new Quaternion(sine, 0, 0, cosine);
        }
        else
        {
            Turn[part] = Quaternion.CreateFromYawPitchRoll(yaw * Radian, pitch * Radian, roll * Radian);
        }
    }

    /// <summary>Sets the same rotation for a right part, and mirrored for the left one.</summary>
    public void Both(int right, int left, float pitch, float yaw = 0, float roll = 0)
    {
        Set(right, pitch, yaw, roll);
        Set(left, pitch, -yaw, -roll);
    }

    /// <summary>Returns a copy with some changes.</summary>
    public Pose With(Action<Pose> change)
    {
        var pose = new Pose(this);
        change(pose);
        return pose;
    }

    /// <summary>Interpolates between two poses. The first may be this pose itself.</summary>
    public void Mix(Pose from, Pose to, float amount)
    {
        for (int i = 0; i < MaxParts; i++)
        {
            Turn[i] = amount <= 0 ? from.Turn[i] : amount >= 1 ? to.Turn[i] : Quaternion.Slerp(from.Turn[i], to.Turn[i], amount);
            Shift[i] = Vector3.Lerp(from.Shift[i], to.Shift[i], amount);
            Size[i] = float.Lerp(from.Size[i], to.Size[i], amount);
        }
    }
}
