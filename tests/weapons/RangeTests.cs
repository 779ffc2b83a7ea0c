namespace Tests.Weapons;

/// <summary>Each test begins on an empty range for turrets.</summary>
public abstract class RangeTests : IDisposable
{
    protected RangeTests()
    {
        Game.Scenes.Load(new SceneTemplate("Range", TurretRange.Build));
        Game.RunFrames(2);
    }

    protected HeadlessGame Game { get; } = new(BootstrapInstaller.Install);

    public void Dispose()
    {
        Game.Dispose();
        GC.SuppressFinalize(this);
    }
}
