using System.Runtime.CompilerServices;
using UIWindowManager.Adapters.Animations;
using UIWindowManager.Sorting;

namespace UIWindowManager.Windows;

/// <summary>
/// A window: on its root object stand this component, a canvas and a dark picture that fills the screen, and the first
/// child is the panel with all that the window holds.
/// </summary>
/// <remarks>
/// Whatever happens to it, everybody hears of all its stages, once and in order, the last being
/// <see cref="WindowState.Closed"/>. A listener that fails stops neither the others nor the window.
/// </remarks>
public abstract class AWindowBase : Component, IWindow
{
    private const float HideDelay = 0.2f;

    private WindowsEventsAdapter? _eventsAdapter;
    private WindowRaycastBlocker? _raycastBlocker;
    private WindowSortingOrderSetter? _orderSetter;
    private Routine? _request;          // to open or to close, until that begins
    private Vector3 _panelScale = Vector3.One;

    public delegate void RequestEventHandler(RequestEventArgs args);

    public event Action<IWindow>? MotionStart;
    public event Action<IWindow>? MotionEnd;
    public event Action<IWindow>? Opening;
    public event Action<IWindow>? Opened;
    public event Action<IWindow>? Closing;
    public event Action<IWindow>? Closed;

    // Anybody may refuse these.
    public event RequestEventHandler? BackRequested;
    public event RequestEventHandler? BackgroundBackRequested;
    public event RequestEventHandler? CloseRequested;

    public Button? CloseButton { get; init; }

    /// <summary>In seconds.</summary>
    public float AnimationHideDuration { get; set; } = 0.25f;

    public IWindowHandler? Handler { get; set; }

    public WindowState State { get; private set; }

    public bool IsOpened => State == WindowState.Opened;

    public bool IsInMotion => State is WindowState.Opening or WindowState.Closing;

    public bool IsTopmostWindow => WindowManager.Utility.IsTopmostWindow(this);

    public virtual bool IsHandlingBackEvent => true;

    public Canvas Canvas => field ??= Object.Get<Canvas>() ?? Object.Add(new Canvas());

    public Image? Background => Object.Get<Image>();

    public WindowRaycastBlocker RaycastBlocker => _raycastBlocker ??= new WindowRaycastBlocker(WindowManager.WindowValidator.FindOrAddRaycastBlocker(this));

    public ActivationStack VisibilityDisabler => field ??= new ActivationStack(isHidden => Canvas.IsEnabled = !isHidden);

    public WindowSortingOrderSetter SortingOrder => _orderSetter ??= new WindowSortingOrderSetter(Object);

    public WindowsEventsAdapter EventsAdapter
    {
        set
        {
            if (_eventsAdapter is null)
                _eventsAdapter = value;
            else
                Game.Current.Log.Error("Can not set EventAdapter multiple times");
        }
    }

    /// <summary>What grows when the window opens.</summary>
    protected SceneObject? Panel => Object.Children.Count > 0 ? Object.Children[0] : null;

    protected bool CanBeShown => State is WindowState.Pending or WindowState.Closed && _request is not { IsDone: false };

    public void MoveOnTop() => WindowManager.Utility.MoveOnTop(this);

    /// <summary>Opens it, unless that has been done.</summary>
    /// <param name="fadeValue">How dark the background becomes, from 0 to 1.</param>
    /// <param name="showDuration">In seconds.</param>
    /// <param name="showDelay">Seconds before the window starts to open. Ignored by the default animation.</param>
    public void ShowWindow(float fadeValue, float showDuration, float showDelay = 0)
    {
        if (!CanBeShown)
            return;
        if (Object.Get<AOpeningAnimation>() is { } animation)
            _request = this.InvokeSkipOneFrame(() => animation.Play(new OpenAnimationArgs(showDuration, RaiseOpening, RaiseOpened)));
        else
            BaseShowWindow(fadeValue, showDuration, showDelay);
    }

    public void Close()
    {
        if (IsAllowed(CloseRequested))
            HideWindow();
    }

    public void Back()
    {
        if (IsAllowed(BackRequested))
            InternalBack();
    }

    public void BackgroundBack()
    {
        if (IsAllowed(BackgroundBackRequested))
            InternalBackgroundBack();
    }

    /// <summary>Plays the default opening animation, whatever the window's state.</summary>
    protected void BaseShowWindow(float fadeValue, float showDuration, float showDelay) => _request = StartRoutine(Show(fadeValue, showDuration, showDelay));

    protected virtual void InternalBack() => Close();

    protected virtual void InternalBackgroundBack() => InternalBack();

    protected override void OnCreated()
    {
        _ = Canvas;                     // now: nothing can be added when it goes
        CloseButton?.Clicked += Close;
        if (Background is not { } background)
            return;
        // It can't be seen yet, but from now on nobody clicks on what lies below.
        background.CatchesPointer = true;
        background.Color = background.Color with { A = 0 };
    }

