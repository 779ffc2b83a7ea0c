/// <summary>A kind of enemy as it is seen: its looks, how it walks, strikes and falls.</summary>
public sealed class Creature
{
    public required string Name { get; init; }
    public required BodyPlan Body { get; init; }

    /// <summary>Copies of one kind look different. They share all movements, and most meshes.</summary>
    public required Rig[] Looks { get; init; }

    /// <summary>The speed at which it walks at its natural rhythm: its parameter "speed" is 1 then.</summary>
    public required float Pace { get; init; }

    public required Gait[] Walks { get; init; }

    /// <summary>Standing and breathing; its time counts in seconds.</summary>
    public required Movement Idle { get; init; }

    /// <summary>In the order of the variants.</summary>
    public required Attack[] Attacks { get; init; }

    /// <summary>Done once or by special request, beside the usual attacks.</summary>
    public Attack? Special { get; init; }

    /// <summary>Null: its attacks are only played by name.</summary>
    public string? AttackTrigger { get; init; } = "attack";

    /// <summary>Null: it has only one attack.</summary>
    public string? VariantParameter { get; init; } = "attack_variant";

    /// <summary>Further parameters that no movement asks for.</summary>
    public string[] Parameters { get; init; } = [];

    /// <summary>The parts that break off as one.</summary>
    public int[] Shield { get; init; } = [];

    /// <summary>Half-way down, and lying. A worm has its <see cref="Chain"/> instead.</summary>
    public (Pose Buckled, Pose Limp)? Death { get; init; }

    public WormChain? Chain { get; init; }

    /// <summary>What else moves while a worm falls: 0 stands, 1 lies.</summary>
    public Action<Pose, float>? Sprawl { get; init; }

    public float Height => Looks[0].Height;

    /// <summary>The radius of the shadow at its feet.</summary>
    public float Footprint => Looks[0].Footprint;

    public StateMachine Machine => field ??= MakeMachine();

    /// <summary>Gives an object this body, with a child for each socket.</summary>
    public RigModel AddTo(SceneObject target, int look = 0)
    {
        var model = new RigModel { Rig = Looks[look % Looks.Length] };
        target.Add(new Animator { Machine = Machine, Own = target.InstanceId * 0.618034f % 1 });
        target.Add(model);
        foreach (Socket socket in model.Rig.Sockets)
            model.Follow(socket.Name);
        return model;
    }

    private StateMachine MakeMachine()
    {
        var states = new List<AnimationState>();
        if (Special is not null)
            states.Add(new AnimationState(Special.Clip) { When = Special.When });
        for (int i = 0; i < Attacks.Length; i++)
            states.Insert(Attacks[i].When is null ? states.Count : 0, new AnimationState(Attacks[i].Clip) { When = Attacks[i].When ?? UsualCall(i) });

        foreach (Gait gait in Walks.OrderByDescending(gait => gait.When.Length))        // the most particular first
        {
            var clip = new AnimationClip(gait.State, gait.Length ?? gait.Stride / Pace,
                (pose, time, own) => gait.Move(pose, time * MathF.Tau, own), gait.Events);
            states.Add(new AnimationState(clip) { IsLoop = true, SpeedParameter = "speed", When = gait.When });
        }
        states.Add(new AnimationState(new AnimationClip("idle", 1, Idle)) { IsLoop = true, Fade = 0.25f, When = [] });
        return new StateMachine(Parameters, [.. states]);
    }

    private Condition[]? UsualCall(int variant) =>
        AttackTrigger is null ? null
        : VariantParameter is null ? [Condition.Triggered(AttackTrigger)]
        : [Condition.Triggered(AttackTrigger), Condition.Equals(VariantParameter, variant)];
}
