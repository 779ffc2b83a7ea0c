namespace Tests;

public class SaveGuardTests
{
    private readonly MemoryFolder _disk = new();
    private readonly List<string> _said = [];

    [Fact]
    public void A_change_is_saved_within_ten_seconds()
    {
        using (HeadlessGame game = SaveTree.Start(_disk, out StorageContainer root))
        {
            game.Window.SetFocus(false);
            root.GameProgress.CurrentWave.Value = 5;
            game.Run(9.9f);
            Assert.NotNull(LocalStorage.UnsavedSince);
            game.Run(0.2f);
            Assert.Null(LocalStorage.UnsavedSince);
        }
        using (SaveTree.Start(_disk, out StorageContainer root))
            Assert.Equal(5, root.GameProgress.CurrentWave.Value);
    }

    [Fact]
    public void Frames_continue_while_the_disk_is_busy_and_closing_waits_for_the_last_change()
    {
        var disk = new InterruptedFolder();
        using (HeadlessGame game = SaveTree.Start(disk, out StorageContainer root))
        {
            game.Preferences.StartWriter();
            disk.IsReady.Reset();
            root.GameProgress.CurrentWave.Value = 5;
            LocalStorage.SaveSoon();
            game.Run(30);
            root.GameProgress.CurrentWave.Value = 6;
            game.Run(30);
            Assert.Equal("Progress since 12:00 is not saved.", game.Scenes.Persistent.Roots[0].Get<SaveGuard>()!.Question);

            using var end = new Timer(_ => disk.IsReady.Set(), null, 100, Timeout.Infinite);
            game.Window.RequestClose();
            Assert.Null(LocalStorage.UnsavedSince);
        }
        using (SaveTree.Start(disk, out StorageContainer root))
            Assert.Equal(6, root.GameProgress.CurrentWave.Value);
    }

    [Fact]
    public void The_game_stays_open_until_the_player_has_read_about_a_save_that_appeared_meanwhile()
    {
        using HeadlessGame game = SaveTree.Start(_disk, out _);
        SaveMessages.Shown += _said.Add;
        _disk.Write("preferences.json", """{ "number": 900, "saved": "2029-01-01T12:00:00", "entries": {} }""");
        game.Window.RequestClose();
        Assert.Contains("replaced/0001 2030-01-01 12.00.00 preferences.json", Assert.Single(_said), StringComparison.Ordinal);
        Assert.False(game.Window.IsClosed);
        game.Window.RequestClose();
        Assert.True(game.Window.IsClosed);
    }

    [Fact]
    public void Game_continues_on_a_full_disk_and_asks_before_closing()
    {
        using HeadlessGame game = SaveTree.Start(_disk, out StorageContainer root);
        SaveMessages.Shown += _said.Add;
        SaveGuard guard = game.Scenes.Persistent.Roots[0].Get<SaveGuard>()!;
        int asked = 0;
        guard.Asked += _ => asked++;
        LocalStorage.ForceSave();

        _disk.Size = _disk.Used;
        root.GameProgress.CurrentWave.Value = 5;
        game.Run(11);
        _disk.Size = _disk.Used;
        root.GameProgress.CurrentWave.Value = 6;
        game.Run(30);
        game.Window.RequestClose();
        Assert.Equal((1, false), (asked, game.Window.IsClosed));
        Assert.Equal("Progress since 12:00 is not saved.", guard.Question);
        guard.TryAgain();
        Assert.Equal((2, false), (asked, game.Window.IsClosed));

        _disk.Size = int.MaxValue;
        game.Run(11);
        Assert.Equal(
        [
            "The disk is full. The game could still save; please free some space.",
            "The game cannot save: the disk is full. Your progress is kept while the game runs. Free some space; it will save by itself.",
            "Saved.",
        ], _said);
        game.Window.RequestClose();
        Assert.True(game.Window.IsClosed);
    }
}
