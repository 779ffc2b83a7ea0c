public sealed class InitSceneInstaller : DummySceneInstaller;
