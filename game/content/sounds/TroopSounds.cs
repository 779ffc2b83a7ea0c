/// <summary>Shots of troops. Quieter than the player's gun, because many soldiers fire at once.</summary>
public static class TroopSounds
{
    private static readonly RangedFloat s_quiet = (0, 0.15f);

    public static AudioEvent Pistol { get; } = ShellSounds.Gun6 with { Volume = s_quiet };
    public static AudioEvent Minigun { get; } = ShellSounds.Gun1 with { Volume = s_quiet };
    public static AudioEvent Rifle { get; } = ShellSounds.Gun3 with { Volume = s_quiet };
}
