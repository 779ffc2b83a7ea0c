/// <summary>The player's outpost in a zone.</summary>
public sealed class ConquerMainBase : Component
{
    /// <summary>Plays when the zone has just been won.</summary>
    public Particles? UnlockedVfx { get; init; }

    public void PlayUnlockedFx() => UnlockedVfx?.Play();
}
