/// <summary>A service that is set up by its holder, in its turn among the others.</summary>
public abstract class InitialisedService : Component
{
    /// <summary>Raised once its own initialisation has run, whether or not it succeeded.</summary>
    public event Action? OnInitComplete;

    public bool IsInited { get; private set; }

    /// <summary>One broken service must not stop the start: a failure is logged and counts as done.</summary>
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
        IsInited = true;
        OnInitComplete?.Invoke();
    }

    protected abstract void InitManager();
}
