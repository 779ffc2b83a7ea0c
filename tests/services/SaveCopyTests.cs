using System.Text;
using System.Text.Json.Nodes;
using Orvane.PluginsIntegration.MobilePlatforms.Device;
using Tests.App;

namespace Tests.Services;

/// <summary>The whole game with a folder for copies of the save. Each copy is identified by its wave.</summary>
public class SaveCopyTests
{
    private const string SlotName = "Duskmere-MainSave.sav";
    private const int OfSlot = 9, OfGame = 3;

    private readonly MemoryFolder _copies = new();

    /// <summary>Title of the progress that the open question recommends.</summary>
    private static string Recommended =>
        Assert.Single(WindowManager.Utility.GetWindowIfOpened(WindowHandlers.ChooseSavedGame)!._presenters, card => card.IsAnimated)._titleLabel.Text;

    /// <summary>The slot holds wave 9. The game's own progress is wave 3, or a new game's wave 1.</summary>
    /// <param name="isFirstStart">The game has a new data folder.</param>
    /// <param name="slot">State of the copy in the slot.</param>
    /// <param name="answers">Buttons that the player presses one after the other. Empty: there must be no question.</param>
    /// <param name="wave">Expected wave after the answers.</param>
    /// <param name="waveInSlot">Expected wave in the slot after the next battle. -1: the slot is damaged.</param>
    /// <param name="replaced">Expected waves of the replaced copies that were kept.</param>
    [Theory]
    [InlineData(true, "empty", "", 1, 1, "")]
    [InlineData(true, "damaged", "", 1, 1, "damaged")]
    [InlineData(true, "foreign", "Restore", OfSlot, OfSlot, "1")]
    [InlineData(true, "foreign", "No, Thanks/Cancel/No, Thanks/Start Over", 1, 1, "9")]
    [InlineData(true, "foreign", "Close", 1, OfSlot, "")]
    [InlineData(true, "unusable", "Restore/OK/Restore/OK/No, Thanks/Start Over", 1, 1, "damaged")]
    [InlineData(true, "locked", "", 1, OfSlot, "")]
    [InlineData(false, "empty", "", OfGame, OfGame, "")]
    [InlineData(false, "own", "", OfGame, OfGame, "")]
    [InlineData(false, "damaged", "", OfGame, OfGame, "damaged")]
    [InlineData(false, "foreign", "1d 1h 0m/Keep it", OfSlot, OfSlot, "3")]
    [InlineData(false, "foreign", "In the save folder/Cancel/On this computer/Keep it", OfGame, OfGame, "9")]
    [InlineData(false, "foreign", "Close", OfGame, OfSlot, "")]
    [InlineData(false, "unusable", "In the save folder/Keep it/OK/On this computer/Keep it", OfGame, OfGame, "damaged")]
    [InlineData(false, "locked", "", OfGame, OfSlot, "")]
    public void The_player_is_asked_about_a_copy_of_another_computer_and_nothing_is_lost(bool isFirstStart, string slot, string answers, int wave, int waveInSlot, string replaced)
    {
        MemoryFolder data = PrepareSlot(slot);
        if (isFirstStart)
            data = new MemoryFolder();
        using HeadlessGame game = Start(data);
        foreach (string answer in answers.Split('/', StringSplitOptions.RemoveEmptyEntries))
            Press(game, answer);
        game.RunUntilUncovered("MainScene");
        Assert.Equal(wave, ProgressManager.Instance.GetCurrentWave());

        EndBattle(game);
        _copies.Size = int.MaxValue;
        Assert.Equal(waveInSlot, WaveIn(_copies.Read(SlotName)));
        Assert.Equal(replaced, string.Join(", ", _copies.List("replaced").Select(_copies.Read).Select(text => WaveIn(text) is >= 0 and var found ? $"{found}" : "damaged")));
    }

    [Fact]
    public void A_closed_question_is_asked_again_and_a_copy_that_was_not_chosen_can_be_put_back()
    {
        MemoryFolder data = PrepareSlot("foreign");
        using (HeadlessGame game = Start(data))
        {
            Press(game, "Close");
            game.RunUntilUncovered("MainScene");
            game.Window.Close();
        }
        using (HeadlessGame game = Start(data))
        {
            game.RunUntil(() => WindowManager.Utility.TopmostWindow is AWindowBase { IsOpened: true });
            Assert.Equal("On this computer", Recommended);          // played after the question was closed
            Press(game, "On this computer");
            Press(game, "Keep it");
            game.RunUntilUncovered("MainScene");
            game.Window.Close();
        }
        _copies.Move(Assert.Single(_copies.List("replaced")), SlotName);
        using (HeadlessGame game = Start(data))
        {
            Press(game, "In the save folder");
            Press(game, "Keep it");
            game.RunUntilUncovered("MainScene");
            Assert.Equal(OfSlot, ProgressManager.Instance.GetCurrentWave());
        }
    }

