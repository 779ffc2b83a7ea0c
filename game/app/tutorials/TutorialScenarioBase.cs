namespace Orvane.Core.Tutorial;

/// <summary>A tutorial whose steps are one asynchronous method that points at things and waits for the player.</summary>
public abstract partial class TutorialScenarioBase : ITutorialScenario
{
    /// <summary>Runs when the scenario ends, however it ends.</summary>
    protected readonly Disposer _disposer = new();

    private readonly TaskCompletionSource _completionSource = new();
    private readonly Dictionary<string, object> _extraArgs = [];
    private CancellationTokenSource? _cancellationTokenSource;
    private CancellationToken _cancellationToken;

    public bool IsValid { get; private set; } = true;

    public abstract bool IsCompleted { get; protected set; }

    public bool IsRunning { get; private set; }

    protected IReadOnlyDictionary<string, object> ExtraArgs => _extraArgs;

    public async Task BeginScenario(CancellationToken cancellationToken, IEnumerable<KeyValuePair<string, object>>? extraArgs = null)
    {
        try
        {
            _extraArgs.Clear();
            foreach ((string key, object value) in extraArgs ?? [])
                _extraArgs[key] = value;
            IsRunning = true;
            _cancellationTokenSource = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
            _cancellationToken = _cancellationTokenSource.Token;

            Task firstToEnd = await Task.WhenAny(WaitCompletion(), BeginScenarioInternal(_cancellationToken));
            await firstToEnd;
            _cancellationToken.ThrowIfCancellationRequested();
            IsCompleted = true;
        }
        finally
        {
            Dispose();
        }
    }

    public void CompleteTutorial() => _completionSource.SetResult();

    public void CancelTutorial()
    {
        _cancellationTokenSource?.Cancel();
        Game.Current.Log.Info("Tutorial cancellation requested");
    }

    public void Dispose()
    {
        if (!IsValid)
            return;
        IsValid = false;
        IsRunning = false;
        GC.SuppressFinalize(this);

        Game.Current.Log.Raise($"the end of {this}", (Action)StopBody + HidePointer + HideCutout + InternalDisposeResources);
        _disposer.Dispose();
    }

    /// <summary>The steps. They wait only with the methods of this class, or observe the token themselves.</summary>
    protected abstract Task BeginScenarioInternal(CancellationToken cancellationToken);

    /// <summary>Releases what the subclass holds. Called once.</summary>
    protected abstract void InternalDisposeResources();

    /// <summary>Steps that still run, because the scenario was completed from outside, end at their next wait.</summary>
    private void StopBody()
    {
        CancellationTokenSource? source = _cancellationTokenSource;
        _cancellationTokenSource = null;
        using (source)
            source?.Cancel();
    }

    private async Task WaitCompletion()
    {
        await _completionSource.Task;
        Game.Current.Log.Info($"Tutorial scenario {this} was completed prematurely");
        IsCompleted = true;
    }
}
