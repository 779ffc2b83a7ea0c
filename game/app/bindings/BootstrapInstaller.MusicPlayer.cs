partial class BootstrapInstaller
{
    /// <summary>Selects the battle music in battle scenes and the menu music in all others.</summary>
    public sealed class MusicPlayer
    {
        private static readonly string[] s_battles = [SceneNames.Battle, "TestEnemyScene", SceneNames.FirstTutorialBattle, SceneNames.SecondTutorialBattle];

        public MusicPlayer(ISceneLoader sceneLoader) => sceneLoader.SceneLoaded += args =>
        {
            if (AudioManager.Instance is { } manager)
                manager.Snapshot = s_battles.Contains(args.ToScene) ? manager.GameplaySnapshot : manager.MenuSnapshot;
        };
    }
}
