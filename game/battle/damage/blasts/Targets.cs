/// <summary>Groups that an explosion can damage.</summary>
[Flags]
public enum Targets
{
    None = 0,
    Enemies = 1,
    EnemiesTroops = Enemies,
    PlayerTroops = 16,
    PlayerStructures = 256,
    Player = PlayerTroops | PlayerStructures,
    All = -1,
}
