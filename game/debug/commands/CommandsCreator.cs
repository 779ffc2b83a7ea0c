using Orvane.IngameDebug;
using CommandsCategory = Orvane.IngameDebug.DebugCombandBaseExtensions.CommandsCategory;

namespace Orvane.Duskmere.IngameDebug;

/// <summary>Adds the game's own commands to the debug panel.</summary>
public sealed class CommandsCreator
{
    public CommandsCreator(DebugPanel debugPanel, Container container)
    {
        Container = container;
        debugPanel.AddCommands(CreateCommands().SelectMany(category => category));
    }

    public Container Container { get; }

    private CommandsCategory[] CreateCommands() =>
    [
        new("Money") { Add<ClearMoneyCommand>(), Add<AddMoneyCommand>(), Add<SetCoinsCommand>(), Add<SetCrystalsCommand>() },
        new("Conditions")
        {
            Add<WinCommand>(), Add<SetCurrentWaveCommand>(), Add<SetDebugWaveCommand>(), Add<ManaCostsCommand>(), Add<EnergyCostsCommand>(),
            Add<EnableUnlockConditionsCommand>(), Add<EnableGodModeCommand>(), Add<ResetDailyRewardCommand>(), Add<FillMinesCommand>(),
            Add<FillWavesBonusCommand>(), Add<FillConquerBases>(), Add<Background>(),
        },
        new("Load") { Add<TestSceneCommand>(), Add<PreviewSceneCommand>() },
        new("Gizmos") { Add<EnablePerformanceOverlayCommand>(), Add<EnableWindowListCommand>(), Add<EnableGizmosCommand>(), Add<WeaponRangeGizmos>(), Add<ConquerMapIdGizmos>() },
        new("Tutorial") { Add<RunTutorial>(), Add<ClearTutorialCache>(), Add<CompleteAllTutorials>() },
        new("Camera & Shadows") { Add<CameraClipPlaneDistance>(), Add<CameraDistance>(), Add<ShadowsDistance>(), Add<ShadowsCascadeCount>() },
        new("Danger") { Add<ClearStorage>(), Add<FetchRemoteConfig>() },
        new("Other") { Add<ExtraVolume>() },
    ];

    private T Add<T>() where T : DebugCombandBase => Container.Make<T>();
}
