/// <summary>Legs of crabs and insects, alternating right and left from front to back. Left legs are rotated right ones.</summary>
public static class SixLegs
{
    public static void Add(Rig rig, Shape leg, float width, float height, float spacing)
    {
        for (int i = 0; i < 3; i++)
        {
            rig.Add(leg, -1, width, height, (1 - i) * spacing);
            rig.Add(leg, -1, -width, height, (1 - i) * spacing);
        }
    }

    /// <summary>Walks with three feet on the ground while the other three move.</summary>
    /// <param name="pose">Pose to change.</param>
    /// <param name="angle">Angle in the cycle.</param>
    /// <param name="first">Index of the first leg.</param>
    /// <param name="swing">Swing in degrees. 0: standing.</param>
    /// <param name="lift">Angle by which the legs are raised, in degrees.</param>
    public static void Walk(Pose pose, float angle, int first, float swing, float lift)
    {
        for (int i = 0; i < 6; i++)
        {
            bool isLeft = (i & 1) == 1;
            float own = angle + (i / 2 + (isLeft ? 1 : 0)) % 2 * MathF.PI;
            pose.Set(first + i, 0, Spread(i, swing * MathF.Cos(own)), lift * MathF.Max(0, MathF.Sin(own)));
        }
        if (swing == 0)
            return;
        pose.Shift[0] = new Vector3(0, 0.08f * MathF.Sin(2 * angle), 0);
        pose.Set(0, 2 * MathF.Sin(2 * angle), 0, 3 * MathF.Sin(angle));
    }

    /// <summary>Rolls all legs by the same angle, for a falling body.</summary>
    public static void Hang(Pose pose, int first, float roll)
    {
        for (int i = 0; i < 6; i++)
            pose.Set(first + i, 0, Spread(i, 0), roll + 8 * MathF.Sin(i * 2.4f));
    }

    /// <summary>Direction of a leg: front legs point forward, rear legs back.</summary>
    private static float Spread(int leg, float swing)
    {
        float yaw = (1 - leg / 2) * -26 + swing;
        return (leg & 1) == 1 ? 180 - yaw : yaw;
    }
}
