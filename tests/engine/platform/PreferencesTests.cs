namespace Tests;

public class PreferencesTests
{
    private readonly InterruptedFolder _disk = new();
    private readonly SettableDates _dates = new();

    [Fact]
    public void After_a_crash_at_any_step_of_a_save_the_old_or_the_new_one_can_be_read()
    {
        foreach (float part in new[] { 0, 0.5f, 1 })
        {
            for (int steps = 0; steps < 4; steps++)
            {
                var disk = new InterruptedFolder();
                Save(disk, 1);
                Save(disk, 2);
                (disk.ChangesBeforeCrash, disk.WrittenPart) = (steps, part);
                bool isDone = TrySave(disk, 3);
                disk.ChangesBeforeCrash = int.MaxValue;

                Assert.InRange(Start(disk).GetInt("state"), isDone ? 3 : 2, 3);
                Assert.Equal(LoadingResult.Loaded, Start(disk).Loading);
                Save(disk, 4);
                Assert.Equal(4, Start(disk).GetInt("state"));
            }
        }
    }

    [Fact]
    public void Repeated_crashes_never_lose_a_completed_save()
    {
        var random = new RandomNumbers(7);
        int completed = 0;
        for (int state = 1; state < 300; state++)
        {
            (_disk.ChangesBeforeCrash, _disk.WrittenPart) = (random.Range(0, 8), random.Range(0f, 1f));
            if (TrySave(_disk, state))
                completed = state;
            _disk.ChangesBeforeCrash = int.MaxValue;
            if (state % 2 != 0)
                continue;
            int loaded = Start(_disk).GetInt("state");
            Assert.InRange(loaded, completed, state);
            completed = loaded;             // the start has finished an interrupted save
        }
        Assert.NotEqual(0, completed);
    }

    [Fact]
    public void Damaged_file_is_kept_and_the_previous_one_is_used()
    {
        Save(_disk, 1);
        _dates.Now += TimeSpan.FromMinutes(5);
        Save(_disk, 2);
        _disk.Write("preferences.json", _disk.Read("preferences.json")[..20]);

        Preferences found = Start(_disk);
        Assert.Equal((LoadingResult.LoadedOlder, 1), (found.Loading, found.GetInt("state")));
        Assert.Equal(new TimeSpan(12, 0, 0), found.SavedAt.TimeOfDay);
        Assert.Equal(["damaged/0001 2030-01-01 12.05.00 preferences.json"], _disk.List("damaged"));
        Assert.Equal((LoadingResult.Loaded, 1), (Start(_disk).Loading, Start(_disk).GetInt("state")));
    }

    [Fact]
    public void New_game_starts_if_all_copies_are_damaged_and_the_last_five_are_kept()
    {
        for (int day = 1; day <= 4; day++)
        {
            Save(_disk, 1);
            Save(_disk, 2);
            _disk.Write("preferences.json", "");
            _disk.Write("preferences.old", "{\"number\":");
            _dates.Now += TimeSpan.FromDays(1);

            Preferences found = Start(_disk);
            Assert.Equal((LoadingResult.LoadedNothing, 0), (found.Loading, found.GetInt("state")));
            Assert.Equal(LoadingResult.Loaded, Start(_disk).Loading);
        }
        Assert.Equal(5, _disk.List("damaged").Length);
        Assert.Contains("damaged/0008 2030-01-05 12.00.00 preferences.old", _disk.List("damaged"));
    }

    [Fact]
    public void Full_disk_allows_one_more_save_and_saving_resumes_with_free_space()
    {
        var disk = new MemoryFolder();
        Preferences preferences = Start(disk);
        Assert.Equal(SavingResult.Saved, Flush(1));

        disk.Size = disk.Used;
        Assert.Equal(SavingResult.SavedFromReserve, Flush(2));
        Assert.Equal(SavingResult.Saved, Flush(3));         // in the space of the deleted reserve file
        Assert.False(disk.Has("reserve"));

        disk.Size = disk.Used;                              // another program has used up that space too
        Assert.Equal(SavingResult.DiskFull, Flush(4));
        Assert.Equal(3, Start(disk).GetInt("state"));

        disk.Size = int.MaxValue;
        Assert.Equal(SavingResult.Saved, Flush(5));
        Assert.True(disk.Has("reserve"));
        Assert.Equal(5, Start(disk).GetInt("state"));

        SavingResult Flush(int state)
        {
            preferences.SetInt("state", state);
            return preferences.Flush();
        }
    }

