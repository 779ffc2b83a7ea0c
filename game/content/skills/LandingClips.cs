/// <summary>Landing animations of objects that skills drop.</summary>
public static class LandingClips
{
    /// <summary>Animation states of a dome.</summary>
    public const string Rise = "rise", Fall = "fall";

    /// <summary>Last animation state of a generator.</summary>
    public const string Leave = "leave";

    private const float Height = 55;

    /// <summary>Part 0 falls, touches down after 0.45 s and settles.</summary>
    public static StateMachine Drop => field ??= Machine(new AnimationClip(SkillLanding.SpawnState, 0.8f,
        (pose, time, _) => FallAndSettle(pose, time * 0.8f, 0.45f, 0.7f), (0.45f / 0.8f, SkillLanding.ParticlesOn), (1, SkillLanding.Landed)));

    /// <summary>Part 0 falls with its three legs (parts 1 to 3) folded. Then the legs open and the head (part 4) rises.</summary>
    public static StateMachine DropTripod => field ??= Machine(new AnimationClip(SkillLanding.SpawnState, 1, (pose, time, _) =>
    {
        FallAndSettle(pose, time, 0.4f, 0.5f);
        float open = Easing.Apply(Ease.InQuad, Progress(time, 0.45f, 0.68f)), up = Easing.Apply(Ease.OutBack, Progress(time, 0.68f, 0.95f));
        for (int leg = 1; leg <= 3; leg++)
            pose.Set(leg, -105 * (1 - open));
        pose.Shift[0] -= new Vector3(0, 0.7f * (1 - open), 0);
        pose.Shift[4] = new Vector3(0, -0.9f * (1 - up), 0);
    }, (0.4f, SkillLanding.ParticlesOn), (0.68f, SkillLanding.ParticlesOn2), (1, SkillLanding.Landed)));

    /// <summary>Part 0 falls for 0.5 s. Then the mast (part 1) rises and its light (part 2) goes on. At the end, it sinks into the ground.</summary>
    public static StateMachine DropGenerator => field ??= Machine(
        new AnimationClip(SkillLanding.SpawnState, 1.2f, (pose, time, _) =>
        {
            float seconds = time * 1.2f;
            FallAndSettle(pose, seconds, 0.5f, 0.5f);
            pose.Shift[1] = new Vector3(0, -1.5f * (1 - Easing.Apply(Ease.OutBack, Progress(seconds, 0.55f, 0.85f))), 0);
            pose.Size[2] = Easing.Apply(Ease.OutBack, Progress(seconds, 0.7f, 1));
        }, (0.5f / 1.2f, SkillLanding.Landed)),
        new AnimationClip(Leave, 0.9f, (pose, time, _) =>
        {
            pose.Shift[0] = new Vector3(0, -2.4f * Easing.Apply(Ease.InQuad, time), 0);
            pose.Shift[1] = new Vector3(0, -2.4f * Easing.Apply(Ease.InBack, Progress(time, 0, 0.6f)), 0);
            pose.Size[2] = 1 - Progress(time, 0, 0.15f);
        }));

    /// <summary>Part 0 grows from the ground, or breaks.</summary>
    public static StateMachine Dome => field ??= MakeDome(0);

    /// <summary>Like <see cref="Dome"/>, but starts after its generator has landed.</summary>
    public static StateMachine DelayedDome => field ??= MakeDome(0.8f);

    /// <summary>Makes an animation move parts of an object.</summary>
    public static AnimatorEventsAdapter Animate(this SceneObject o, StateMachine machine, params IReadOnlyList<SceneObject> parts)
    {
        o.Add(new PosedObjects { Animator = o.Add(new Animator { Machine = machine }), Objects = parts });
        return o.Add(new AnimatorEventsAdapter());
    }

    private static StateMachine MakeDome(float delay)
    {
        float length = delay + 0.4f;
        return Machine(
            new AnimationClip(Rise, length, (pose, time, _) => pose.Size[0] = Easing.Apply(Ease.OutBack, Progress(time * length, delay, length)), (delay / length, EnergyShield.StartSound)),
            new AnimationClip(Fall, 0.1f, (pose, time, _) => pose.Size[0] = time < 1 ? 1 + (0.05f * time) : 0));
    }

    /// <summary>The first clip starts when the object is enabled, the others when they are triggered.</summary>
    private static StateMachine Machine(params AnimationClip[] clips) => new([.. clips.Select(clip => new AnimationState(clip) { Fade = 0 })]);

    /// <summary>Straight fall with a dip at the touchdown and a short rocking.</summary>
    private static void FallAndSettle(Pose pose, float seconds, float touchdown, float dip)
    {
        const float Settling = 0.28f;
        float left = 1 - Progress(seconds, 0, touchdown), settled = Progress(seconds, touchdown, touchdown + Settling), swing = MathF.Sin(settled * MathF.PI);
        pose.Shift[0] = new Vector3(0, (Height * left) - (dip * swing * (1 - settled)), 0);
        pose.Set(0, 4 * MathF.Sin(settled * MathF.Tau) * (1 - settled), 0, 3 * swing * (1 - settled));
    }

    /// <summary>Progress between two times, from 0 to 1.</summary>
    private static float Progress(float time, float from, float to) => Math.Clamp((time - from) / (to - from), 0, 1);
}
