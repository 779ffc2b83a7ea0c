public sealed class MainSceneInstaller : DummySceneInstaller;
