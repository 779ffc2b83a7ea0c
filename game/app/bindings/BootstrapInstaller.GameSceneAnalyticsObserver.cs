partial class BootstrapInstaller
{
    /// <summary>Sends analytics events at the start and end of battles, except for tutorials.</summary>
    public sealed class GameSceneAnalyticsObserver
    {
        private const int FirstWaveOfInterest = 10;

        public GameSceneAnalyticsObserver(Scenes scenes)
        {
            EventManager.OnVictory += () => Note(() =>
            {
                int wave = ProgressManager.Instance.GetCurrentWave();
                AnalyticsEvents.Levels.level_end(wave);
                AnalyticsEvents.Levels.level_up(wave);
                if (wave >= FirstWaveOfInterest)
                    AnalyticsEvents.Settings.SendSettings();
            });
            EventManager.OnDefeat += () => Note(() => AnalyticsEvents.Levels.level_end(ProgressManager.Instance.GetCurrentWave()));
            EventManager.LevelStarted += wave => Note(() => AnalyticsEvents.Levels.level_start(wave));

            void Note(Action events)
            {
                if (scenes.Active.Name is not (SceneNames.FirstTutorialBattle or SceneNames.SecondTutorialBattle))
                    events();
            }
        }
    }
}
