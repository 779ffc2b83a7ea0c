/// <summary>Shared two-legged body with its walk and attack animations.</summary>
public static class Biped
{
    public const int Torso = 0, Head = 1, ArmR = 2, HandR = 3, ArmL = 4, HandL = 5, ThighR = 6, ShinR = 7, ThighL = 8, ShinL = 9;

    /// <summary>Index of the first part that a creature adds to the shared ones.</summary>
    public const int First = 10;

    /// <summary>Parameters of a walk, in degrees unless noted otherwise.</summary>
    /// <param name="Swing">Swing of the legs.</param>
    /// <param name="Knee">Bend of the knees.</param>
    /// <param name="Lean">Forward lean of the body.</param>
    /// <param name="Arms">Angle of the arms. Negative values move them forward.</param>
    /// <param name="Elbow">Bend of the elbows.</param>
    /// <param name="ArmSwing">Swing of the arms.</param>
    /// <param name="Bob">Vertical movement of the body, in units.</param>
    /// <param name="Spread">Sideways angle of the arms.</param>
    /// <param name="Face">Downward angle of the face.</param>
    /// <param name="Crouch">Permanent bend of both knees.</param>
    public readonly record struct Step(float Swing, float Knee, float Lean, float Arms, float Elbow, float ArmSwing, float Bob, float Spread = 9,
        float Face = 0, float Crouch = 0);

    /// <summary>Positions of the joints.</summary>
    /// <param name="Hip">Height of the hip.</param>
    /// <param name="Neck">Relative to the hip.</param>
    /// <param name="Shoulder">Right shoulder, relative to the hip.</param>
    /// <param name="Arm">Length from shoulder to elbow.</param>
    /// <param name="Width">Half the distance between the legs.</param>
    /// <param name="Thigh">Length from hip to knee.</param>
    /// <param name="HeadSize">Scale of the head. Small creatures need a big one to be recognised in a battle.</param>
    /// <param name="HandSize">Scale of the forearms and hands.</param>
    public readonly record struct Build(float Hip, Vector3 Neck, Vector3 Shoulder, float Arm, float Width, float Thigh, float HeadSize = 1, float HandSize = 1);

    /// <summary>Adds the ten shared parts. The right arm may differ from the left one.</summary>
    public static void Assemble(Rig rig, Build build, Shape torso, Shape head, Shape arm, Shape hand, Shape thigh, Shape shin,
        Shape? rightArm = null, Shape? rightHand = null)
    {
        rig.Add(torso, -1, 0, build.Hip, 0);
        rig.Add(new Part(head, Torso, build.Neck) { Size = build.HeadSize });
        rig.Add(rightArm ?? arm, Torso, build.Shoulder.X, build.Shoulder.Y, build.Shoulder.Z);
        rig.Add(new Part(rightHand ?? hand, ArmR, new Vector3(0, -build.Arm, 0)) { Size = build.HandSize });
        rig.Add(arm, Torso, -build.Shoulder.X, build.Shoulder.Y, build.Shoulder.Z);
        rig.Add(new Part(hand, ArmL, new Vector3(0, -build.Arm, 0)) { Size = build.HandSize });
        rig.Add(thigh, -1, build.Width, build.Hip, 0);
        rig.Add(shin, ThighR, 0, -build.Thigh, 0);
        rig.Add(thigh, -1, -build.Width, build.Hip, 0);
        rig.Add(shin, ThighL, 0, -build.Thigh, 0);
    }

    /// <param name="step">Parameters of the walk.</param>
    /// <param name="more">Moves the creature's additional parts. Null: it has none.</param>
    public static Action<Pose, float, float> Walk(Step step, Action<Pose, float, float>? more = null) => (pose, angle, own) =>
    {
        pose.Walk(angle, own, step);
        more?.Invoke(pose, angle, own);
    };

    /// <summary>Animation for standing and breathing.</summary>
    public static Movement Stand(Step step, Action<Pose, float, float>? more = null) => (pose, seconds, own) =>
    {
        float breath = MathF.Sin(seconds * 2.2f + own * 6);
        pose.Walk(0, own, step with { Lean = step.Lean + 2.5f * breath, Arms = step.Arms - 3 * breath, Crouch = 10 });
        pose.Set(ThighR, -14, 0, 7);
        pose.Set(ShinR, 20);
        pose.Set(ThighL, 6, 0, -7);
        pose.Set(ShinL, 12);
        more?.Invoke(pose, seconds, own);
    };

