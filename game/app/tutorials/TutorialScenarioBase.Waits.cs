namespace Orvane.Core.Tutorial;

/// <content>
/// Waits for the steps. Each throws if the run is cancelled. A token passed to a wait ends only that wait, without an exception.
/// </content>
public abstract partial class TutorialScenarioBase
{
    /// <summary>Waits while the condition is true. It is tested immediately and then once per frame.</summary>
    protected async Task WaitWhile(Func<bool> predicate, CancellationToken cancellationToken = default)
    {
        while (true)
        {
            _cancellationToken.ThrowIfCancellationRequested();
            if (!predicate() || cancellationToken.IsCancellationRequested)
                return;
            await Task.Yield();
        }
    }

    /// <inheritdoc cref="WaitWhile"/>
    protected Task WaitUntil(Func<bool> predicate, CancellationToken cancellationToken = default) => WaitWhile(() => !predicate(), cancellationToken);

    /// <summary>Waits for game time, which stops during a pause.</summary>
    protected Task WaitForSeconds(float seconds) => Delay(seconds, ignoreTimeScale: false);

    protected Task WaitForSecondsRealtime(float seconds) => Delay(seconds, ignoreTimeScale: true);

    protected async Task Delay(float seconds, bool ignoreTimeScale)
    {
        Clock clock = Game.Current.Clock;
        double end = seconds + (ignoreTimeScale ? clock.RealNow : clock.Now);
        while (!(ignoreTimeScale ? clock.HasReachedReal(end) : clock.HasReached(end)))
        {
            await Task.Yield();
            _cancellationToken.ThrowIfCancellationRequested();
        }
    }

    /// <summary>Makes the button interactable until it is clicked.</summary>
    protected Task WaitForButtonPressed(Button button, CancellationToken cancellationToken = default)
    {
        bool isClicked = false;
        button.IsInteractable = true;
        button.Clicked += OnClicked;
        return WaitUntil(() => isClicked, cancellationToken);

        void OnClicked()
        {
            button.Clicked -= OnClicked;
            button.IsInteractable = false;
            isClicked = true;
        }
    }

    /// <summary>Makes the toggle interactable until it is switched on or off.</summary>
    protected Task WaitForToggleClicked(Toggle toggle)
    {
        bool isClicked = false;
        toggle.IsInteractable = true;
        toggle.Changed += OnChanged;
        return WaitUntil(() => isClicked);

        void OnChanged(bool isOn)
        {
            toggle.Changed -= OnChanged;
            toggle.IsInteractable = false;
            isClicked = true;
        }
    }

    protected async Task<TutorialTarget> WaitUntilTutorialTargetFound(string targetName) => (await WaitUntilTutorialTargetFound(targetName, default))!;

    /// <summary>Returns the first enabled target with this key, or null if the token ended the wait.</summary>
    protected async Task<TutorialTarget?> WaitUntilTutorialTargetFound(string targetName, CancellationToken cancellationToken)
    {
        TutorialTarget? target = null;
        await WaitUntil(() => (target = TutorialTarget.FirstOrDefault(targetName)) is not null, cancellationToken);
        return target;
    }

    protected async Task<T> WaitUntilTutorialTargetFound<T>(string targetName) where T : class => (await WaitUntilTutorialTargetFound<T>(targetName, default))!;

    /// <summary>Returns a component of the first enabled target with this key, once it has one, or null if the token ended the wait.</summary>
    protected async Task<T?> WaitUntilTutorialTargetFound<T>(string targetName, CancellationToken cancellationToken) where T : class
    {
        T? component = null;
        await WaitUntil(() => (component = TutorialTarget.FirstOrDefault(targetName)?.Object.Get<T>()) is not null, cancellationToken);
        return component;
    }
}
