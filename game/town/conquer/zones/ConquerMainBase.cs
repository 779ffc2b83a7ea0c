/// <summary>The player's outpost on a zone.</summary>
public sealed class ConquerMainBase : Component
{
    /// <summary>Played when the zone has just been won.</summary>
    public Particles? UnlockedVfx { get; init; }

    public void PlayUnlockedFx() => UnlockedVfx?.Play();
}
