using Engine.Physics;

/// <summary>A kind of enemy or troop as it is seen: its looks, how it walks, strikes and falls.</summary>
public sealed class Creature
{
    public required string Name { get; init; }
    public required BodyPlan Body { get; init; }

    /// <summary>Copies of one kind look different. They share all movements, and most meshes.</summary>
    public required Rig[] Variants { get; init; }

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

    /// <summary>Half-way down, and lying. A worm has its <see cref="Chain"/> instead, two-legged bodies have limbs that hang.</summary>
    public (Pose Buckled, Pose Limp)? Death { get; init; }

    public WormChain? Chain { get; init; }

    /// <summary>What else moves while a worm falls: 0 stands, 1 lies.</summary>
    public Action<Pose, float>? Sprawl { get; init; }

    /// <summary>Nothing is left of it that could fall.</summary>
    public bool Bursts { get; init; }

    public float Height => Variants[0].Height;

    /// <summary>The radius of the shadow at its feet.</summary>
    public float Footprint => Variants[0].Footprint;

    /// <summary>The box in which it falls, seen from its feet.</summary>
    public (Vector3 Center, Vector3 Size) Trunk => Body switch
    {
        BodyPlan.Biped => (new(0, Height * 0.55f, 0), new Vector3(0.28f, 0.45f, 0.2f) * Height),
        BodyPlan.Raptor => (new(0, Height * 0.5f, 0), new Vector3(0.2f, 0.32f, 0.7f) * Height),
        BodyPlan.Worm => (new(0, Footprint * 0.45f, 0), new Vector3(0.9f, 0.9f, 4) * Footprint),
        BodyPlan.Squid => (new(0, Height * 0.42f, 0), new(Footprint * 0.5f, Height * 0.8f, Footprint * 0.5f)),
        _ => (new(0, Height * 0.42f, 0), new(Footprint * 1.5f, Height * 0.4f, Footprint * 1.3f)),
    };

    public StateMachine Machine => field ??= MakeMachine();

    /// <summary>Gives an object this body.</summary>
    /// <remarks>
    /// It gets a child for each socket, such as "Head" or "shootPoint", which travels with its movements. "Shield" has one
    /// below it for each part that can break off: without them, the part is gone. "piece0", "piece1" and so on are the same
    /// parts once more, switched off until they shall fall. So is "Ragdoll", whose body falls instead of the creature.
    /// </remarks>
    public RigModel AddTo(SceneObject target, int look = 0)
    {
        target.Add(new Animator { Machine = Machine, Own = target.InstanceId * 0.618034f % 1 });
        RigModel model = target.Add(new RigModel { Rig = Variants[look % Variants.Length] });
        foreach (Socket socket in model.Rig.Sockets)
            model.Follow(socket.Name);
        if (Shield.Length > 0)
            AddShield(target, model);
        if (!Bursts)
            AddRagdoll(target, model);
        return model;
    }

    /// <summary>Its legs buckle, then it goes limp.</summary>
    /// <param name="pose">The pose.</param>
    /// <param name="start">How it stood.</param>
    /// <param name="done">0 stands, 1 lies.</param>
    internal void Slump(Pose pose, Pose start, float done)
    {
        const float Buckling = 0.35f;
        if (Chain is { } chain)
        {
            pose.Reset();
            chain.Slump(pose, done * done);
            Sprawl?.Invoke(pose, done * done);
        }
        else if (Death is var (buckled, limp))
        {
            bool isBuckling = done < Buckling;
            float part = isBuckling ? done / Buckling : (done - Buckling) / (1 - Buckling);
            pose.Mix(isBuckling ? start : buckled, isBuckling ? buckled : limp, part * part * (3 - 2 * part));
        }
        foreach (int part in Shield)        // it breaks before its carrier falls
            pose.Size[part] = 0;
    }

    private void AddShield(SceneObject target, RigModel model)
    {
        SceneObject shield = target.AddChild("Shield");
        for (int i = 0; i < Shield.Length; i++)
        {
            int part = Shield[i];
            shield.AddChild($"part{i}", o => o.Add(new PartSwitch { Model = model, Part = part }));
            SceneObject piece = model.Follow($"piece{i}", part);
            piece.SetActive(false);
            var box = (BoxCollider)piece.AddLoosePart(model.Rig.Parts[part].Shape).Collider;
            box.Size = box.Size with { Z = 0.5f };          // thin, or it would stay standing on its edge
        }
    }

    private void AddRagdoll(SceneObject target, RigModel model) => target.AddChild("Ragdoll", o =>
    {
        o.SetActive(false);
        o.Layer = Layers.Wrecked;
        o.Transform.LocalPosition = Trunk.Center;
        o.Add(new BoxCollider { Size = Trunk.Size });
        bool hasLimbs = Body is BodyPlan.Biped or BodyPlan.Raptor;
        o.Add(new Body { IsRound = hasLimbs });
        if (hasLimbs)
            o.Add(new LimpLimbs());
        else
            o.Add(new SlackBody { Creature = this, Model = model });
        o.Add(new Topple { Speed = Height * 0.3f });
    });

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
