/// <summary>Small battlefield or town far away from everything else, where a clip shows an item in action. It has its own ground, light and camera.</summary>
/// <remarks>Everything on it fights as in a battle: it replaces the managers of the scene, whose own units stand still meanwhile.</remarks>
public sealed class ClipBattlefield : Component
{
    /// <summary>Health of an enemy that falls after one hit, and damage of a hit.</summary>
    public const float Hit = 1;

    private const float CorpseTime = 8, LeftEdge = -27, CameraDistance = 60, ZoomPerSecond = 0.02f, TurnPerSecond = 1.8f, Reach = 400;

    private static readonly Vector3 s_origin = new(3000, GroundPlane.Height, 0);

    private static readonly Func<Creature>[] s_kinds = [() => Creatures.Walker, () => Creatures.Runner, () => Creatures.Claw];

    private Vector3 _focus;
    private float _pitch, _yaw;

    public required Camera Camera { get; init; }

    /// <summary>Creates the battlefield and starts the action, which ends when the returned object is destroyed.</summary>
    public static SceneObject Build(ShopItem item)
    {
        SceneObject o = Game.Current.Scenes.Active.Add("Clip battlefield", o => Build(o, isTown: item is ShopBuilding));
        ClipBattlefield field = o.Get<ClipBattlefield>()!;
        field.StartRoutine(field.Play(item));
        return o;
    }

    /// <summary>Builds the meshes of all clips in the background, so that the first clip starts at once.</summary>
    public static void Prepare() => _ = Task.Run(static () =>
    {
        foreach (Part part in s_kinds.SelectMany(static kind => kind().Variants).SelectMany(static rig => rig.Parts.ToArray()))
            _ = part.Shape.Mesh.Bounds;
        foreach (Mesh mesh in ClipScenery.Meshes)
            _ = mesh.Bounds;
    });

    /// <summary>Position on the ground of the battlefield, or above it.</summary>
    public static Vector3 At(float x, float z, float height = 0) => s_origin + new Vector3(x, height, z);

    /// <summary>Places the camera, which then slowly moves on.</summary>
    public void Look(Vector3 at, float pitch, float yaw, float halfHeight)
    {
        (_focus, _pitch, _yaw, Camera.HalfHeight) = (at, pitch, yaw, halfHeight);
        OnUpdate();
    }

    /// <summary>Adds enemies that run to the right, in rows of three. Each that falls is followed by another one from the left.</summary>
    /// <param name="x">Position of the first row.</param>
    /// <param name="z">Middle of the rows.</param>
    /// <param name="hits">Hits until one falls.</param>
    /// <param name="rows">Number of rows.</param>
    public void AddHorde(float x, float z, int hits = 1, int rows = 7)
    {
        for (int i = 0; i < 3 * rows; i++)
        {
            Func<Creature> kind = s_kinds[i * 7 % 5 % s_kinds.Length];
            Template template = Template.Of($"clip/{kind().Name}", o => o.AddEnemy(kind(), new MeleeEnemy(), radius: 1.5f, health: (Hit, 0), damage: (0, 0), gold: (0, 0), speed: (4.5f, 6), range: 2, power: 0));
            AddEnemy(template, At(x - (3.8f * (i / 3)) - (i * 5 % 7 * 0.4f), z + (((i % 3) - 1) * 3.9f) + (i * 3 % 5 * 0.3f)), hits);
        }
    }

    /// <summary>Adds a turret that looks to the left, cannot be destroyed and fires by itself.</summary>
    /// <param name="template">Template of the turret.</param>
    /// <param name="position">Position on the ground.</param>
    /// <param name="maxDelay">Max seconds between two shots.</param>
    public Gun AddTurret(Template template, Vector3 position, float maxDelay = float.MaxValue)
    {
        Gun gun = template.Instantiate(position, Quaternion.Identity, Object).Get<Gun>()!;
        gun.turret.Transform.LookAlong(-Vector3.UnitX);
        gun.baseShootDelay = MathF.Min(gun.baseShootDelay, maxDelay);
        gun.GodMode(true);
        gun.InvokeNextFrame(() => gun.damage = Hit);        // after it has read the damage of its level
        return gun;
    }

    private static void Build(SceneObject o, bool isTown)
    {
        o.Transform.Position = s_origin;
        o.Layer = Layers.Ground;
        o.Add(new BoxCollider { Center = new(0, -5, 0), Size = new(200, 10, 200), StopsBodies = true });
        ClipScenery.Build(o, isTown);
        o.AddChild("Camera", eye =>
        {
            eye.Add(new CameraShake());
            o.Add(new ClipBattlefield { Camera = eye.Add(new Camera { FarClip = 3 * CameraDistance }) });
        });
        o.AddChild("Managers", managers =>
        {
            managers.Add(new ScreenManager { IsTemporary = true, Area = Rect.Around(new(s_origin.X, s_origin.Z), new(110, 80)) });
            managers.Add(new EnemyManager { IsTemporary = true });
            managers.Add(new StructureManager { IsTemporary = true });
            managers.Add(new AllyManager { IsTemporary = true });
        });
    }

    private IEnumerator<Wait> Play(ShopItem item) => item switch
    {
        ShopWeapon turret => TurretClip.Play(this, turret),
        ShopTroops squad => SquadClip.Play(this, squad),
        ShopBuilding building => BuildingClip.Play(this, building),
        ShopSkill { CastType: SkillCastType.PositionInSquare } skill => LandedSkillClip.Play(this, skill),
        ShopSkill { CastType: SkillCastType.Line or SkillCastType.Position } skill => StrikeClip.Play(this, skill),
        _ => PlayerBaseClip.Play(this, item),
    };

    private void AddEnemy(Template template, Vector3 position, int hits)
    {
        SceneObject o = template.Instantiate(position, Rotations.FromAngles(0, 90, 0), Object);
        o.Get<UnitStats>()!.P_MaxHealth = hits * Hit;
        Enemy enemy = o.Get<Enemy>()!;
        enemy.SetSpeedType(random: true);
        enemy.destroyTime = CorpseTime;
        enemy.Killed += _ => AddEnemy(template, position with { X = At(LeftEdge, 0).X }, hits);
    }

    protected override void OnCreated()
    {
        // They would ask the managers of the battlefield for their targets.
        foreach (Component unit in Game.Current.Scenes.Active.AllInChildren<Component>().Where(part => part is (Enemy or AlliesGroup or Ally or WeaponBase) and { IsEnabled: true }))
        {
            unit.IsEnabled = false;
            UntilRemoved(() => unit.IsEnabled = unit.Exists());
        }
    }

    protected override void OnUpdate()
    {
        _yaw += TurnPerSecond * Clock.Delta;
        Camera.HalfHeight *= 1 - (ZoomPerSecond * Clock.Delta);
        Camera.Transform.Rotation = Rotations.FromAngles(_pitch, _yaw, 0);
        Camera.Transform.Position = _focus - (Camera.Transform.Forward * CameraDistance);
    }

    /// <summary>Removes what the weapons have left in the scene: shots, fires and blasts.</summary>
    protected override void OnRemoved()
    {
        foreach (SceneObject root in Game.Current.Scenes.Active.Roots.ToArray())
        {
            if (root != Object && Vector3.Distance(root.Transform.Position, s_origin) < Reach)
                root.Destroy();
        }
    }
}
