/// <summary>
/// A crowd that marches to a base, is searched and shot at, dies and returns. It uses no random numbers, so its results can
/// be compared between engines, and its counters prove that all the work was done.
/// </summary>
public sealed class CrowdField : Component
{
    public const float Standoff = 25;       // min distance to the base
    public const int EnemyLayer = 1;

    private const int Living = 150;
    private const int StepsBetweenDeaths = 5;

    public static readonly Vector3 Base = new(40, 0, 20);

    private static readonly Vector3[] s_turrets = [new(28.2f, 0, 28.1f), new(25.5f, 0, 18.7f), new(29, 0, 9.9f), new(37.1f, 0, 4.9f), new(46.8f, 0, 5.9f)];

    private static readonly Mesh s_gun = Block(0x50C0A0, new(1.5f, 3, 1.5f), 1.5f).Mesh;
    private static readonly Mesh s_bullet = Block(0xFFE080, new(0.3f, 0.3f, 1.2f), 0).Mesh;

    private readonly Queue<CrowdEnemy> _pool = new();
    private int _step;

    public List<CrowdEnemy> Enemies { get; } = [];
    public List<CrowdGun> Guns { get; } = [];

    /// <summary>Number of enemies since the scene was loaded.</summary>
    public int Spawned { get; private set; }

    // Counters since the last reset.
    public int Hits { get; set; }
    public int Expired { get; set; }
    public int Found { get; set; }
    public double Distances { get; set; }

    public static SceneTemplate Scene => new("Crowd", scene =>
    {
        scene.Add("Sun", o =>
        {
            o.Transform.LookAlong(new Vector3(-0.4f, -1, 0.3f));
            o.Add(new Light { CastsShadows = false });
        });
        scene.Add("Camera", o =>
        {
            o.Transform.Rotation = Rotations.FromAngles(55, 0, 0);
            o.Transform.Position = o.Transform.Forward * -120;
            o.Add(new Camera { HalfHeight = 34 });
        });
        scene.Add("Ground", o => o.Add(new MeshModel { Mesh = Block(0x4A5060, new(240, 1, 240), -0.5f).Mesh }));
        scene.Add("Base", o =>
        {
            o.Transform.Position = Base;
            o.Add(new MeshModel { Mesh = Block(0x90A8C0, new(10, 10, 10), 5).Mesh });
        });
        scene.Add("Field", o => o.Add(new CrowdField()));
    });

    /// <summary>A box with twelve triangles in one colour.</summary>
    public static Shape Block(uint color, Vector3 size, float height) => Block(color, size, new Vector3(0, height, 0));

    public static Shape Block(uint color, Vector3 size, Vector3 center) => new(color, 0, solid =>
    {
        solid.HasUndersides = true;
        solid.Box(center, size, bevel: 0);
    });

    public void ResetCounters() => (Hits, Expired, Found, Distances) = (0, 0, 0, 0);

    public string Check(int steps) => FormattableString.Invariant(
        $"CHECK spawned={Spawned} hits={(double)Hits / steps:F3} expired={Expired} found={(double)Found / steps:F3} distance={Distances / Found:F3} x={Enemies.Average(enemy => enemy.Transform.Position.X):F3} head_y={Enemies.Average(enemy => enemy.JointOf(1).Y):F3} shin_z={Enemies.Average(enemy => enemy.JointOf(7).Z):F3}");

    protected override void OnCreated()
    {
        Template template = CrowdEnemy.Template;
        for (int i = 0; i < Living + 10; i++)
        {
            SceneObject enemy = template.Instantiate(Object);
            enemy.SetActive(false);
            _pool.Enqueue(enemy.Get<CrowdEnemy>()!);
        }
        for (int i = 0; i < Living; i++)
            Spawn((Living - 1 - i) * 0.1f);
        for (int i = 0; i < 25; i++)
        {
            int troop = i - s_turrets.Length;
            Vector3 position = troop < 0 ? s_turrets[i] : new Vector3(24 + (3 * (troop / 5)), 0, 2 + (6 * (troop % 5)));
            Guns.Add(Object.AddChild("gun", o =>
            {
                o.Transform.Position = position;
                o.Add(new MeshModel { Mesh = s_gun });
            }).Add(new CrowdGun { Field = this, Range = troop < 0 ? 40 : 25 }));
        }
        for (int i = 0; i < 40; i++)
            Object.AddChild("bullet", o => o.Add(new MeshModel { Mesh = s_bullet })).Add(new CrowdBullet { Field = this, Gun = Guns[i % Guns.Count], Age = i * 7 % 60 });
    }

    protected override void OnPhysicsStep()
    {
        if (_step++ % StepsBetweenDeaths != 0)
            return;
        CrowdEnemy oldest = Enemies[0];
        Enemies.RemoveAt(0);
        oldest.Object.SetActive(false);
        _pool.Enqueue(oldest);
        Spawn(0).Walk();                // it was created after its own turn in this step
    }

    private CrowdEnemy Spawn(float secondsOnTheWay)
    {
        CrowdEnemy enemy = _pool.Dequeue();
        enemy.Begin(Spawned++, secondsOnTheWay);
        enemy.Object.SetActive(true);
        Enemies.Add(enemy);
        return enemy;
    }
}
