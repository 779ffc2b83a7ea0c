using Engine.Render.Models;

/// <summary>Puts the creatures on the staged battlefield.</summary>
public static class Muster
{
    /// <summary>Who stands where at the best moment: the middle and half the extent of each group.</summary>
    private static readonly (Creature Kind, int Count, float Speed, Vector2 Middle, Vector2 Half, Suffering State)[] s_groups =
    [
        (Creatures.BossBrute, 1, 3.8f, new(-7, 3), default, Suffering.None),
        (Creatures.Walker, 9, 6, new(-1, 13), new(7, 3), Suffering.None), (Creatures.Walker, 8, 6, new(-20, 5), new(5, 5), Suffering.None),
        (Creatures.Walker, 14, 6, new(-48, 0), new(7, 10), Suffering.None), (Creatures.Walker, 4, 6, new(-9, -12), new(2, 4), Suffering.None),
        (Creatures.Walker, 4, 6, new(12.5f, 6.5f), new(3, 3), Suffering.Burning),
        (Creatures.Claw, 6, 8, new(8, -3), new(4, 3), Suffering.None), (Creatures.Claw, 6, 8, new(-25, -13), new(4.5f, 3.5f), Suffering.None),
        (Creatures.Long, 5, 6, new(-14, 28), new(4.5f, 3), Suffering.Frozen), (Creatures.Long, 5, 6, new(-32, 21), new(6, 4), Suffering.None),
        (Creatures.Fat, 3, 5.5f, new(-16, -4), new(4, 2.5f), Suffering.None), (Creatures.Fat, 2, 5.5f, new(-50, -16), new(2.5f, 2), Suffering.None),
        (Creatures.Raptor, 7, 12, new(14, -11), new(5.5f, 5), Suffering.None), (Creatures.Raptor, 5, 12, new(-40, 34), new(6, 3), Suffering.None),
        (Creatures.RedCrab, 1, 4.5f, new(-44, 18), default, Suffering.None), (Creatures.RedCrab, 1, 4.5f, new(-20, 18), default, Suffering.None),
        (Creatures.BombBug, 9, 10, new(-11, -23), new(7, 3.5f), Suffering.None),
        (Creatures.WormM, 2, 5.5f, new(-42, -28), new(2, 2), Suffering.None), (Creatures.WormM, 1, 5.5f, new(-28, -29), default, Suffering.None), (Creatures.WormM, 1, 5.5f, new(-53, -7), default, Suffering.None),
        // the five links of the lightning chain
        (Creatures.Walker, 1, 6, new(14.5f, 20.5f), default, Suffering.Shocked), (Creatures.Walker, 1, 6, new(9, 16), default, Suffering.Shocked),
        (Creatures.Claw, 1, 8, new(4.5f, 21), default, Suffering.Shocked), (Creatures.Walker, 1, 6, new(-1, 18), default, Suffering.Shocked),
        (Creatures.Walker, 1, 6, new(-5.5f, 22.5f), default, Suffering.Shocked),
    ];

    public static void March(Scene scene, Vector3 goal)
    {
        var random = new RandomNumbers(11);
        var taken = new List<(Vector3 Place, float Room)>();
        foreach ((Creature kind, int count, float speed, Vector2 middle, Vector2 half, Suffering state) in s_groups)
        {
            for (int i = 0; i < count; i++)
            {
                Vector3 position = FindRoom(random, taken, middle, half, kind.Footprint);
                taken.Add((position, kind.Footprint));
                Add(scene, kind, random, position, goal, speed * random.Range(0.9f, 1.1f), state, taken.Count);
            }
        }
    }

    private static Vector3 FindRoom(RandomNumbers random, List<(Vector3 Place, float Room)> taken, Vector2 middle, Vector2 half, float room)
    {
        for (int attempt = 0; ; attempt++)
        {
            var position = new Vector3(middle.X + random.Range(-half.X, half.X), GroundPlane.Height, middle.Y + random.Range(-half.Y, half.Y));
            float closeness = attempt < 120 ? 0.92f : 0.7f;
            if (attempt == 200 || !taken.Any(other => Vector3.Distance(other.Place, position) < (other.Room + room) * closeness))
                return position;
        }
    }

    private static void Add(Scene scene, Creature kind, RandomNumbers random, Vector3 position, Vector3 goal, float speed, Suffering state, int look) => scene.Add(kind.Name, o =>
    {
        bool isGiant = kind == Creatures.BossBrute;
        float bright = random.Range(0.86f, 1), warm = random.Value;
        var coat = Appearance.Tinted(new Color(bright, bright * (0.86f + (0.14f * warm)), bright * (1 - (0.16f * warm))));

        o.Transform.LocalScale = new Vector3(random.Range(0.93f, 1.09f));
        o.Transform.LookAlong(isGiant ? new Vector3(0.64f, 0, -0.77f) : goal - position);     // the giant goes for the turret in front, which also shows its face
        // Everyone starts as far back as they will have walked by the best moment.
        o.Transform.Position = state == Suffering.Frozen ? position : position - (o.Transform.Forward * (speed * (float)Rhythm.BestMoment));
        o.Transform.IsInterpolated = true;

        RigModel model = kind.AddTo(o, look);
        Animator animator = o.Get<Animator>()!;
        animator.SetBool("walk", true);
        animator.SetFloat("speed", speed / (kind.Pace * o.Transform.LocalScale.X));
        animator.Speed = state == Suffering.Frozen ? 0 : 1;
        animator.Play(kind.Walks[0].State, random.Value);

        o.Add(Marks.Under(kind.Footprint * 1.5f));
        o.Add(new FieldCreature { Speed = speed, Goal = goal, Paint = coat, Height = kind.Height, Suffering = state, IsGiant = isGiant });
        AddEffects(o, kind, speed, state);
    });

    private static void AddEffects(SceneObject o, Creature kind, float speed, Suffering state)
    {
        if (state == Suffering.Burning)
            Below(o, Fires.Burning, kind.Height * 0.5f);
        if (state == Suffering.Frozen)
        {
            Below(o, UnitEffects.Frost, kind.Height * 0.4f);
            o.AddChild("Ice", ice => ice.Add(new MeshModel { Mesh = Scenery.Ice }));
        }
        if (speed > 7.5f)
            Below(o, UnitEffects.Dust, 0);
    }

    private static void Below(SceneObject o, Template effect, float height) => effect.Instantiate(o).Transform.LocalPosition = new Vector3(0, height, 0);
}