    /// <summary>The file of the second save has this text in another place, or is replaced.</summary>
    [Theory]
    [InlineData("\"gold\": \"1234\"", "\"gold\": \"1434\"")]        // one changed bit
    [InlineData("\"number\": 2", "\"number\": -5")]
    [InlineData("2030-01-01T12", "2030-01-01T13")]
    public void The_previous_save_is_used_if_a_value_was_changed_on_the_disk(string text, string changed)
    {
        Save(_disk, 1);
        Preferences preferences = Start(_disk);
        preferences.SetInt("state", 2);
        preferences.SetString("gold", "1234");
        preferences.Flush();
        string file = _disk.Read("preferences.json");
        Assert.Contains(text, file, StringComparison.Ordinal);
        _disk.Write("preferences.json", file.Replace(text, changed, StringComparison.Ordinal));
        Assert.Equal(1, Start(_disk).GetInt("state"));
    }

    [Theory]
    [InlineData(-5)]
    [InlineData(long.MaxValue)]
    public void A_save_without_a_hash_is_valid_whatever_its_number(long number)
    {
        _disk.Write("preferences.json", $$"""{ "number": {{number}}, "saved": "2029-01-01T12:00:00", "entries": { "state": "7" } }""");
        Assert.Equal((LoadingResult.Loaded, 7), (Start(_disk).Loading, Start(_disk).GetInt("state")));
        Save(_disk, 8);
        Assert.Equal(8, Start(_disk).GetInt("state"));
    }

    [Fact]
    public void A_save_that_appears_after_the_start_is_kept()
    {
        Preferences early = Start(_disk);           // the disk with the save is not there yet
        Save(_disk, 7);
        early.SetInt("state", 1);
        early.Flush();
        early.Flush();
        Assert.Equal(1, Start(_disk).GetInt("state"));

        Assert.Equal(Path.Combine(_disk.Path, "replaced/0001 2030-01-01 12.00.00 preferences.json"), early.ForeignFile);
        _disk.Move(Assert.Single(_disk.List("replaced")), "preferences.json");
        Assert.Equal(7, Start(_disk).GetInt("state"));
    }

    [Fact]
    public void No_new_game_starts_while_the_disk_does_not_answer()
    {
        using var disk = DiskFolder.OpenTemporary();
        string loop = Path.Combine(disk.Path, "loop");
        File.CreateSymbolicLink(loop, loop);
        using var folder = DiskFolder.Open(loop);
        Assert.Throws<UnreadableFileException>(() => Start(folder));
    }

    [Fact]
    public void A_link_with_the_name_of_a_file_is_replaced_and_its_target_stays()
    {
        using var folder = DiskFolder.OpenTemporary();
        folder.Write("diary.txt", "Monday");
        File.CreateSymbolicLink(Path.Combine(folder.Path, "preferences.new"), Path.Combine(folder.Path, "diary.txt"));
        Save(folder, 1);
        Assert.Equal(("Monday", 1), (folder.Read("diary.txt"), Start(folder).GetInt("state")));
    }

    [Fact]
    public void A_file_larger_than_the_memory_counts_as_damaged()
    {
        using var folder = DiskFolder.OpenTemporary();
        Save(folder, 1);
        Save(folder, 2);
        using (FileStream file = File.OpenWrite(Path.Combine(folder.Path, "preferences.json")))
            file.SetLength(3L << 30);           // takes no space on the disk
        Assert.Equal((LoadingResult.LoadedOlder, 1), (Start(folder).Loading, Start(folder).GetInt("state")));
    }

    [Fact]
    public void A_folder_can_be_opened_by_only_one_program_at_a_time()
    {
        string path;
        using (var folder = DiskFolder.OpenTemporary())
        {
            path = folder.Path;
            Save(folder, 1);
            Save(folder, 2);
            Assert.Equal(2, Start(folder).GetInt("state"));
            Assert.Throws<FolderInUseException>(() => DiskFolder.Open(path));
        }
        Assert.False(Directory.Exists(path));
    }

