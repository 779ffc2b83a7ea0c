namespace Tests.Weapons;

/// <summary>Each test begins on an empty range for turrets.</summary>
public abstract class RangeTests : IDisposable
{
    protected Battle.Field Field { get; } = new(TurretRange.Build);

    protected HeadlessGame Game => Field.Game;

    public void Dispose()
    {
        Field.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>It looks along -x, and has not had its first frame yet.</summary>
    protected static Gun AddTurret(string name, float x = 0) => TurretRange.AddTurret(TurretRange.Form(name), Battlefield.At(x, 0));

    protected static Enemy AddDummy(float x, float z = 0) => TurretRange.AddDummy(Battlefield.At(x, z));

    /// <summary>All of a kind that are out on the range.</summary>
    protected IEnumerable<T> Present<T>() where T : Component => Game.Scenes.Active.Roots.Select(root => root.Get<T>()).OfType<T>();

    /// <summary>Its skill is ready, and it has begun to fire.</summary>
    protected Gun AddReadyTurret(string name, float x = 0)
    {
        Gun gun = AddTurret(name, x);
        Game.RunFrames(3);
        return gun;
    }
}
