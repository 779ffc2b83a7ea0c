using System.Runtime.CompilerServices;
using UIWindowManager.Adapters.Animations;
using UIWindowManager.Sorting;

namespace UIWindowManager.Windows;

/// <summary>
/// Base class of windows. The root object has this component, a canvas and a dark image that fills the screen. The first
/// child is the panel with the content.
/// </summary>
/// <remarks>
/// A window always raises all events of its states once and in order, and ends with
/// <see cref="WindowState.Closed"/>. An exception in a handler affects neither the other handlers nor the window.
/// </remarks>
public abstract class AWindowBase : Component, IWindow
{
    private const float HideDelay = 0.2f;

    private WindowsEventsAdapter? _eventsAdapter;
    private WindowRaycastBlocker? _raycastBlocker;
    private WindowSortingOrderSetter? _orderSetter;
    private Routine? _request;          // pending request to open or close
    private Vector3 _panelScale = Vector3.One;

    public delegate void RequestEventHandler(RequestEventArgs args);

    public event Action<IWindow>? MotionStart;
    public event Action<IWindow>? MotionEnd;
    public event Action<IWindow>? Opening;
    public event Action<IWindow>? Opened;
    public event Action<IWindow>? Closing;
    public event Action<IWindow>? Closed;

    // Handlers can reject these.
    public event RequestEventHandler? BackRequested;
    public event RequestEventHandler? BackgroundBackRequested;
    public event RequestEventHandler? CloseRequested;

    public Button? CloseButton { get; init; }

    /// <summary>Duration in seconds.</summary>
    public float AnimationHideDuration { get; set; } = 0.25f;

    public IWindowHandler? Handler { get; set; }

    public WindowState State { get; private set; }

    public bool IsOpened => State == WindowState.Opened;

    public bool IsInMotion => State is WindowState.Opening or WindowState.Closing;

    public bool IsTopmostWindow => WindowManager.Utility.IsTopmostWindow(this);

    public virtual bool IsHandlingBackEvent => true;

    public Canvas Canvas => field ??= Object.Get<Canvas>() ?? Object.Add(new Canvas());

    public Image? Background => Object.Get<Image>();

    public WindowRaycastBlocker RaycastBlocker => _raycastBlocker ??= new WindowRaycastBlocker(WindowRaycastBlocker.FindOrAddImage(this));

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

    /// <summary>Panel that is scaled by the default animations.</summary>
    protected SceneObject? Panel => Object.Children.Count > 0 ? Object.Children[0] : null;

    protected bool CanBeShown => State is WindowState.Pending or WindowState.Closed && _request is not { IsDone: false };

    public void MoveOnTop() => WindowManager.Utility.MoveOnTop(this);

    /// <summary>Opens the window, unless it is already opening or open.</summary>
    /// <param name="fadeValue">Opacity of the dark background, from 0 to 1.</param>
    /// <param name="showDuration">Seconds.</param>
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
        _ = Canvas;                     // creates the canvas now, because nothing can be added during the destruction
        CloseButton?.Clicked += Close;
        if (Background is not { } background)
            return;
        // Blocks clicks on everything below, although the window is not visible yet.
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

    /// <summary>Default opening animation, used if the template has no <see cref="AOpeningAnimation"/>.</summary>
    protected virtual IEnumerator<Wait> Show(float fadeValue, float showTime, float showDelay)
    {
        // These two values are untuned defaults in the templates, and would be too slow.
        if (MathF.Abs(showTime - 0.5f) < 1e-6f || MathF.Abs(showTime - 1) < 1e-6f)
            showTime = 0.35f;
        Transform.LocalRotation = Quaternion.Identity;
        if (Panel is { } panel)
        {
            // Skipped if a closing animation has left the panel collapsed.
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
        Raise(_eventsAdapter?.PreOpening);
        RaiseMotionStart();
        State = WindowState.Opening;
        Raise(Opening);
        Raise(_eventsAdapter?.PostOpening);
    }

    private void RaiseOpened()
    {
        Raise(_eventsAdapter?.PreOpened);
        RaiseMotionEnd();
        State = WindowState.Opened;
        Raise(Opened);
        Raise(_eventsAdapter?.PostOpened);
    }

    private void RaiseClosing()
    {
        Raise(_eventsAdapter?.PreClosing);
        RaiseMotionStart();
        State = WindowState.Closing;
        Raise(Closing);
        Raise(_eventsAdapter?.PostClosing);
    }

    private void RaiseClosed()
    {
        // Without this check, other code would count the window twice.
        if (State == WindowState.Closed)
            return;
        Raise(_eventsAdapter?.PreClosed);
        RaiseMotionEnd();
        State = WindowState.Closed;
        Raise(Closed);
        Raise(_eventsAdapter?.PostClosed);
    }

    private void RaiseMotionStart()
    {
        _request = null;
        Raise(_eventsAdapter?.PreMotionStart);
        Raise(MotionStart);
        Raise(_eventsAdapter?.PostMotionStart);
    }

    private void RaiseMotionEnd()
    {
        Raise(_eventsAdapter?.PreMotionEnd);
        Raise(MotionEnd);
        Raise(_eventsAdapter?.PostMotionEnd);
    }

    private void Raise(Action<IWindow>? listeners, [CallerArgumentExpression(nameof(listeners))] string name = "") =>
        Game.Current.Log.Raise($"{name} of {Path}", listeners, this);

    /// <summary>Arguments that let handlers reject a request. The last handler decides.</summary>
    public sealed class RequestEventArgs
    {
        public bool IsAllowed { get; set; } = true;

        public void DisallowAction() => IsAllowed = false;
    }
}
