/// <summary>Template of the audio manager.</summary>
public static class AudioManagers
{
    public static Template Standard => Template.Of("audio-manager", Build);

    public static void Build(SceneObject o) => o.Add(new AudioManager { MenuMusic = MenuTrack.Compose, GameplayMusic = BattleTrack.Compose });
}
