/// <summary>The two-legged body that most kinds share: how it is put together, how it walks, how it strikes.</summary>
public static class Biped
{
    public const int Torso = 0, Head = 1, ArmR = 2, HandR = 3, ArmL = 4, HandL = 5, ThighR = 6, ShinR = 7, ThighL = 8, ShinL = 9;

    /// <summary>What a kind adds comes after these.</summary>
    public const int First = 10;

    /// <summary>A way of walking, in degrees.</summary>
    /// <param name="Swing">How far the legs swing.</param>
    /// <param name="Knee">How far the knees bend.</param>
    /// <param name="Lean">How far the body leans forward.</param>
    /// <param name="Arms">Where the arms hang; negative swings them forward.</param>
    /// <param name="Elbow">How far the elbows are bent.</param>
    /// <param name="ArmSwing">How far the arms swing.</param>
    /// <param name="Bob">How high the body bobs, in units.</param>
    /// <param name="Spread">Opens the arms sideways.</param>
    /// <param name="Face">Turns the face down.</param>
    /// <param name="Crouch">Bends both knees.</param>
    public readonly record struct Step(float Swing, float Knee, float Lean, float Arms, float Elbow, float ArmSwing, float Bob, float Spread = 9,
        float Face = 0, float Crouch = 0);

    /// <summary>Where the parts are joined.</summary>
    /// <param name="Hip">Its height.</param>
    /// <param name="Neck">Seen from the hip.</param>
    /// <param name="Shoulder">The right one, seen from the hip.</param>
    /// <param name="Arm">From shoulder to elbow.</param>
    /// <param name="Width">Half the distance of the legs.</param>
    /// <param name="Thigh">From hip to knee.</param>
    public readonly record struct Build(float Hip, Vector3 Neck, Vector3 Shoulder, float Arm, float Width, float Thigh);

    /// <summary>Adds the ten parts. The right arm may differ from the left one.</summary>
    public static void Assemble(Rig rig, Build build, Shape torso, Shape head, Shape arm, Shape hand, Shape thigh, Shape shin,
        Shape? rightArm = null, Shape? rightHand = null)
    {
        rig.Add(torso, -1, 0, build.Hip, 0);
        rig.Add(head, Torso, build.Neck.X, build.Neck.Y, build.Neck.Z);
        rig.Add(rightArm ?? arm, Torso, build.Shoulder.X, build.Shoulder.Y, build.Shoulder.Z);
        rig.Add(rightHand ?? hand, ArmR, 0, -build.Arm, 0);
        rig.Add(arm, Torso, -build.Shoulder.X, build.Shoulder.Y, build.Shoulder.Z);
        rig.Add(hand, ArmL, 0, -build.Arm, 0);
        rig.Add(thigh, -1, build.Width, build.Hip, 0);
        rig.Add(shin, ThighR, 0, -build.Thigh, 0);
        rig.Add(thigh, -1, -build.Width, build.Hip, 0);
        rig.Add(shin, ThighL, 0, -build.Thigh, 0);
    }

    /// <param name="step">How it walks.</param>
    /// <param name="more">Moves what the kind has beside the usual parts.</param>
    public static Action<Pose, float, float> Walk(Step step, Action<Pose, float, float>? more = null) => (pose, angle, own) =>
    {
        pose.Walk(angle, own, step);
        more?.Invoke(pose, angle, own);
    };

    /// <summary>Standing and breathing.</summary>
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
        // A leg swings forward (negative pitch) with a bent knee and comes back stretched.
        pose.Set(ThighR, -step.Swing * sine - step.Knee * 0.35f * MathF.Max(0, cosine) - step.Crouch);
        pose.Set(ShinR, step.Knee * MathF.Max(0, cosine) + 6 + step.Crouch * 2);
        pose.Set(ThighL, step.Swing * sine - step.Knee * 0.35f * MathF.Max(0, -cosine) - step.Crouch);
        pose.Set(ShinL, step.Knee * MathF.Max(0, -cosine) + 6 + step.Crouch * 2);
    }

    // The vocabulary of its strikes.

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

    /// <summary>Moves hips and legs together and bends the knees, right foot first.</summary>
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

    /// <summary>Both arms come down from above.</summary>
    /// <param name="strikes">The kind's strikes.</param>
    /// <param name="name">Of the clip.</param>
    /// <param name="reach">How far the body is thrown forward, in units.</param>
    /// <param name="spread">How far apart the arms are.</param>
    /// <param name="elbow">How far they are bent.</param>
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

    /// <summary>The right arm sweeps across.</summary>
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
