using Orvane.PluginsIntegration.MobilePlatforms.Device;

namespace Tests.Services;

public class DeviceCloudStorageTests
{
    private static readonly GameData s_old = new(new TimeSpan(1, 2, 3), "old"), s_new = new(new TimeSpan(4, 5, 6), "new \U0001F680 \u0422");

    [Fact]
    public void The_old_or_the_new_copy_is_readable_after_an_interrupted_save()
    {
        bool isStopped = true;
        for (int steps = 0; isStopped; steps++)
        {
            var folder = new InterruptedFolder { WrittenPart = 0.5f };
            using var slot = new Slot(folder);
            slot.Save(s_old);
            slot.OwnCopies.Value = "";              // as if another computer had written the copy
            folder.ChangesBeforeCrash = steps;
            isStopped = Record.Exception(() => slot.Save(s_new)) is KilledException;
            folder.ChangesBeforeCrash = int.MaxValue;

            GameData read = slot.Load();
            Assert.Equal(isStopped ? s_old : s_new, read);
            Assert.Equal(isStopped, slot.Storage.IsForeign(read));
            Assert.True(isStopped || folder.List("replaced").Length == 1);
        }
    }

    [Fact]
    public void The_last_ten_replaced_copies_stay_and_nothing_else_is_deleted()
    {
        var folder = new MemoryFolder();
        folder.Write("replaced/notes.txt", "notes");
        folder.Write("replaced/2040-01-01 12.00.00 Slot.sav", "written while the clock was wrong");
        using var slot = new Slot(folder);
        for (int i = 0; i < 12; i++)
        {
            folder.Write("Slot.sav", $"damaged {i}");
            slot.Save(s_old);
        }
        Assert.Equal([.. Enumerable.Range(2, 10).Select(i => $"damaged {i}"), "notes"], folder.List("replaced").Select(folder.Read));
    }

    [Fact]
    public void Reading_a_folder_that_does_not_respond_fails_after_the_time_limit_and_works_again_later()
    {
        using var folder = DiskFolder.OpenTemporary();
        using var slot = new Slot(DiskFolder.OpenShared(folder.Path));
        slot.Save(s_old);
        TimeSpan limit = slot.Services.TimeLimit;
        slot.Services.TimeLimit = TimeSpan.FromSeconds(0.1);
        var answer = new TaskCompletionSource();
        Task reading = slot.Services.Run((_, _) => answer.Task.Wait(Timeout.Infinite));
        Assert.Throws<TimeoutException>(() => slot.Load());
        Assert.Throws<TimeoutException>(() => slot.Finish(reading));
        answer.SetResult();
        slot.Services.TimeLimit = limit;
        Assert.Equal(s_old, slot.Load());
    }

    /// <summary>A storage with an initialised slot, and the game that it needs.</summary>
    private sealed class Slot : IDisposable
    {
        private readonly HeadlessGame _game;

        public Slot(IFolder folder)
        {
            _game = SaveTree.Start(new MemoryFolder(), out StorageContainer root);
            Services = new DeviceCloudServices(null) { Instance = folder, IsSignedIn = true };
            Storage = new DeviceCloudStorage(Services, root.PlayerCache, _game.Clock);
            Storage.Initialize("Slot").Forget();
            OwnCopies = root.PlayerCache.ServicesCache.OwnCopies;
        }

        public DeviceCloudServices Services { get; }

        public DeviceCloudStorage Storage { get; }

        public IObservableProperty<string> OwnCopies { get; }

        public void Save(GameData copy) => Finish(Storage.SaveGame(copy.SavedDataAsText!, copy.TotalPlayedTime, ""));

        public GameData Load()
        {
            Task<GameData> loading = Storage.LoadGame();
            Finish(loading);
            return loading.Result;
        }

        /// <summary>Runs frames until the task is completed, because it continues on the game's thread.</summary>
        public void Finish(Task task)
        {
            for (; !task.IsCompleted; Thread.Sleep(1))
                _game.RunFrames();
            task.GetAwaiter().GetResult();
        }

        public void Dispose() => _game.Dispose();
    }
}
