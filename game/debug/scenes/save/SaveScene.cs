/// <summary>A full disk: the messages to the player, and closing the game.</summary>
public sealed class SaveScene : DeveloperScene
{
    public override IEnumerable<View> Views =>
    [
        new View("news", Arrange: FillDisk),
        new View("question", Arrange: () =>
        {
            FillDisk();
            Game.Current.Window.RequestClose();
        }),
    ];

    private static MemoryFolder Disk => Game.Current.Preferences.Folder as MemoryFolder ?? throw new UsageException("This scene fills no real disk: leave --data out.");

    public override IEnumerator<Wait> Steps()
    {
        FillDisk();
        yield return Wait.NextFrame;
        Check(Shows("The game cannot save"), "The player reads that the game cannot save.");

        Game.Current.Window.RequestClose();
        yield return Wait.NextFrame;
        Check(!Game.Current.Window.IsClosed && Shows("Progress since"), "Closing asks first.");

        Disk.Size = int.MaxValue;
        yield return Wait.RealSeconds(11);
        Check(Shows("Saved.") && !Shows("Progress since"), "The game saves when there is free space again, and does not ask again.");
    }

    protected override void Build(Scene scene) => scene.Add("Interface", root =>
    {
        root.Add(new Canvas());
        Stack rows = root.Panel(Theme.Panel).At(Side.Bottom, 0, 120, 640, 116).Column().Fill(24, 24, 24, 24);
        Toggle noRoom = rows.SwitchRow(Icons.Lock, "No room");
        noRoom.IsInteractable = Game.Current.Preferences.Folder is MemoryFolder;        // A real disk must not be filled.
        noRoom.Changed += isOn =>
        {
            if (isOn)
                FillDisk();
            else
                Disk.Size = int.MaxValue;
        };
    });

    /// <summary>Fills the disk, then also the reserved space.</summary>
    private static void FillDisk()
    {
        IObservableProperty<int> wave = Game.Current.Scenes.Persistent.Container.Get<GameProgress>().CurrentWave;
        for (int i = 0; i < 2; i++)
        {
            Disk.Size = Disk.Used;
            wave.Value++;
            LocalStorage.ForceSave();
        }
    }

    private static bool Shows(string beginning) =>
        Game.Current.Scenes.Persistent.Roots.Any(root => root.AllInChildren<Label>().Any(label => label.Text.StartsWith(beginning, StringComparison.Ordinal)));
}