    protected override void OnRemoved()
    {
        _orderSetter?.Dispose();
        _raycastBlocker?.Dispose();
        if (State == WindowState.Pending)
            RaiseOpening();
        if (State == WindowState.Opening)
            RaiseOpened();
        if (State == WindowState.Opened)
            RaiseClosing();
        if (State == WindowState.Closing)
            RaiseClosed();
    }

    /// <summary>How it opens when its template has no <see cref="AOpeningAnimation"/>.</summary>
    protected virtual IEnumerator<Wait> Show(float fadeValue, float showTime, float showDelay)
    {
        // The two lengths that stand in templates which nobody has tuned: a player would wait for them.
        if (MathF.Abs(showTime - 0.5f) < 1e-6f || MathF.Abs(showTime - 1) < 1e-6f)
            showTime = 0.35f;
        Transform.LocalRotation = Quaternion.Identity;
        if (Panel is { } panel)
        {
            // After a closing animation it is still collapsed.
            if (panel.Transform.LocalScale != Vector3.Zero)
                _panelScale = panel.Transform.LocalScale;
            panel.Transform.LocalScale = Vector3.Zero;
        }
        yield return Wait.NextFrame;

        RaiseOpening();
        Panel?.TweenScale(_panelScale, showTime).Eased(Ease.OutExpo).OnRealTime();
        EnableWindowFade(fadeValue, showTime);
        yield return Wait.RealSeconds(showTime);

        RaiseOpened();
    }

    protected virtual void EnableWindowFade(float fadeValue, float showTime) =>
        Background?.TweenAlpha(fadeValue, showTime).Eased(Ease.OutExpo).OnRealTime();

    private static bool IsAllowed(RequestEventHandler? handlers)
    {
        var args = new RequestEventArgs();
        handlers?.Invoke(args);
        return args.IsAllowed;
    }

    private void HideWindow()
    {
        if (State != WindowState.Opened || _request is { IsDone: false })
            return;
        if (Object.Get<AClosingAnimation>() is { } animation)
            _request = this.InvokeSkipOneFrame(() => animation.Play(new CloseAnimationArgs(AnimationHideDuration, RaiseClosing, EndClosing)));
        else
            BaseHideWindow();
    }

    private void BaseHideWindow()
    {
        RaiseClosing();
        Game.Current.Tweens.Call(this, HideDelay, () =>
        {
            if (Panel is not { } panel || Background is not { } background)
            {
                EndClosing(destroyOnClosed: true);
                return;
            }
            panel.TweenScale(Vector3.Zero, AnimationHideDuration).Eased(Ease.OutExpo).OnRealTime();
            background.TweenAlpha(0, AnimationHideDuration).Eased(Ease.Linear).OnRealTime().Then(() => EndClosing(destroyOnClosed: true));
        }).OnRealTime();
    }

    private void EndClosing(bool destroyOnClosed)
    {
        RaiseClosed();
        if (destroyOnClosed)
            Object.Destroy();
    }

    private void RaiseOpening()
    {
        Tell(_eventsAdapter?.PreOpening);
        RaiseMotionStart();
        State = WindowState.Opening;
        Tell(Opening);
        Tell(_eventsAdapter?.PostOpening);
    }

    private void RaiseOpened()
    {
        Tell(_eventsAdapter?.PreOpened);
        RaiseMotionEnd();
        State = WindowState.Opened;
        Tell(Opened);
        Tell(_eventsAdapter?.PostOpened);
    }

    private void RaiseClosing()
    {
        Tell(_eventsAdapter?.PreClosing);
        RaiseMotionStart();
        State = WindowState.Closing;
        Tell(Closing);
        Tell(_eventsAdapter?.PostClosing);
    }

    private void RaiseClosed()
    {
        // Or whoever counts windows would count it twice.
        if (State == WindowState.Closed)
            return;
        Tell(_eventsAdapter?.PreClosed);
        RaiseMotionEnd();
        State = WindowState.Closed;
        Tell(Closed);
        Tell(_eventsAdapter?.PostClosed);
    }

    private void RaiseMotionStart()
    {
        _request = null;
        Tell(_eventsAdapter?.PreMotionStart);
        Tell(MotionStart);
        Tell(_eventsAdapter?.PostMotionStart);
    }

    private void RaiseMotionEnd()
    {
        Tell(_eventsAdapter?.PreMotionEnd);
        Tell(MotionEnd);
        Tell(_eventsAdapter?.PostMotionEnd);
    }

    private void Tell(Action<IWindow>? listeners, [CallerArgumentExpression(nameof(listeners))] string name = "") =>
        Game.Current.Log.Raise($"{name} of {Path}", listeners, this);

    /// <summary>Lets a listener refuse what is asked of the window. The last word counts.</summary>
    public sealed class RequestEventArgs
    {
        public bool IsAllowed { get; set; } = true;

        public void DisallowAction() => IsAllowed = false;
    }
}
