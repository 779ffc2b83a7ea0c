using System.Globalization;
using System.Text.RegularExpressions;

namespace Tests;

public class StorageTests
{
    private readonly MemoryFolder _folder = new();

    private string Saved => PreferencesFile.Parse(_folder.Read("preferences.json"))!.Entries["SaveData"];

    [Fact]
    public void A_new_player_owns_the_first_gun_and_all_changes_are_loaded_again()
    {
        using (HeadlessGame game = SaveTree.Start(_folder, out StorageContainer root))
        {
            Orvane.Duskmere.Storages.MainGun gun = root.Inventory.MainGuns[3];
            Assert.Equal((true, 1, "3"), (gun.IsBought.Value, gun.Level.Value, root.Inventory.MainBase.MainGun.Slot.Value));

            gun.Level.Value = 3;
            root.Inventory.MainBase.MainGun.EquippedItem = root.Inventory.MainGuns[5];
            root.Wallet[CurrencyType.Gold].Amount.Value = 12345.5m;
            root.Inventory.Weapons[1].Evolution.Value = Weapon.Evolutions.Right;
            root.PlayerCache.ServicesCache.FirstOpenCloudSavesSetup.Value = true;
            root.GameProgress.Planets["9"]["77"].IsCompleted.Value = true;          // not in the catalogue
            root.PlayerCache.DeviceTimeCache.nextAdTime.Value = DateTime.MaxValue;
            game.Window.SetFocus(false);
        }
        string first = Saved;

        using (HeadlessGame game = SaveTree.Start(_folder, out StorageContainer root))
        {
            Assert.Equal(3, root.Inventory.MainGuns[3].Level.Value);
            Assert.Equal("5", root.Inventory.MainBase.MainGun.Slot.Value);
            Assert.Equal(12345.5m, root.Wallet[CurrencyType.Gold].Amount.Value);
            Assert.Equal(Weapon.Evolutions.Right, root.Inventory.Weapons[1].Evolution.Value.Value);
            Assert.True(root.PlayerCache.ServicesCache.FirstOpenCloudSavesSetup.Value);
            Assert.True(root.GameProgress.Planets["9"]["77"].IsCompleted.Value);
            Assert.Equal(game.Clock.LocalDate, root.PlayerCache.DeviceTimeCache.nextAdTime.Value);
            game.Window.Close();
        }
        Assert.Equal(first, Saved);
        Assert.StartsWith("{\"s\":\"S.W.Gold.A.v&", first, StringComparison.Ordinal);
        Assert.Contains("|S.I.W.1.E&{\\\"v\\\":2}|", first, StringComparison.Ordinal);
        Assert.Contains("|S.P.S.\u0422&True|", first, StringComparison.Ordinal);
    }

    [Fact]
    public void An_unreadable_value_does_not_affect_the_others()
    {
        using (HeadlessGame game = SaveTree.Start(_folder, out StorageContainer root))
        {
            root.Inventory.Weapons[0].Level.Value = 4;
            root.GameProgress.CurrentWave.Value = 9;
            LocalStorage.ForceSave();
        }
        EditFile("S.I.W.0.L&4", "S.I.W.0.L&four|odd|S.I.W.1.L&a&b");

        using (HeadlessGame game = SaveTree.Start(_folder, out StorageContainer root))
        {
            Assert.Equal((0, 9), (root.Inventory.Weapons[0].Level.Value, root.GameProgress.CurrentWave.Value));
            Assert.Contains("S.I.W.0.L&four|", LocalStorage.GetSavedData(), StringComparison.Ordinal);      // the unreadable value is kept
            root.GameProgress.CurrentWave.Value = 10;
            LocalStorage.ForceSave();
        }
        Assert.Contains("S.G.W&10|", Saved, StringComparison.Ordinal);
    }

    [Fact]
    public void An_exception_in_a_handler_does_not_prevent_saving()
    {
        using (HeadlessGame game = SaveTree.Start(_folder, out StorageContainer root))
        {
            var converter = new Container_JsonConverter(new ValueTextSerializer());
            Weapon weapon = root.Inventory.Weapons[1];
            weapon.IsBought.Value = true;
            string exported = converter.ToJson(root);
            weapon.IsBought.Value = false;
            root.GameProgress.CurrentWave.Value = 9;
            weapon.IsBought.ValueChanged += _ => throw new InvalidOperationException("boom");
            weapon.Level.ValueChanged += _ => throw new InvalidOperationException("boom");

            converter.FromJsonOverride(root, exported);
            Assert.Single(game.TakeErrors());
            Assert.Throws<InvalidOperationException>(() => weapon.Level.Value = 7);
            LocalStorage.ForceSave();
        }
        using (SaveTree.Start(_folder, out StorageContainer root))
            Assert.Equal((true, 7, 1), (root.Inventory.Weapons[1].IsBought.Value, root.Inventory.Weapons[1].Level.Value, root.GameProgress.CurrentWave.Value));
    }

