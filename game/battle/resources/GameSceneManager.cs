/// <summary>A service of one battle.</summary>
public abstract class GameSceneManager : Component
{
    public event Action? OnInitComplete;

    public bool IsInited { get; private set; }

    /// <summary>A failure is logged and counts as done: the next one must have its turn.</summary>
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
