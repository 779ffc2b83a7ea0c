using Orvane.IngameDebug;

namespace Orvane.Duskmere.IngameDebug;

internal sealed class TestSceneCommand(ISceneLoader loader) : DebugCombandBase("Enemy test")
{
    public override void Execute() => loader.LoadSceneAsync(nameof(TestEnemyScene)).Forget();
}

internal sealed class PreviewSceneCommand(ISceneLoader loader) : DebugCombandBase("Preview scene")
{
    public override void Execute() => loader.LoadSceneAsync("PreviewScene").Forget();
}
