// Stand-in until the outside services exist
public static class PlatformsFactory
{
    public static void BindPlatforms(Container container) { }

    public static async Task<InitializeResult> InitializeAsync()
    {
        await Task.Yield();
        Status_Scene.Inst.Inspection_dataToglesGDPR();
        return new InitializeResult(true, "there is nothing to start");
    }
}