    [Theory]
    [InlineData("S.I.W.0.E", """{\\\"v\\\":3}""")]
    [InlineData("S.S.g", """{\\\"v\\\":-1}""")]
    [InlineData("S.S.h", "NaN")]
    [InlineData("S.S.k", "Infinity")]
    public void An_unknown_enum_value_and_an_infinite_number_become_the_default(string key, string text)
    {
        using (SaveTree.Start(_folder, out StorageContainer root))
        {
            root.GameProgress.CurrentWave.Value = 5;
            LocalStorage.ForceSave();
        }
        EditFile(Regex.Match(_folder.Read("preferences.json"), $@"\|{Regex.Escape(key)}&[^|]*").Value, $"|{key}&{text}");

        using (SaveTree.Start(_folder, out StorageContainer root))
        {
            Assert.Equal(5, root.GameProgress.CurrentWave.Value);
            IObservableProperty property = root.Query<IObservableProperty>().Single(property => property.Path == key);
            Assert.Equal(property.DefaultValue, property.Value);
        }
    }

    [Theory]
    [InlineData("{\\\"s\\\":\\\"S.", "x", " The damaged save is kept in memory.")]
    [InlineData("SaveData", "Other", "")]
    public void A_damaged_or_missing_entry_is_replaced_by_the_previous_one(string part, string damage, string kept)
    {
        using (SaveTree.Start(_folder, out StorageContainer root))
        {
            root.GameProgress.CurrentWave.Value = 5;
            LocalStorage.ForceSave();
            LocalStorage.ForceSave();
        }
        EditFile(part, damage);
        using (SaveTree.Start(_folder, out StorageContainer root))
        {
            Assert.Equal(5, root.GameProgress.CurrentWave.Value);
            Assert.Equal(kept.Length > 0, Game.Current.Preferences.Has("SaveData.damaged"));
            Assert.Equal($"Your save was damaged. The game goes on from 12:00.{kept}", SaveMessages.Latest);
        }
    }

    [Fact]
    public void The_message_does_not_mention_a_damaged_file_that_could_not_be_kept()
    {
        using var folder = DiskFolder.OpenTemporary();
        File.WriteAllText(Path.Combine(folder.Path, "damaged"), "a file where the folder should be");
        folder.Write("preferences.json", "{");
        using HeadlessGame game = SaveTree.Start(folder, out _);
        Assert.Equal("Your save could not be read, so a new game begins.", SaveMessages.Latest);
    }

    [Fact]
    public void Game_without_a_writable_folder_runs_and_reports_that_it_cannot_save()
    {
        if (!OperatingSystem.IsLinux())
            return;         // only Linux uses this variable. Elsewhere the test would open the real data folder
        const string Variable = "XDG_CONFIG_HOME";
        string? home = Environment.GetEnvironmentVariable(Variable);
        IFolder folder;
        try
        {
            Environment.SetEnvironmentVariable(Variable, "/dev/null/home");
            folder = DataFolder.Open(Options.Read([]));
        }
        finally
        {
            Environment.SetEnvironmentVariable(Variable, home);
        }

        using HeadlessGame game = SaveTree.Start(folder, out _);
        LocalStorage.ForceSave();
        Assert.StartsWith("The game cannot save: it may not write to /dev/null/home/Duskmere.", SaveMessages.Latest, StringComparison.Ordinal);
    }

    [Fact]
    public void Only_a_valid_save_replaces_the_current_one()
    {
        using HeadlessGame game = SaveTree.Start(_folder, out StorageContainer root);
        root.GameProgress.CurrentWave.Value = 5;
        string saved = LocalStorage.GetSavedData();
        root.GameProgress.CurrentWave.Value = 6;

        Assert.False(LocalStorage.LoadFrom(""));
        Assert.Empty(game.TakeErrors());
        Assert.False(LocalStorage.LoadFrom(saved[..50]));
        Assert.Single(game.TakeErrors());
        Assert.Equal(6, root.GameProgress.CurrentWave.Value);
        Assert.True(LocalStorage.LoadFrom(saved));
        Assert.Equal((5, saved), (root.GameProgress.CurrentWave.Value, Game.Current.Preferences.GetString("SaveData")));
    }

    [Fact]
    public void Dictionary_is_stored_as_one_text()
    {
        var levels = new Dictionary<string, float> { ["Т 1"] = 0.5f, ["b"] = -2 };
        Assert.Equal(levels, LocalStorage.DeserializeDictionary<string, float>(LocalStorage.SerializeDictionary(levels)));
        Assert.Empty(LocalStorage.DeserializeDictionary<string, int>(""));
        Assert.Empty(LocalStorage.Base64Decode(null));
    }

    [Fact]
    public void Values_with_separators_of_the_save_format_are_rejected()
    {
        using HeadlessGame game = SaveTree.Start(_folder, out _);
        LocalStorage.SetString("name", "a|b");
        Assert.False(LocalStorage.HasKey("name"));
        Assert.Single(game.TakeErrors());
    }

