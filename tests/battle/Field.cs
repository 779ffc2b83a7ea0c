namespace Tests.Battle;

/// <summary>A battle scene without enemies, troops and turrets.</summary>
public sealed class Field : IDisposable
{
    /// <summary>Enemy with numbers of the tests' own. In wave 1 it has 15 health and deals 3 damage.</summary>
    public static Template TestEnemy { get; } = Template.Of("test/enemy", o => o.AddEnemy(Creatures.Walker, new MeleeEnemy(), radius: 1.5f,
        health: (10, 5), damage: (2, 1), gold: (4, 0.5f), speed: (5, 5), range: 2, power: 1));

    public HeadlessGame Game { get; } = new(BootstrapInstaller.Install);

    /// <param name="build">Builds the scene. Null: an empty battlefield.</param>
    public Field(Action<Scene>? build = null)
    {
        Game.Scenes.Load(new SceneTemplate("Field", build ?? Battlefield.Build));
        Game.RunFrames(2);
    }

    public EnemyManager Enemies => EnemyManager.Instance!;

    /// <summary>Adds an enemy that faces +x, and runs one frame.</summary>
    public Enemy Add(Template kind, float x = 0, float z = 0)
    {
        Enemy enemy = kind.Instantiate(Battlefield.At(x, z), Rotations.FromAngles(0, 90, 0)).Get<Enemy>()!;
        Game.RunFrames();
        return enemy;
    }

    /// <summary>Adds an enemy that does not move.</summary>
    public Enemy AddStanding(Template kind, float x = 0, float z = 0)
    {
        Enemy enemy = Add(kind, x, z);
        enemy.MoveSpeedScaler["test"] = 0;
        enemy.Transform.Position = Battlefield.At(x, z);
        return enemy;
    }

    public Victim AddVictim(float x = 0, float z = 0) => Victim.Add(Battlefield.At(x, z)).Get<Victim>()!;

    /// <summary>Adds a target for the player's shots, which counts its hits even off screen.</summary>
    public Victim AddTarget(float x, float z = 0)
    {
        Victim target = AddVictim(x, z);
        target.Object.Layer = Layers.Enemy;
        return target;
    }

    /// <summary>Components of a type on the root objects of the scene.</summary>
    public IEnumerable<T> Present<T>() where T : Component => Game.Scenes.Active.Roots.Select(root => root.Get<T>()).OfType<T>();

    public void Run(float seconds) => Game.Run(seconds);

    public void Dispose() => Game.Dispose();
}
