using Orvane.Duskmere;
using Orvane.Duskmere.Gameplay;

/// <summary>Binds services that exist as long as the program. Their order matters: handlers of the same event are called in it.</summary>
public sealed partial class BootstrapInstaller : SceneInstaller
{
    public static void Install(Container container) => new BootstrapInstaller().InstallBindings(container);

    protected override void InternalInstallBindings(Container container)
    {
        container.Get<AssetLibrary>().AddContentOf(typeof(BootstrapInstaller).Assembly);
        container.Get<SignalBus>().Declare<Signal_ExitFromEndGamePanel>();
        container.Bind<SingletonAdapter, SingletonAdapter>().Eager();
        container.Bind<ITutorialRunner, TutorialRunner>();
        container.Bind<TutorialRunnerSingletonAdapter, TutorialRunnerSingletonAdapter>().Eager();
        container.Bind(CreateTutorials(container));
        SaveInstaller.BindStorage(container, Catalogue.Create());

        container.Bind<ILoadingScreen>(_ => LoadingScreens.Standard.Instantiate().Get<Orvane.UI.LoadingScreen>()!).Eager();
        container.Bind<ISceneLoader, Orvane.SceneManagemant.SceneLoader>().Eager();
        container.Bind<SceneLoader, SceneLoader>().Eager();
        container.Bind<LoadingScreen, LoadingScreen>().Eager();
        container.Bind<IAdService, CatalogueClips>();
        container.Bind<IRewardedVideo>(_ => AdManager.Instance!);       // null in scenes without the manager, which then offer no videos
        container.Bind<InterstitialAdObserver, InterstitialAdObserver>().Eager();
        container.BindLasting<WindowManager>().Eager();
        container.Bind<WindowManagerAdapter, WindowManagerAdapter>().Eager();
        container.Bind<IWindowFactory, Orvane.Duskmere.Factories.WindowsFactory>().Eager();
        container.Bind<MusicPlayer, MusicPlayer>().Eager();

        container.BindLasting(FakeShadows.Drawer).Eager();
        container.BindLasting<RenderSettings>().Eager();
        container.Bind<IProjectileFactory, Orvane.Duskmere.Factories.ProjectileFactory>();
        container.Bind<ProjectileFactory, ProjectileFactory>().Eager();
        container.Bind<GameSceneAnalyticsObserver, GameSceneAnalyticsObserver>().Eager();

        PlatformsFactory.BindPlatforms(container);
        container.Bind<ICloudStorageAutoSaver, CloudStorageAutosaver>().Eager();
        container.Bind<CloudServicesObserver, CloudServicesObserver>().Eager();
        StartPlatforms(container.Get<Log>()).Forget();
        container.Bind<BaseExtensionsActvator, BaseExtensionsActvator>().Eager();
        container.Bind<PassiveSkillsActvator, PassiveSkillsActvator>().Eager();
        container.Bind<SceneLoadingSoundsReleaser, SceneLoadingSoundsReleaser>().Eager();
    }

    private static TutorialCollection CreateTutorials(Container container) => new(
        beginGameTutorial: () => container.Make<Orvane.Duskmere.Tutorial.BeginGameTutorial>(),
        buyWeapon: () => container.Make<BuyWeaponTutorial>(),
        buildConvertOperationsCenter: () => container.Make<BuildConvertOperationsCenterTutorial>(),
        useSkill: () => container.Make<UseSkillTutorial>(),
        waveProgressWaindow: () => container.Make<WaveProgressWindowTutorial>(),
        conquerMode: () => container.Make<ConquerModeTutorial>());

    private static async Task StartPlatforms(Log log)
    {
        log.Info("Initializing platforms integration...");
        InitializeResult result = await PlatformsFactory.InitializeAsync();
        log.Info($"Platforms integration initialized: {result.Success}: with message: {result.Message}");
    }
}
