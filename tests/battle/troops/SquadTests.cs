namespace Tests.Battle.Troops;

public class SquadTests
{
    [Theory]
    [InlineData(0.5f, 1, 0, 0, 0)]
    [InlineData(0.5f, 3, 0, -0.6495f, -0.75f)]
    [InlineData(0.5f, 3, 1, 0.6495f, -0.75f)]
    [InlineData(0.5f, 3, 2, 0, 0.75f)]
    [InlineData(1, 5, 2, 2.5981f, -3)]
    [InlineData(1, 5, 4, 1.299f, 0)]
    [InlineData(1, 5, 5, 0, 0)]             // index outside the squad
    public void Troops_of_a_squad_stand_on_a_hexagonal_grid(float radius, int size, int troop, float x, float z)
    {
        Vector3 place = AlliesGroup.CalculateTroopLocalPosition(radius, troop, size);
        Assert.True(Vector3.Distance(new Vector3(x, 0, z), place) < 1e-3f, $"{place}");
    }

    [Theory]
    [InlineData(2.9f, 2)]
    [InlineData(null, 1)]
    public void Size_and_values_of_a_squad_come_from_its_item(float? size, int expected)
    {
        using var field = new Field();
        FloatUpgrade<CustomStatData>[] values = [Value("Health", 70), Value("Damage", 9), .. size is null ? [] : new[] { Value("SquadSize", size.Value) }];
        AlliesGroup squad = Spawn(field, Squads.Advancing, global::Troops.Rifleman, values)!;
        Assert.Equal(expected, squad.Troops.Count);
        Assert.All(squad.Troops.Keys, troop => Assert.Equal((70, 70, 9), (troop.Health.MaxHealth, troop.Health.CurrentHealth, troop.Weapons[0].Damage)));
    }

    [Fact]
    public void A_squad_whose_model_fails_to_load_is_not_left_behind()
    {
        using var field = new Field();
        AlliesGroup? squad = Spawn(field, Squads.Advancing, Template.Of("test/broken", _ => throw new InvalidOperationException("no model")), []);
        Assert.Null(squad);
        Assert.Single(field.Game.TakeErrors());
        Assert.DoesNotContain(field.Game.Scenes.Active.Roots, root => !root.IsBeingDestroyed && root.Get<AlliesGroup>() is not null);
    }

    [Fact]
    public void Supporters_keep_their_distance_from_the_squad_and_never_lead_it()
    {
        using var field = new Field();
        AlliesGroup medics = Spawn(field, Squads.Following, global::Troops.Medic, [], x: 20)!;
        AlliesGroup moreMedics = Spawn(field, Squads.Following, global::Troops.Medic, [], x: 25)!;
        field.Run(1);
        Assert.Equal([20, 25], new[] { medics, moreMedics }.Select(squad => MathF.Round(squad.AvgPosition.X)));
        Spawn(field, Squads.Advancing, global::Troops.Rifleman, []);
        field.Run(3);
        Assert.Equal([5, 5], new[] { medics, moreMedics }.Select(squad => MathF.Round(squad.AvgPosition.X)));
    }

    [Fact]
    public void Two_supporters_stop_at_their_distance_from_the_leader()
    {
        using var field = new Field();
        AlliesGroup medics = Spawn(field, Squads.Following, global::Troops.Medic, [Value("SquadSize", 2)], x: 20)!;
        Ally leader = Spawn(field, Squads.Advancing, global::Troops.FlameTrooper, [])!.Troops.Keys.Single();
        field.Run(6);
        Assert.Equal(5, Vector3.Distance(medics.AvgPosition, leader.Position), 0.3f);
    }

    [Fact]
    public void Troops_do_not_leave_the_screen()
    {
        using var field = new Field();
        AlliesGroup squad = Spawn(field, Squads.Following, global::Troops.Medic, [Value("SquadSize", 5)])!;
        squad.TargetPosition = Battlefield.At(-500, -500);
        field.Run(15);
        Assert.Equal(5, squad.Troops.Count);
        Assert.All(squad.Troops.Keys, troop => Assert.True(ScreenManager.Instance!.IsOnScreen(troop.Position)));
    }

