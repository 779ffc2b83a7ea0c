/// <summary>Belongs to the main building and to one of its crystals. It knows its orders, but does not walk yet.</summary>
public sealed class Worker : Component
{
    /// <summary>None once that has fallen.</summary>
    public MainBuilding? Home { get; private set; }

    public Crystal? Crystal { get; private set; }
    public float MoveSpeed { get; private set; }
    public float MineSpeed { get; private set; }

    public void Init(MainBuilding home, float moveSpeed, float mineSpeed, Crystal crystal) =>
        (Home, MoveSpeed, MineSpeed, Crystal) = (home, moveSpeed, mineSpeed, crystal);

    /// <summary>The battle is lost.</summary>
    public void Defeat() => Home = null;
}
