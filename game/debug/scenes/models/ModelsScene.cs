/// <summary>All kinds of creatures in all their looks: walking, standing, marching to the base, striking.</summary>
public sealed class ModelsScene : DeveloperScene
{
    private const float HalfHeight = 26;

    private static readonly (float Y, (Creature Creature, float Wide)[] Row)[] s_family =
    [
        (12.0f, [(Creatures.BossSpitter, 15), (Creatures.BossWorm, 19), (Creatures.BossSquid, 17), (Creatures.BossBrute, 17), (Creatures.Brute, 13), (Creatures.ShieldGiant, 11)]),
        (0.0f, [(Creatures.RedCrab, 10), (Creatures.GreenCrab, 10), (Creatures.BugTurret, 15), (Creatures.WormM, 20), (Creatures.WormR, 20), (Creatures.Fat, 13)]),
        (-10.5f, [(Creatures.Walker, 21), (Creatures.Runner, 21), (Creatures.Claw, 17), (Creatures.Long, 14), (Creatures.Stabber, 17)]),
        (-21.0f, [(Creatures.Spitter, 1), (Creatures.Squidling, 1.1f), (Creatures.Raptor, 1.2f), (Creatures.BombBug, 1)]),
    ];

    /// <summary>With room for two figures of each.</summary>
    private static readonly (float Y, (Creature Creature, float Wide)[] Row)[] s_pairs =
    [
        (14.5f, [(Creatures.BossSpitter, 24), (Creatures.BossWorm, 38), (Creatures.BossSquid, 27), (Creatures.BossBrute, 32)]),
        (1.6f, [(Creatures.Brute, 24), (Creatures.ShieldGiant, 22), (Creatures.RedCrab, 19), (Creatures.GreenCrab, 20), (Creatures.BugTurret, 17)]),
        (-10.0f, [(Creatures.WormM, 22), (Creatures.WormR, 21), (Creatures.Raptor, 18), (Creatures.Squidling, 15), (Creatures.BombBug, 14), (Creatures.Fat, 14)]),
        (-20.6f, [(Creatures.Walker, 1), (Creatures.Runner, 1), (Creatures.Claw, 1), (Creatures.Long, 1), (Creatures.Stabber, 1), (Creatures.Spitter, 1)]),
    ];

    private ModelSheet _sheet = null!;

    public override IEnumerable<View> Views =>
    [
        new View("looks", 0, () => ShowAll(isMarching: false, isStanding: false)),
        new View("idle", 0, () => ShowAll(isMarching: false, isStanding: true)),
        new View("march", 0, () => ShowAll(isMarching: true, isStanding: false)),
        new View("attacks", 0, ShowAttacks),
    ];

    protected override void Build(Scene scene) => _sheet = new ModelSheet(scene, HalfHeight);

    private void ShowAll(bool isMarching, bool isStanding) => _sheet.Arrange(s_family, (creature, x, y, room) =>
    {
        int count = creature.Variants.Length;
        for (int look = 0; look < count; look++)
        {
            float yaw = isMarching ? 64 : creature.Body == BodyPlan.Worm ? 118 : 132 - (6 * look);
            string state = isStanding ? "idle" : creature.Walks[look % creature.Walks.Length].State;
            Stand(creature, look, ModelSheet.At(x + ((look - ((count - 1) / 2f)) * room / (count + 0.15f)), y), yaw, state, 0.12f + (0.37f * look));
        }
        _sheet.Name(creature.Name, x, y - 1.3f - (creature.Footprint * 0.7f));
    });

    /// <summary>Wind-up and strike, side by side.</summary>
    private void ShowAttacks() => _sheet.Arrange(s_pairs, (creature, x, y, room) =>
    {
        Attack attack = creature.Special ?? creature.Attacks[creature == Creatures.Raptor || creature == Creatures.ShieldGiant ? ^1 : 0];
        Stand(creature, 0, ModelSheet.At(x - (0.28f * room), y), 115, attack.Clip.Name, attack.Hit * 0.62f);
        Stand(creature, 0, ModelSheet.At(x + (0.18f * room), y), 115, attack.Clip.Name, attack.Hit);
        _sheet.Name($"{creature.Name}  {attack.Clip.Length:0.#} s, {attack.Hit * 100:0} %", x, y - 1.3f - (creature.Footprint * 0.7f));
    });

    /// <summary>One creature, stopped in the middle of a movement.</summary>
    internal static SceneObject Stand(Creature creature, int look, Vector3 at, float yaw, string state, float time) =>
        Game.Current.Scenes.Active.Add(creature.Name, o =>
        {
            o.Transform.Position = at;
            o.Transform.Rotation = Quaternion.CreateFromYawPitchRoll(yaw * MathF.PI / 180, 0, 0);
            creature.AddTo(o, look);
            Animator animator = o.Get<Animator>()!;
            animator.Speed = 0;
            animator.Play(state, time);
        });
}
