using Orvane.IngameDebug;

namespace Orvane.Duskmere.IngameDebug;

internal sealed class PreviewSceneCommand(ISceneLoader loader) : DebugCombandBase("Preview scene")
{
    public override void Execute() => loader.LoadSceneAsync("PreviewScene").Forget();
}
