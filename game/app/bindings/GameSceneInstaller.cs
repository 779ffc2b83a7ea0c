using Orvane.Duskmere.Storages;

public sealed class GameSceneInstaller : SceneInstaller
{
    protected override void InternalInstallBindings(Container container) =>
        container.Bind<GameSceneTutorialStarter, GameSceneTutorialStarter>().Eager();

    /// <summary>The first battle with the first skill shows how a skill is cast.</summary>
    public sealed class GameSceneTutorialStarter
    {
        public GameSceneTutorialStarter(ITutorialRunner tutorialRunner, TutorialCollection tutorialCollection, Inventory inventory)
        {
            if (!tutorialRunner.IsAnyTutorialRunning && !tutorialCollection.UseSkill.IsCompleted && inventory.Skills.Slots.IsEquipped(inventory.Skills[0]))
                tutorialRunner.Run(tutorialCollection.UseSkill);
        }
    }
}
