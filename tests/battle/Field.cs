namespace Tests.Battle;

/// <summary>A battlefield without anybody on it.</summary>
public sealed class Field : IDisposable
{
    public HeadlessGame Game { get; } = new(BootstrapInstaller.Install);

    /// <param name="build">Left out: the bare battlefield.</param>
    public Field(Action<Scene>? build = null)
    {
        Game.Scenes.Load(new SceneTemplate("Field", build ?? Battlefield.Build));
        Game.RunFrames(2);
    }

    public EnemyManager Enemies => EnemyManager.Instance!;

    /// <summary>It looks along x, and has had its first step.</summary>
    public Enemy Add(Template kind, float x = 0, float z = 0)
    {
        Enemy enemy = kind.Instantiate(Battlefield.At(x, z), Rotations.FromAngles(0, 90, 0)).Get<Enemy>()!;
        Game.RunFrames();
        return enemy;
    }

    /// <summary>One who stays where he is.</summary>
    public Enemy AddStanding(Template kind, float x = 0, float z = 0)
    {
        Enemy enemy = Add(kind, x, z);
        enemy.MoveSpeedScaler["test"] = 0;
        enemy.Transform.Position = Battlefield.At(x, z);
        return enemy;
    }

    public Victim AddVictim(float x = 0, float z = 0) => Victim.Add(Battlefield.At(x, z)).Get<Victim>()!;

    /// <summary>A victim for the player's shots, which counts its hits wherever it stands.</summary>
    public Victim AddTarget(float x, float z = 0)
    {
        Victim target = AddVictim(x, z);
        target.Object.Layer = Layers.Enemy;
        return target;
    }

    public void Run(float seconds) => Game.Run(seconds);

    public void Dispose() => Game.Dispose();
}
