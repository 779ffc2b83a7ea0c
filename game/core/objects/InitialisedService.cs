/// <summary>Service that its holder initialises in a fixed order.</summary>
public abstract class InitialisedService : Component
{
    /// <summary>Raised after the initialisation, even if it failed.</summary>
    public event Action? OnInitComplete;

    public bool IsInited { get; private set; }

    /// <summary>Initialises the service. An exception is logged and does not stop the start-up.</summary>
    public void Init()
    {
        try
        {
            InitManager();
        }
        catch (Exception exception)
        {
            Game.Current.Log.Error($"{Object.Name} failed to load, Reason: {exception}");
        }
        CompleteInit();
    }

    protected abstract void InitManager();

    private void CompleteInit()
    {
        IsInited = true;
        OnInitComplete?.Invoke();
    }
}
