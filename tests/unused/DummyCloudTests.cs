namespace Tests.Unused;

public class DummyCloudTests
{
    [Fact]
    public void A_stored_slot_survives_a_restart_and_requires_a_sign_in()
    {
        var folder = new MemoryFolder();
        var copy = new GameData(new TimeSpan(1, 2, 3, 4, 500), "progress");
        for (int run = 0; run < 2; run++)
        {
            using var game = new HeadlessGame(folder: folder);
            var auth = new DummyCloudServices(game.Log);
            var storage = new DummyCloudStorage(auth, game.Preferences, new ValueTextSerializer(), game.Clock, game.Log);
            storage.Initialize("Slot").Forget();
            Assert.True(storage.LoadGame().IsFaulted);

            int changes = 0;
            auth.IsSignedInChanged += _ => changes++;
            auth.ManualLogIn().Forget();
            game.RunFrames(2);
            auth.RequestAutoLoginResult().Forget();
            game.RunFrames(2);
            Assert.Equal(1, changes);

            GameData? read = null;
            storage.LoadGame().OnResult(loaded => read = loaded);
            game.RunFrames(2);
            Assert.Equal(run == 0 ? new GameData(TimeSpan.Zero, "") : copy, read);
            storage.SaveGame(copy.SavedDataAsText!, copy.TotalPlayedTime, "").Forget();
            game.Run(2.1f);
        }
        Assert.Equal("1.02:03:04.5000000", PreferencesFile.Parse(folder.Read("preferences.json"))!.Entries["DummyCloudStorage-Slot-PlayedTime"]);
    }
}
