/// <summary>Cell of the track. Has one presenter per style and shows the one for its entry.</summary>
public sealed class Window_WaveProgress_ItemPresenterGroup : Component
{
    /// <summary>Presenters, indexed by <see cref="Window_WaveProgress.Style"/>.</summary>
    public required Window_WaveProgress_ItemPresenterBase[] _presentersStyles { get; init; }

    static Window_WaveProgress_ItemPresenterGroup() => Statics.ResetWith(() => HideInfoRequested = null);

    public static event Action? HideInfoRequested;

    /// <summary>Displayed entry.</summary>
    public Window_WaveProgress.WaveItemData Data { get; private set; }

    /// <summary>Closes the descriptions in all cells.</summary>
    public static void HideInfo() => HideInfoRequested?.Invoke();

    public void Present(Window_WaveProgress.WaveItemData data)
    {
        Data = data;
        for (int i = 0; i < _presentersStyles.Length; i++)
        {
            bool isShown = i == (int)data.Style;
            _presentersStyles[i].Object.SetActive(isShown);
            if (isShown)
                _presentersStyles[i].Present(data);
        }
    }
}
