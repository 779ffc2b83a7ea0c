namespace Tests.Weapons;

/// <summary>Base class of tests that start on an empty field for turrets.</summary>
public abstract class RangeTests : IDisposable
{
    protected Battle.Field Field { get; } = new(TurretRange.Build);

    protected HeadlessGame Game => Field.Game;

    public void Dispose()
    {
        Field.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Adds a turret that faces -x. Its first frame has not run yet.</summary>
    protected static Gun AddTurret(string name, float x = 0) => TurretRange.AddTurret(TurretRange.Form(name), Battlefield.At(x, 0));

    protected static Enemy AddDummy(float x, float z = 0) => TurretRange.AddDummy(Battlefield.At(x, z));

    /// <inheritdoc cref="Battle.Field.Present"/>
    protected IEnumerable<T> Present<T>() where T : Component => Field.Present<T>();

    /// <summary>Adds a turret, and runs frames until its skill is ready and it fires.</summary>
    protected Gun AddReadyTurret(string name, float x = 0)
    {
        Gun gun = AddTurret(name, x);
        Game.RunFrames(3);
        return gun;
    }
}
