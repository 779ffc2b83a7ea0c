using static CreatureKit;

/// <summary>Enemy bases: a mound of flesh in a cage of bone, with a glowing opening.</summary>
public static class Hives
{
    private const int Mound = 0, Throat = 1, FirstEgg = 2, Eggs = 7;

    private static readonly Paint s_hide = Paint.Hex(0x5E1F36, 0.3f), s_flesh = Paint.Hex(0xA8433C, 0.35f), s_lip = Paint.Hex(0xD8705A, 0.4f);

    public static Rig Living => field ??= MakeLiving();

    /// <summary>Animation of the mound and its eggs.</summary>
    public static StateMachine Life => field ??= new StateMachine(new AnimationState(new AnimationClip("breathe", 2.4f, Breathe)) { IsLoop = true, When = [] });

    /// <summary>Burnt remains in a broken cage.</summary>
    public static Mesh Burst => field ??= Skin(s_hide, b =>
    {
        b.Roots();
        b.Tower(12, new(0, 0, 0, 6.2f, 6.2f, s_hide), new(0, 1.6f, 0, 5.6f, 5.6f, s_flesh), new(0, 2.4f, 0, 4.6f, 4.6f, s_hide), new(0, 0.5f, 0, 3.4f, 3.4f, Cloth),
            new(0, 0.4f, 0, 0, 0, EmberDim));
        b.Fill = BoneDark;
        b.Around(6, () => b.Spike(new(0, 0.6f, 5.8f), new(0.6f, 3.6f, 8.6f), 0.8f, Bone, 5));
    }).Alone(2, 0.6f);

    private static Rig MakeLiving()
    {
        var rig = new Rig { Height = 12, Footprint = 8, ShadeReach = 3.2f };
        rig.Add(Skin(s_hide, b =>
        {
            b.Roots();
            b.Tower(12, new(0, 0, 0, 6.2f, 6.2f, s_hide), new(0, 2, 0, 6, 6, s_flesh), new(0, 3, 0, 5, 5, s_hide), new(0, 4.8f, 0, 4.7f, 4.7f, s_flesh),
                new(0, 5.8f, 0, 3.6f, 3.6f, s_hide), new(0, 6, 0, 0, 0, s_hide));
            b.Around(6, () =>
            {
                b.Fill = BoneDark;
                b.Limb(new(0, 0.4f, 6), new(0, 5.6f, 6.6f), 0.95f, 0.7f, 6, Bone);
                b.Fill = Bone;
                b.Limb(new(0, 5.6f, 6.6f), new(0, 9.4f, 5.4f), 0.72f, 0.45f, 6);
                b.Spike(new(0, 9.3f, 5.45f), new(0, 12, 3.6f), 0.46f, sides: 6);
                b.Spike(new(0, 5.4f, 6.8f), new(0, 6.4f, 9), 0.42f);
            });
        }), -1, 0, 0, 0);
        rig.Add(Skin(s_flesh, b =>
        {
            b.Tower(12, new(0, 0, 0, 3.4f, 3.4f, s_hide), new(0, 1.6f, 0, 3.5f, 3.5f, s_flesh), new(0, 3, 0, 3.1f, 3.1f, s_lip), new(0, 3.2f, 0, 2.5f, 2.5f, s_lip),
                new(0, 2.2f, 0, 2, 2, EmberDim), new(0, 1.6f, 0, 1.1f, 1.1f, Ember), new(0, 1.5f, 0, 0, 0, Eye));
            b.Fill = Bone;
            b.Around(9, () => b.Spike(new(0, 3, 2.7f), new(0, 4, 1.5f), 0.34f));
        }), Mound, 0, 5.4f, 0);
        Shape egg = Soft(EmberDim, b =>
        {
            b.Ball(new(0, 1.2f, 0), new(1.15f, 1.45f, 1.15f), 8, 5, s_hide);
            b.Fill = s_hide;
            b.Around(4, () => b.Spike(new(0, 0.2f, 0.95f), new(0, 2.1f, 1.05f), 0.45f, s_flesh));
        });
        for (int i = 0; i < Eggs; i++)
        {
            (float sin, float cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / Eggs);
            rig.Add(egg, Mound, sin * (7.2f + (i % 2)), 0, cos * (7.2f + (i % 2)));
        }
        return rig;
    }

    private static void Roots(this MeshBuilder b)
    {
        b.Fill = s_hide;
        for (int i = 0; i < 11; i++)
        {
            float bend = MathF.Sin(i * 2.7f), length = 11 + (2 * MathF.Cos(i * 4.1f));
            b.Turned(i * 360f / 11, () =>
            {
                b.Limb(new(0, 0.5f, 5), new(bend, 0.1f, 8.6f), 1.2f, 0.65f, 6, s_flesh);
                b.Spike(new(bend, 0.1f, 8.4f), new(-bend, 0, length), 0.66f, s_flesh, 6);
            });
        }
    }

    private static void Breathe(Pose pose, float time, float own)
    {
        pose.Size[Throat] = 1 + (0.08f * MathF.Sin(time * MathF.Tau));
        for (int i = 0; i < Eggs; i++)
            pose.Size[FirstEgg + i] = 0.9f + (0.1f * (i % 3)) + (0.1f * MathF.Sin(((2 * time) + (i * 0.37f)) * MathF.Tau));
    }
}