    [Fact]
    public void Troops_that_walk_in_a_row_stay_on_the_ground()
    {
        using var field = new Field();
        AlliesGroup squad = Spawn(field, Squads.Following, global::Troops.FlameTrooper, [Value("SquadSize", 9)])!;
        Ally[] row = [.. squad.Troops.Keys];
        for (int i = 0; i < row.Length; i++)
            row[i].Transform.Position = Battlefield.At(2 * i, 0) + new Vector3(0, i % 2 * 0.001f, 0);
        squad.TargetPosition = Battlefield.At(-30, 0);
        field.Run(2);
        Assert.All(row, troop => Assert.Equal(Battlefield.At(0, 0).Y, troop.Position.Y, 0.01f));
    }

    [Fact]
    public void Troops_come_back_when_their_target_is_off_the_screen()
    {
        using var field = new Field();
        Ally troop = Spawn(field, Squads.Advancing, global::Troops.FlameTrooper, [Value("Health", 1000)])!.Troops.Keys.Single();
        Enemy walker = field.AddStanding(Zombies.Walker, -5);
        walker.Stats.SetHealth(1000);
        field.Run(1);
        Assert.True(troop.Weapons[0].IsAttacking);
        float edge = ScreenManager.Instance!.BotZ();
        troop.Transform.Position = troop.Position with { Z = edge - 4 };
        walker.Transform.Position = walker.Position with { Z = edge - 4 };
        field.Run(3);
        Assert.True(ScreenManager.Instance.IsOnScreen(troop.Position), $"{troop.Position}");
    }

    [Theory]
    [InlineData(nameof(global::Troops.Rifleman))]
    [InlineData(nameof(global::Troops.Minigunner))]
    [InlineData(nameof(global::Troops.Medic))]
    [InlineData(nameof(global::Troops.FlameTrooper))]
    [InlineData(nameof(global::Troops.HeavyWalker))]
    public void All_troops_of_a_squad_attack_the_base_or_standing_enemy_that_they_have_walked_up_to(string name)
    {
        var kind = (Template)typeof(global::Troops).GetProperty(name)!.GetValue(null)!;
        Assert.Equal((12, 12), (CountAttackers(kind, EnemyBases.Hive), CountAttackers(kind, Crabs.Red)));
    }

    [Fact]
    public void Squads_that_arrive_at_the_same_position_make_room_for_each_other_and_then_stand_still()
    {
        using var field = new Field();
        for (int i = 0; i < 3; i++)
            Spawn(field, Squads.Following, global::Troops.Medic, [Value("SquadSize", 3)]);
        field.Run(6);
        Ally[] medics = [.. TransformExtensions.FindInterfacesOfType<Ally>()];
        Vector3[] positions = [.. medics.Select(medic => medic.Position)];
        Assert.Equal(9, medics.Length);
        Assert.All(medics, medic => Assert.All(medics, other => Assert.True(medic == other || Vector3.Distance(medic.Position, other.Position) > 2.2f)));      // each has a radius of 1.2
        field.Run(2);
        Assert.All(medics.Index(), medic => Assert.True(Vector3.Distance(positions[medic.Index], medic.Item.Position) < 0.1f));
    }

    private static int CountAttackers(Template troop, Template enemy)
    {
        using var field = new Field();
        AlliesGroup squad = Spawn(field, Squads.Advancing, troop, [Value("SquadSize", 12), Value("Health", 1e6f)], x: 35)!;
        SceneObject standing = enemy.Instantiate(Battlefield.At(0, 0), Quaternion.Identity);
        standing.Get<Enemy>()?.MoveSpeedScaler["test"] = 0;
        HashSet<Ally> attackers = [];
        for (int frame = 0; frame < 600; frame++)
        {
            field.Game.RunFrames();
            attackers.UnionWith(squad.Troops.Keys.Where(ally => ally.Weapons[0].IsAttacking));
            standing.Get<Damageable_Health>()?.Restore();
            standing.Get<UnitStats>()?.SetHealth(1000);
        }
        return attackers.Count;
    }

    private static AlliesGroup? Spawn(Field field, Template group, Template troop, FloatUpgrade<CustomStatData>[] values, float x = 0)
    {
        var item = new ShopTroops { Id = 0, ItemName = "test", GroupPrefab = group, Upgrades = values, ShopData = new ShopData { PrefabsReferences = [troop] } };
        Task<AlliesGroup?> spawning = TroopRange.AddSquad(item, Battlefield.At(x, 0));
        for (int frame = 0; frame < 10 && !spawning.IsCompleted; frame++)
            field.Game.RunFrames();
        return spawning.Result;
    }

    private static FloatUpgrade<CustomStatData> Value(string name, float value) => new() { ParameterName = name, BaseValue = value, CustomData = new CustomStatData() };
}