    [Theory]
    [InlineData("foreign", "In the save folder", OfSlot, OfGame)]
    [InlineData("foreign", "On this computer", OfGame, OfSlot)]
    [InlineData("own", "On this computer", OfGame, OfSlot)]
    public void A_folder_that_is_available_again_can_be_used_from_the_settings(string slot, string answer, int wave, int replaced)
    {
        MemoryFolder data = PrepareSlot(slot);
        _copies.Size = -1;
        using HeadlessGame game = Start(data);
        game.RunUntilUncovered("MainScene");
        WindowManager.CreateWindowAsync(WindowHandlers.Settings).Forget();
        Press(game, "Save copies");
        Assert.Equal("No connection to the save folder. Please check its drive.", WindowManager.Utility.GetWindowIfOpened(WindowHandlers.MessageBox)!._message.Text);
        Press(game, "OK");

        _copies.Size = int.MaxValue;
        Press(game, "Save copies");
        Press(game, answer);
        Press(game, "Keep it");
        game.RunUntil(() => !WindowManager.Utility.IsAnyWindowOpened);
        game.RunUntilUncovered("MainScene");
        Assert.Equal((wave, wave), (ProgressManager.Instance.GetCurrentWave(), WaveIn(_copies.Read(SlotName))));
        Assert.Equal(replaced, WaveIn(_copies.Read(Assert.Single(_copies.List("replaced")))));
    }

    [Theory]
    [InlineData("own", 20)]
    [InlineData("foreign", OfSlot)]
    public void A_question_of_the_settings_that_is_closed_stops_the_copies_only_if_the_stored_one_is_foreign(string slot, int waveInSlot)
    {
        MemoryFolder data = PrepareSlot(slot);
        _copies.Size = -1;
        using HeadlessGame game = Start(data);
        game.RunUntilUncovered("MainScene");
        WindowManager.CreateWindowAsync(WindowHandlers.Settings).Forget();
        game.RunUntil(() => WindowManager.Utility.TopmostWindow is AWindowBase { IsOpened: true });
        _copies.Size = int.MaxValue;
        Press(game, "Save copies");
        Press(game, "Close");
        ProgressManager.Instance.SetCurrentWave(20);
        EndBattle(game);
        Assert.Equal(waveInSlot, WaveIn(_copies.Read(SlotName)));
    }

    [Fact]
    public void A_copy_of_another_computer_that_appears_during_the_game_is_kept_as_replaced()
    {
        using HeadlessGame game = Start(PrepareSlot("own"));
        game.RunUntilUncovered("MainScene");
        MakeForeign();
        EndBattle(game);
        Assert.Equal((OfGame, OfSlot), (WaveIn(_copies.Read(SlotName)), WaveIn(_copies.Read(Assert.Single(_copies.List("replaced"))))));
    }

    /// <summary>Two computers take turns with the same folder. Some sessions end with a kill, before or after the copy is written, and the clocks jump.</summary>
    [Fact]
    public void The_recommended_progress_is_the_one_that_was_played_last_and_the_other_one_is_put_aside()
    {
        var random = new RandomNumbers(2);
        MemoryFolder[] computers = [new(), new()];
        int[] waves = [1, 1];
        int last = 0, questions = 0;
        for (int session = 1; session <= 12; session++)
        {
            int computer = random.Range(0, 2);
            using HeadlessGame game = Start(computers[computer]);
            game.Dates.Now += TimeSpan.FromDays(random.Range(-400, 400));
            game.RunUntil(() => WindowManager.Utility.TopmostWindow is AWindowBase { IsOpened: true } || game.Scenes.Active.Name == "MainScene");
            if (WindowManager.Utility.TopmostWindow is Window_ChooseSavedGame window)
            {
                questions++;
                Assert.Equal(last == computer ? "On this computer" : "In the save folder", Recommended);
                int inFolder = WaveIn(_copies.Read(SlotName));
                string answer = window._presenters[random.Range(0, 2)]._titleLabel.Text;
                (int kept, int replaced) = answer == "On this computer" ? (waves[computer], inFolder) : (inFolder, waves[computer]);
                Press(game, answer);
                Press(game, "Keep it");
                Assert.Equal(replaced, WaveIn(_copies.Read(_copies.List("replaced")[^1])));
                waves[computer] = kept;
            }
            else if (WindowManager.Utility.TopmostWindow is not null)
            {
                Press(game, "Restore");
                waves[computer] = WaveIn(_copies.Read(SlotName));
            }
            game.RunUntilUncovered("MainScene");
            Assert.Equal(waves[computer], ProgressManager.Instance.GetCurrentWave());

            ProgressManager.Instance.SetCurrentWave(waves[computer] = 10 + session);
            LocalStorage.ForceSave();
            last = computer;
            if (random.Range(0, 4) > 0)
                EndBattle(game);
            if (random.Range(0, 2) > 0)
                game.Window.Close();
        }
        Assert.True(questions > 2, $"{questions} questions");
    }