    public static TheoryData<object, string> Texts => new()
    {
        { true, "True" },
        { -1, "-1" },
        { 12345.678f, "12345.68" },
        { 15.400001f, "15.4" },
        { 0.00001f, "1E-05" },
        { 1e7f, "1E+07" },
        { 1250.50m, "1250.50" },
        { new DateTime(2026, 12, 18, 9, 51, 22), "12/18/2026 09:51:22" },
        { DateTime.MinValue, "01/01/0001 00:00:00" },
        { new TimeSpan(0, 5, 0), "00:05:00" },
        { CurrencyType.Crystal, "Crystal" },
        { new EquitableEnum<Settings.ShadowsType>(Settings.ShadowsType.Performance), "{\"v\":1}" },
        { "Т &quot;\"", "Т &quot;\"" },
    };

    [Theory]
    [MemberData(nameof(Texts))]
    public void Values_have_the_same_text_in_every_culture(object value, string text)
    {
        CultureInfo.CurrentCulture = new CultureInfo("de-DE");          // only until the test ends
        var serializer = new ValueTextSerializer();
        object? read = serializer.Deserialize(value.GetType(), text);

        Assert.Equal(text, serializer.Serialize(value));
        Assert.Equal(text, serializer.Serialize(read));
        Assert.IsType(value.GetType(), read);
    }

    [Fact]
    public void Exported_progress_is_imported_completely_or_not_at_all()
    {
        using HeadlessGame game = SaveTree.Start(_folder, out StorageContainer root);
        var converter = new Container_JsonConverter(new ValueTextSerializer());
        root.Inventory.Weapons[1].Level.Value = 7;
        root.Wallet[CurrencyType.Gold].Amount.Value = 500;
        root.Settings.musicVolume.Value = 20;
        string text = converter.ToJson(root);
        Assert.DoesNotContain("musicVolume", text, StringComparison.Ordinal);

        StorageContainer fresh = SaveTree.New();
        fresh.Wallet[CurrencyType.Gold].Amount.Value = 5000;
        List<decimal> heard = [];
        fresh.Wallet[CurrencyType.Gold].Amount.ValueChanged += e => heard.Add(e.NewValue);
        foreach ((string part, string damage) in new[] { (text, ""), (text[^9..], ""), ("\"L\":\"7\"", "\"L\":\"seven\""), ("\"L\":\"7\"", "\"L\":{}"), (Crypto.Encrypt("500"), "AAAAAAAAAAA=") })
        {
            _ = Record.Exception(() => converter.FromJsonOverride(fresh, text.Replace(part, damage, StringComparison.Ordinal)));
            Assert.Empty(heard);
        }
        converter.FromJsonOverride(fresh, null!);

        converter.FromJsonOverride(fresh, text);
        Assert.Equal((7, 100f), (fresh.Inventory.Weapons[1].Level.Value, fresh.Settings.musicVolume.Value));
        Assert.Equal([500m], heard);
        Assert.Equal(text, converter.ToJson(fresh));
    }

    [Fact]
    public void Amounts_are_stored_encrypted_and_invalid_ones_read_as_0()
    {
        using var game = new HeadlessGame();
        var amount = new EncryptedProperty_Decimal("A", "Amount", 0);
        int changes = 0;
        amount.ValueChanged += _ => changes++;

        amount.Value = 0;
        Assert.Equal("", amount.ValueS.Value);
        amount.Value = 250;
        amount.Value = 250.0m;
        Assert.Equal(("xpmbcNXQIjo=", 1), (amount.ValueS.Value, changes));      // format of existing saves
        amount.SetValueWithoutNotify(1234567890.25m);
        Assert.Equal((1234567890.25m, 1), (amount.Value, changes));

        foreach (string nonsense in new[] { "no base", "AAAA", "xpmbcNXQIjo" + "+", Crypto.Encrypt("much") })
        {
            amount.ValueS.SetValueWithoutNotify(nonsense);
            Assert.Equal(0, amount.Value);
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(13)]
    [InlineData(5000)]
    public void A_text_encoded_as_a_picture_can_be_decoded(int length)
    {
        string text = string.Concat(Enumerable.Range(0, length).Select(i => (char)('0' + (i * i % 1100))));
        byte[] picture = Crypto.EncodeData(text);
        Assert.Equal("49454E44AE426082", Convert.ToHexString(picture[^8..]));       // end of every PNG file
        Assert.Equal(text, Crypto.DecodeData(picture));
    }

    /// <summary>Removes the hash from the file, as in saves of earlier versions.</summary>
    private void EditFile(string text, string newText) =>
        _folder.Write("preferences.json", _folder.Read("preferences.json").Replace(text, newText, StringComparison.Ordinal).Replace("\"hash\"", "\"other\"", StringComparison.Ordinal));
}
