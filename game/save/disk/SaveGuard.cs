/// <summary>Saves regularly, and keeps the program open if closing it would lose unsaved progress.</summary>
public sealed class SaveGuard : Component
{
    /// <summary>Raised when the player wants to close the program but the progress cannot be saved. The game then has to ask him.</summary>
    public event Action<SaveGuard>? Asked;

    public string Question => SaveMessages.Question(LocalStorage.UnsavedSince ?? Clock.LocalDate);

    /// <summary>Tries to save and close again. Asks again if it fails.</summary>
    public void TryAgain() => Game.Current.Window.RequestClose();

    /// <summary>Closes without saving.</summary>
    public void CloseAnyway() => Game.Current.Window.Close();

    protected override void OnCreated()
    {
        Game.Current.Window.Closing += OnClosing;
        UntilRemoved(() => Game.Current.Window.Closing -= OnClosing);
    }

    protected override void OnUpdate() => LocalStorage.SaveWhenDue();

    private void OnClosing(Closing closing)
    {
        string? foreignFile = Game.Current.Preferences.ForeignFile;
        LocalStorage.ForceSave();
        bool isSaved = LocalStorage.UnsavedSince is null;
        if (isSaved && Game.Current.Preferences.ForeignFile == foreignFile)
            return;
        closing.Cancel();           // also for the message about another save, which has just appeared
        if (!isSaved)
            Asked?.Invoke(this);
    }
}
