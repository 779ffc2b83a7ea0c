public sealed class GameSceneInstaller : SceneInstaller
{
    protected override void InternalInstallBindings(Container container) =>
        container.Bind<GameSceneTutorialStarter, GameSceneTutorialStarter>().Eager();

    /// <summary>Starts the skill tutorial in the first battle in which the first skill is equipped.</summary>
    public sealed class GameSceneTutorialStarter
    {
        public GameSceneTutorialStarter(ITutorialRunner tutorialRunner, TutorialCollection tutorialCollection, Inventory inventory)
        {
            if (!tutorialRunner.IsAnyTutorialRunning && !tutorialCollection.UseSkill.IsCompleted && inventory.Skills.Slots.IsEquipped(inventory.Skills[0]))
                tutorialRunner.Run(tutorialCollection.UseSkill);
        }
    }
}
