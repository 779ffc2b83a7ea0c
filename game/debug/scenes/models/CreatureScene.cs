/// <summary>Close views of single creatures: from all sides, walking, and eight moments of each attack.</summary>
/// <remarks>Use it to check a new model. If it is not recognised at first sight, enlarge its main feature instead of adding detail.</remarks>
public sealed class CreatureScene : DeveloperScene
{
    private const int Moments = 8;

    private static readonly Creature[] s_all =
    [
        Creatures.Walker, Creatures.Runner, Creatures.Claw, Creatures.Long, Creatures.Raptor, Creatures.Stabber, Creatures.Spitter, Creatures.Squidling,
        Creatures.BombBug, Creatures.Fat, Creatures.WormM, Creatures.WormR, Creatures.BugTurret, Creatures.RedCrab, Creatures.GreenCrab,
        Creatures.ShieldGiant, Creatures.Brute, Creatures.BossSpitter, Creatures.BossWorm, Creatures.BossSquid, Creatures.BossBrute, Creatures.Colossus,
        Soldiers.Rifleman, Soldiers.Medic, Soldiers.FlameTrooper, Soldiers.Minigunner, HeavyWalkers.Model,
    ];

    private float _halfHeight;

    public override IEnumerable<View> Views => s_all.Select(creature => new View(creature.Name.Replace(' ', '-'), 0, () => Show(creature)));

    protected override void Build(Scene scene) => Showroom.Furnish(scene);

    private void Show(Creature creature)
    {
        int rows = 2 + creature.Attacks.Length + (creature.Special is null ? 0 : 1);
        _halfHeight = rows * MathF.Max(creature.Height * 0.62f, creature.Footprint * 1.5f);
        Camera.Main!.HalfHeight = _halfHeight;
        for (int i = 0; i < Moments; i++)
        {
            Gait gait = creature.Walks[i % creature.Walks.Length];
            Stand(creature, i, PlaceOf(0, rows, i), i * 45, "idle", 0);
            Stand(creature, 0, PlaceOf(1, rows, i), 90, gait.State, i / (float)Moments);
            for (int row = 2; row < rows; row++)
            {
                Attack attack = row - 2 < creature.Attacks.Length ? creature.Attacks[row - 2] : creature.Special!;
                Stand(creature, 0, PlaceOf(row, rows, i), 70, attack.Clip.Name, MomentOf(i, attack.Hit));
            }
        }
    }

    /// <summary>Times of the pictures. The fifth shows the hit.</summary>
    private static float MomentOf(int index, float hit) => index switch
    {
        0 => 0,
        1 => hit * 0.35f,
        2 => hit * 0.62f,
        3 => hit * 0.88f,
        4 => hit,
        5 => hit + (1 - hit) * 0.28f,
        6 => hit + (1 - hit) * 0.65f,
        _ => 1,
    };

    private Vector3 PlaceOf(int row, int rows, int column) =>
        ModelSheet.At((column - 3.5f) * _halfHeight * 0.43f, _halfHeight * (0.95f - ((row + 0.75f) * 1.9f / rows)));

    /// <summary>Shows one creature at a fixed time of its animation.</summary>
    private static void Stand(Creature creature, int look, Vector3 at, float yaw, string state, float time) =>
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
