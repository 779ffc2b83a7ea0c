namespace Engine.Tests.Assets;

public class AssetTests
{
    [Fact]
    public void Handles_share_an_asset_until_all_are_released()
    {
        using var game = new HeadlessGame();
        int made = 0;
        game.Assets.Add("lamp", () => $"lamp {++made}");

        AssetHandle<string> first = game.Assets.Load<string>("lamp"), second = game.Assets.Load<string>("lamp");
        Assert.Same(first.Result, second.Result);

        first.Release();
        first.Release();                // the second release has no effect
        AssetHandle<string> third = game.Assets.Load<string>("lamp");
        Assert.Equal("lamp 1", third.Result);

        second.Release();
        third.Release();
        Assert.Equal("lamp 2", game.Assets.Load<string>("lamp").Result);
    }

    [Fact]
    public async Task Task_fails_with_the_unknown_address()
    {
        using var game = new HeadlessGame();
        AssetHandle<string> handle = game.Assets.Load<string>("nowhere");

        Assert.True(handle.Task.IsCompleted);
        Assert.Null(handle.Result);
        Assert.Contains("nowhere", (await Assert.ThrowsAsync<KeyNotFoundException>(() => handle.Task)).Message);
    }
}
