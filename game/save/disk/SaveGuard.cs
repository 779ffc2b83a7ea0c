/// <summary>Saves from time to time, and keeps the program open while closing it would lose something.</summary>
public sealed class SaveGuard : Component
{
    /// <summary>The player wanted to close, and must answer <see cref="Question"/> first.</summary>
    public event Action<SaveGuard>? Asked;

    public string Question => SaveMessages.Question(LocalStorage.UnsavedSince ?? Clock.LocalDate);

    /// <summary>One of the two answers: closes if it can be saved now, else asks again.</summary>
    public void TryAgain() => Game.Current.Window.RequestClose();

    /// <summary>The other one.</summary>
    public void CloseAnyway() => Game.Current.Window.Close();

    protected override void OnCreated()
    {
        Game.Current.Window.Closing += OnClosing;
        UntilRemoved(() => Game.Current.Window.Closing -= OnClosing);
    }

    protected override void OnUpdate() => LocalStorage.SaveWhenDue();

    private void OnClosing(Closing closing)
    {
        LocalStorage.ForceSave();
        if (LocalStorage.UnsavedSince is null)
            return;
        closing.HoldUp();
        Asked?.Invoke(this);
    }
}
