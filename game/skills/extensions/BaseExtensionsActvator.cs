namespace Orvane.Duskmere.Gameplay;

/// <summary>Activates extensions in the battle. In the town they are only models.</summary>
public sealed class BaseExtensionsActvator
{
    private const string BattleScene = "GameScene";

    public BaseExtensionsActvator(Scenes scenes) => BaseExtension.Added += extension =>
    {
        if (scenes.Active.Name != BattleScene || extension.Data is not { } data)
            return;
        extension.SetUpUpgrades(data.ComputeUpgrades(data.CurrentLevel));
        extension.Activate();
    };
}
