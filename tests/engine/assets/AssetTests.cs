using Engine.Assets;

namespace Engine.Tests.Assets;

public class AssetTests
{
    [Fact]
    public void What_two_hold_is_shared_until_both_have_let_go()
    {
        using var game = new HeadlessGame();
        int made = 0;
        game.Assets.Add("lamp", () => $"lamp {++made}");

        AssetHandle<string> first = game.Assets.Load<string>("lamp"), second = game.Assets.Load<string>("lamp");
        Assert.Same(first.Result, second.Result);

        first.Release();
        first.Release();                // twice is once
        Assert.Equal("lamp 1", game.Assets.Load<string>("lamp").Result);
        second.Release();
    }

    [Fact]
    public async Task A_wrong_address_is_said_in_the_task()
    {
        using var game = new HeadlessGame();
        AssetHandle<string> handle = game.Assets.Load<string>("nowhere");

        Assert.True(handle.IsDone);
        Assert.Null(handle.Result);
        Assert.Contains("nowhere", (await Assert.ThrowsAsync<KeyNotFoundException>(() => handle.Task)).Message);
    }
}