    private static void Walk(this Pose pose, float angle, float own, in Step step)
    {
        (float sine, float cosine) = MathF.SinCos(angle);
        pose.Shift[Torso] = new Vector3(0, step.Bob * (MathF.Abs(cosine) - 0.7f), 0);
        pose.Set(Torso, step.Lean + 2 * MathF.Sin(2 * angle), 7 * sine, 5 * sine * (0.5f + own));
        pose.Set(Head, -step.Lean * 0.6f + step.Face + 4 * MathF.Cos(2 * angle), -9 * sine + (own - 0.5f) * 30, 12 * (own - 0.5f));
        pose.Set(ArmR, step.Arms + step.ArmSwing * sine, 0, step.Spread + 6 * (own - 0.5f));
        pose.Set(ArmL, step.Arms - step.ArmSwing * sine + (own - 0.5f) * 20, 0, -step.Spread - 6 * (own - 0.5f));
        pose.Set(HandR, step.Elbow + 8 * cosine);
        pose.Set(HandL, step.Elbow - 8 * cosine);
        // The leg swings forward (negative pitch) with a bent knee, and back with a straight one.
        pose.Set(ThighR, -step.Swing * sine - step.Knee * 0.35f * MathF.Max(0, cosine) - step.Crouch);
        pose.Set(ShinR, step.Knee * MathF.Max(0, cosine) + 6 + step.Crouch * 2);
        pose.Set(ThighL, step.Swing * sine - step.Knee * 0.35f * MathF.Max(0, -cosine) - step.Crouch);
        pose.Set(ShinL, step.Knee * MathF.Max(0, -cosine) + 6 + step.Crouch * 2);
    }

    // Elements of attacks.

    public static void Lean(this Pose pose, float lean, float twist = 0)
    {
        pose.Set(Torso, lean, twist);
        pose.Set(Head, -lean * 0.6f, -twist * 0.7f);
    }

    public static void Reach(this Pose pose, float pitch, float spread, float elbow)
    {
        pose.Both(ArmR, ArmL, pitch, 0, spread);
        pose.Both(HandR, HandL, elbow);
    }

    /// <summary>Moves hips and legs forward and bends the knees, right foot first.</summary>
    public static void Lunge(this Pose pose, float forward, float bend)
    {
        var shift = new Vector3(0, -0.012f * bend * MathF.Max(1, MathF.Abs(forward)), forward);
        pose.Shift[Torso] = pose.Shift[ThighR] = pose.Shift[ThighL] = shift;
        float step = forward >= 0 ? 1 : -0.5f;
        pose.Set(ThighR, -bend * (0.6f + step), 0, 6);
        pose.Set(ShinR, bend * 1.5f);
        pose.Set(ThighL, bend * 0.9f * step, 0, -6);
        pose.Set(ShinL, bend * 0.6f);
    }

    public static void Rise(this Pose pose, float height)
    {
        pose.Shift[Torso].Y += height;
        pose.Shift[ThighR].Y += height;
        pose.Shift[ThighL].Y += height;
    }

    /// <summary>Attack with both arms from above.</summary>
    /// <param name="strikes">Factory for the creature's attacks.</param>
    /// <param name="name">Name of the clip.</param>
    /// <param name="reach">Forward movement of the body, in units.</param>
    /// <param name="spread">Sideways angle of the arms.</param>
    /// <param name="elbow">Bend of the elbows.</param>
    public static Attack Slam(this Strikes strikes, string name, float reach, float spread = 16, float elbow = -10) => strikes.Make(name,
        pose =>
        {
            pose.Lean(-20);
            pose.Reach(-165, spread + 14, -35);
            pose.Lunge(-0.35f * reach, 16);
        },
        pose =>
        {
            pose.Lean(40);
            pose.Reach(-78, spread, elbow);
            pose.Lunge(reach, 34);
        });

    /// <summary>Attack with the right arm from the side.</summary>
    public static Attack Swipe(this Strikes strikes, string name, float reach, float elbow = -20) => strikes.Make(name,
        pose =>
        {
            pose.Lean(2, 42);
            pose.Set(ArmR, -70, 60, 30);
            pose.Set(HandR, -40);
            pose.Lunge(-0.3f * reach, 14);
        },
        pose =>
        {
            pose.Lean(24, -46);
            pose.Set(ArmR, -96, -22);
            pose.Set(HandR, elbow);
            pose.Lunge(reach, 32);
        });
}
