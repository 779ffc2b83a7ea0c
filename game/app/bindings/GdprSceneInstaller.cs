public sealed class GdprSceneInstaller : DummySceneInstaller;
