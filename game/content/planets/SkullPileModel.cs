using static CreatureKit;

/// <summary>Remains of a boss: a heap of bones with skulls, which shake when clicked.</summary>
public static class SkullPileModel
{
    private const float Length = 0.7f;

    /// <summary>Position, yaw in degrees, and size of each skull.</summary>
    private static readonly (Vector3 Position, float Yaw, float Size)[] s_skulls =
    [
        (new(0, 3.3f, 0), -150, 1.35f), (new(-4.4f, 0.9f, -2.4f), -120, 1), (new(4.2f, 0.8f, -2.8f), 165, 1.05f), (new(1, 0.9f, -5), -170, 0.85f),
        (new(-3, 1, 3.6f), -80, 0.9f), (new(4.2f, 0.9f, 3), 110, 0.9f),
    ];

    public static Rig Rig => field ??= Make();

    /// <summary>Each shake raises an event at its end.</summary>
    public static StateMachine Shaking => field ??= new StateMachine(
    [
        new AnimationState(new AnimationClip("rest", 1, (_, _, _) => { })) { When = [] },
        .. Enumerable.Range(1, SkullsPile.Shakes).Select(number =>
            new AnimationState(new AnimationClip($"skull_shake_0{number}", Length, (pose, time, _) => Shake(pose, time, number), (1, "end"))) { Fade = 0 }),
    ]);

    private static Rig Make()
    {
        var rig = new Rig { Height = 8, Footprint = 7, ShadeReach = 2.5f, ShadeStrength = 0.7f };
        rig.Add(Skin(BoneDark, b =>
        {
            b.Seed(5);
            b.Ball(new(0, 0, 0), new(6.4f, 2.6f, 6), 10, 5, Cloth, 0.2f);
            for (int i = 0; i < 22; i++)
            {
                float angle = i * 2.4f, away = 2 + (4.4f * (i % 5 / 4f)), height = 2.6f * (1 - (away / 8));
                var from = new Vector3(MathF.Sin(angle) * away, height, MathF.Cos(angle) * away);
                var along = new Vector3(MathF.Cos(angle * 1.7f), 0.25f * MathF.Sin(i), MathF.Sin(angle * 1.7f)) * 1.7f;
                b.Fill = i % 3 == 0 ? Bone : BoneDark;
                b.Limb(from - along, from + along, 0.34f, 0.26f, 5);
                b.Ball(from + along, new Vector3(0.46f), 5, 3);
            }
        }), -1, 0, 0, 0);
        Shape skull = Scenery.MakeSkull();
        foreach ((Vector3 position, float yaw, float size) in s_skulls)
            rig.Add(new Part(skull, 0, position) { Rest = Rotations.FromAngles(0, yaw, 0), Size = size });
        return rig;
    }

    /// <summary>Moves all skulls. The one with the given number moves most.</summary>
    private static void Shake(Pose pose, float time, int number)
    {
        for (int i = 0; i < s_skulls.Length; i++)
        {
            float strength = (i == number ? 1 : 0.35f) * (1 - time) * (1 - time), swing = time * (22 + (5 * number)) + i;
            pose.Shift[i + 1] = new Vector3(0, strength * 1.6f * MathF.Abs(MathF.Sin(time * 12)), 0);
            pose.Set(i + 1, strength * 16 * MathF.Sin(swing), strength * 12 * MathF.Cos(swing), strength * 14 * MathF.Sin(swing * 0.8f));
        }
    }
}