    [Theory]
    [InlineData(200, true)]             // milliseconds
    [InlineData(3000, false)]
    public void Locked_file_is_retried_and_not_treated_as_damaged(int time, bool starts)
    {
        using var folder = DiskFolder.OpenTemporary();
        Save(folder, 1);
        Save(folder, 2);
        FileStream[] held = [.. new[] { "preferences.json", "preferences.old" }.Select(name => new FileStream(Path.Combine(folder.Path, name), FileMode.Open, FileAccess.ReadWrite, FileShare.None))];
        using var end = new Timer(_ => Array.ForEach(held, file => file.Dispose()), null, time, Timeout.Infinite);
        Exception? failure = Record.Exception(() => Assert.Equal(2, Start(folder).GetInt("state")));
        Assert.Equal(starts, failure is null);
        Assert.True(starts || failure is UnreadableFileException, $"{failure}");
        Array.ForEach(held, file => file.Dispose());
        Assert.Equal((LoadingResult.Loaded, 2), (Start(folder).Loading, Start(folder).GetInt("state")));
        Assert.Empty(folder.List("damaged"));
    }

    [Fact]
    public void A_deleted_folder_is_created_again_unless_another_program_uses_it()
    {
        using var folder = DiskFolder.OpenTemporary();
        Preferences preferences = Start(folder);
        preferences.SetInt("state", 1);
        Directory.Delete(folder.Path, recursive: true);
        using (DiskFolder.Open(folder.Path))
            Assert.Equal(SavingResult.Refused, preferences.Flush());
        Assert.False(folder.Has("preferences.json"));
        Assert.Equal(SavingResult.Saved, preferences.Flush());
        Assert.Throws<FolderInUseException>(() => DiskFolder.Open(folder.Path));
        Assert.Equal(1, Start(folder).GetInt("state"));
    }

    [Fact]
    public void A_save_succeeds_only_when_it_is_on_the_disk()
    {
        if (!OperatingSystem.IsLinux())
            return;
        using var folder = DiskFolder.OpenTemporary();
        Save(folder, 1);
        Preferences preferences = Start(folder);
        preferences.SetInt("state", 2);
        Assert.Equal(SavingResult.Refused, FailingFlush.Run(preferences.Flush));
        Assert.Equal(1, PreferencesFile.Parse(folder.Read("preferences.json"))!.Number);
        Assert.Equal(SavingResult.Saved, preferences.Flush());
    }

    [Fact]
    public void The_damaged_file_of_this_start_is_kept_although_others_have_later_dates()
    {
        for (int day = 1; day <= 5; day++)
            _disk.Write($"damaged/2040-01-0{day} 12.00.00 preferences.json", "");
        Save(_disk, 1);
        _disk.Write("preferences.json", "{");
        Assert.NotNull(Start(_disk).DamagedFolder);
        Assert.Equal("{", _disk.Read("damaged/0001 2030-01-01 12.00.00 preferences.json"));
        Assert.Equal(5, _disk.List("damaged").Length);
    }

    [Fact]
    public void A_state_that_was_reported_as_written_is_never_replaced_by_an_older_one_from_the_background()
    {
        using var folder = DiskFolder.OpenTemporary();
        using (Preferences preferences = Start(folder))
        {
            preferences.StartWriter();
            for (int state = 1; state <= 60; state++)
            {
                preferences.SetInt("state", state);
                Task<SavingResult> writing = preferences.FlushInBackground();
                if (state % 4 != 0)
                    continue;
                preferences.SetInt("state", ++state);
                Assert.Equal(SavingResult.Saved, preferences.Flush());
                Assert.Equal(state, Start(folder).GetInt("state"));
                Assert.True(SpinWait.SpinUntil(() => writing.IsCompletedSuccessfully, TimeSpan.FromSeconds(30)));
                Assert.Equal(state, Start(folder).GetInt("state"));
            }
            preferences.SetInt("state", 100);
            _ = preferences.FlushInBackground();
        }
        Assert.Equal(100, Start(folder).GetInt("state"));
    }

    private Preferences Start(IFolder disk) => new(disk, new Clock(_dates), new Log());

    private void Save(IFolder disk, int state)
    {
        Preferences preferences = Start(disk);
        preferences.SetInt("state", state);
        Assert.Equal(SavingResult.Saved, preferences.Flush());
    }

    /// <summary>Returns true if the save was completed before the program was killed.</summary>
    private bool TrySave(IFolder disk, int state)
    {
        try
        {
            Save(disk, state);
            return true;
        }
        catch (KilledException)
        {
            return false;
        }
    }
}
