/// <summary>Button that selects the next sound from the settings and assigns it to the guns of the scene.</summary>
public abstract class DebugChooseSFXButton : Component
{
    public required Button btn { get; init; }
    public required Label text { get; init; }

    private int _chosenSFX = 1;         // counted from 1

    protected static SettingsManager Settings => SettingsManager.Instance;

    /// <summary>Index of the sound in the settings.</summary>
    protected abstract int Choice { get; set; }

    protected abstract int Count { get; }
    protected abstract string Caption { get; }

    /// <summary>Assigns the selected sound to the guns.</summary>
    protected abstract void SetSFX();

    protected override void OnShown()
    {
        _chosenSFX = Choice + 1;
        btn.Clicked += ChangeSFX;
        UntilHidden(btn.RemoveListeners);
        ShowChoice();
    }

    private void ChangeSFX()
    {
        _chosenSFX = (_chosenSFX % Count) + 1;
        Choice = _chosenSFX - 1;
        ShowChoice();
        SetSFX();
    }

    private void ShowChoice() => text.Text = $"{Caption}\nSFX {_chosenSFX}";
}
