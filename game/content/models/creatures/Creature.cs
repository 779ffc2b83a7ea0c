/// <summary>Model of an enemy or troop, with its variants and animations.</summary>
public sealed class Creature
{
    public required string Name { get; init; }
    public required BodyPlan Body { get; init; }

    /// <summary>Variants of the model. They share all animations and most meshes.</summary>
    public required Rig[] Variants { get; init; }

    /// <summary>Speed in units per second at which the walk animation plays with its normal speed (parameter "speed" = 1).</summary>
    public required float Pace { get; init; }

    public required Gait[] Walks { get; init; }

    /// <summary>Animation for standing and breathing. Its time is in seconds.</summary>
    public required Movement Idle { get; init; }

    /// <summary>Attacks, indexed by variant.</summary>
    public required Attack[] Attacks { get; init; }

    /// <summary>Additional attack that is not part of the usual ones. Null: none.</summary>
    public Attack? Special { get; init; }

    /// <summary>Animator trigger for attacks. Null: attacks are only played by name.</summary>
    public string? AttackTrigger { get; init; } = "attack";

    /// <summary>Animator parameter with the index of the attack. Null: there is only one attack.</summary>
    public string? VariantParameter { get; init; } = "attack_variant";

    /// <summary>Further animator parameters, which no animation uses.</summary>
    public string[] Parameters { get; init; } = [];

    /// <summary>Indices of the parts that break off together.</summary>
    public int[] Shield { get; init; } = [];

    /// <summary>Poses of a death: halfway down, and lying. Null for worms, which use <see cref="Chain"/>, and for two-legged bodies, whose limbs hang.</summary>
    public (Pose Buckled, Pose Limp)? Death { get; init; }

    public WormChain? Chain { get; init; }

    /// <summary>Moves additional parts while a worm falls. 0: standing. 1: lying.</summary>
    public Action<Pose, float>? Sprawl { get; init; }

    /// <summary>True: the creature explodes and leaves no body.</summary>
    public bool Bursts { get; init; }

    public float Height => Variants[0].Height;

    /// <summary>Radius of the shadow.</summary>
    public float Footprint => Variants[0].Footprint;

    /// <summary>Box collider of the dead body, relative to the feet.</summary>
    public (Vector3 Center, Vector3 Size) Trunk => Body switch
    {
        BodyPlan.Biped => (new(0, Height * 0.55f, 0), new Vector3(0.28f, 0.45f, 0.2f) * Height),
        BodyPlan.Raptor => (new(0, Height * 0.5f, 0), new Vector3(0.2f, 0.32f, 0.7f) * Height),
        BodyPlan.Worm => (new(0, Footprint * 0.45f, 0), new Vector3(0.9f, 0.9f, 4) * Footprint),
        BodyPlan.Squid => (new(0, Height * 0.42f, 0), new(Footprint * 0.5f, Height * 0.8f, Footprint * 0.5f)),
        _ => (new(0, Height * 0.42f, 0), new(Footprint * 1.5f, Height * 0.4f, Footprint * 1.3f)),
    };

    public StateMachine Machine => field ??= MakeMachine();

    /// <summary>Adds the model and its animator to an object.</summary>
    /// <remarks>
    /// Adds a child for each socket, such as "Head" or "shootPoint", which follows the animation. "Shield" has one child for
    /// each part that can break off: deactivating it hides the part. "piece0", "piece1" and so on are loose copies of these
    /// parts, inactive until they fall. "Ragdoll" is the dead body, inactive while the creature is alive.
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

    /// <summary>Applies the pose of a falling body.</summary>
    /// <param name="pose">Pose to change.</param>
    /// <param name="start">Pose at the time of death.</param>
    /// <param name="done">0: standing. 1: lying.</param>
    internal void ApplyFall(Pose pose, Pose start, float done)
    {
        const float Buckling = 0.35f;
        if (Chain is { } chain)
        {
            pose.Reset();
            chain.ApplyFall(pose, done * done);
            Sprawl?.Invoke(pose, done * done);
        }
        else if (Death is var (buckled, limp))
        {
            bool isBuckling = done < Buckling;
            float part = isBuckling ? done / Buckling : (done - Buckling) / (1 - Buckling);
            pose.Mix(isBuckling ? start : buckled, isBuckling ? buckled : limp, part * part * (3 - 2 * part));
        }
        foreach (int part in Shield)        // the shield breaks before its carrier falls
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
            box.Size = box.Size with { Z = 0.5f };          // thin, so that it does not stay upright on its edge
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
            o.Add(new LimpBody { Creature = this, Model = model });
        o.Add(new Topple { Speed = Height * 0.3f });
    });

    private StateMachine MakeMachine()
    {
        var states = new List<AnimationState>();
        if (Special is not null)
            states.Add(new AnimationState(Special.Clip) { When = Special.When });
        for (int i = 0; i < Attacks.Length; i++)
            states.Insert(Attacks[i].When is null ? states.Count : 0, new AnimationState(Attacks[i].Clip) { When = Attacks[i].When ?? UsualCall(i) });

        foreach (Gait gait in Walks.OrderByDescending(gait => gait.When.Length))        // the most specific conditions first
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
