namespace Orvane.Duskmere.Gameplay;

/// <summary>Activates extensions in the battle. In the town they are only models.</summary>
public sealed class BaseExtensionsActvator
{
    public BaseExtensionsActvator(Scenes scenes) => BaseExtension.Added += extension =>
    {
        if (scenes.Active.Name != SceneNames.Battle || extension.Data is not { } data)
            return;
        extension.SetUpUpgrades(data.ComputeUpgrades(data.CurrentLevel));
        extension.Activate();
    };
}