    [Fact]
    public void Requests_during_an_upload_cause_one_more_upload_and_after_a_sign_out_none()
    {
        var storage = new SlowStorage();
        DummyCloudServices auth = null!;
        using HeadlessGame game = StartedGame.Begin(rebind: container =>
        {
            container.Bind<ICloudAuth>(auth = new DummyCloudServices(container.Get<Log>()));
            container.Bind<ICloudStorage>(storage);
        });
        game.RunUntilUncovered("MainScene");
        for (int i = 0; i < 3; i++)
            EndBattle(game);
        Assert.Equal(1, storage.Uploads);
        storage.Answer();
        Assert.Equal(2, storage.Uploads);
        storage.Answer();
        Assert.Equal(2, storage.Uploads);

        auth.LogOut().Forget();
        EndBattle(game);
        Assert.Equal(2, storage.Uploads);
    }

    /// <summary>Plays until the slot contains wave 9 and the game is at wave 3.</summary>
    private MemoryFolder PrepareSlot(string state)
    {
        var data = new MemoryFolder();
        using (HeadlessGame game = Start(data))
        {
            game.RunUntilUncovered("MainScene");
            ProgressManager.Instance.SetCurrentWave(OfSlot);
            EndBattle(game);
            ProgressManager.Instance.SetCurrentWave(OfGame);
            game.Window.Close();
        }
        Assert.Equal(OfSlot, WaveIn(_copies.Read(SlotName)));
        if (state == "empty")
            _copies.Delete(SlotName);
        else if (state == "damaged")
            _copies.Write(SlotName, _copies.Read(SlotName)[..1000]);
        else if (state != "own")
            MakeForeign(state == "unusable" ? "no progress" : null);
        if (state == "locked")
            _copies.Size = -1;
        return data;
    }

    /// <param name="progress">Replaces the progress in the copy.</param>
    private void MakeForeign(string? progress = null)
    {
        JsonNode file = JsonNode.Parse(_copies.Read(SlotName))!;
        if (progress is not null)
            file["content"] = Convert.ToBase64String(Encoding.Unicode.GetBytes(progress));
        file["playedTime"] = "1.01:00:00";
        _copies.Write(SlotName, file.ToJsonString());
    }

    private HeadlessGame Start(MemoryFolder data) =>
        StartedGame.Begin(data, container => container.Bind(new DeviceCloudServices(null) { Instance = _copies }));

    private static void EndBattle(HeadlessGame game)
    {
        game.Scenes.Persistent.Container.Get<SignalBus>().Fire(new Signal_ExitFromEndGamePanel());
        game.Run(0.6f);
    }

    private static void Press(HeadlessGame game, string text)
    {
        game.RunUntil(() => WindowManager.Utility.TopmostWindow is AWindowBase { IsOpened: true });
        var window = (AWindowBase)WindowManager.Utility.TopmostWindow!;
        Button button = text == "Close" ? window.CloseButton!
            : window.Object.AllInChildren<Button>().First(button => button.Object.AllInChildren<Label>().Any(label => label.Text == text));
        FakeMouse.Click(button);
        game.Run(0.5f);
    }

    private static int WaveIn(string text)
    {
        try
        {
            string save = Encoding.Unicode.GetString(Convert.FromBase64String((string)JsonNode.Parse(text)!["content"]!));
            return int.Parse((string)JsonNode.Parse(save)!["S"]!["G"]!["W"]!, null);
        }
        catch (System.Text.Json.JsonException)
        {
            return -1;
        }
    }

    private sealed class SlowStorage : ICloudStorage
    {
        private TaskCompletionSource _upload = new();

        public int Uploads { get; private set; }

        public bool IsSignedIn => true;

        public bool IsInSigningProcess => false;

        public void Answer()
        {
            TaskCompletionSource upload = _upload;
            _upload = new TaskCompletionSource();
            upload.SetResult();
        }

        public Task Initialize(string saveName) => Task.CompletedTask;

        public Task<GameData> LoadGame() => Task.FromResult(default(GameData));

        public Task SaveGame(string dataAsText, TimeSpan totalPlayedTime, string description)
        {
            Uploads++;
            return _upload.Task;
        }

        public bool IsForeign(GameData copy) => false;

        public Task KeepReplaced(GameData progress) => Task.CompletedTask;

        public void TakeOver(GameData copy) { }
    }
}
