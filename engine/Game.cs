using Engine.Assets;
using Engine.Audio;
using Engine.Physics;
using Engine.Input;
using Engine.Platform;
using Engine.Render;
using Engine.UI;

namespace Engine;

/// <summary>One running game: its services, and the order of a frame.</summary>
public class Game : IDisposable
{
    private static Game? s_current;

    private readonly SynchronizationContext? _outerContext = SynchronizationContext.Current;
    private readonly Container _application = new();
    private readonly IFolder _folder;

    /// <param name="dates">Source of the date.</param>
    /// <param name="folder">Folder of the preferences. Disposed together with the game.</param>
    public Game(TimeProvider dates, IFolder folder)
    {
        s_current = this;
        EngineObject.ResetInstanceIds();
        _folder = folder;
        Clock = new Clock(dates);
        MainThread = new MainThread(Log);
        SynchronizationContext.SetSynchronizationContext(MainThread);
        Routines = new Routines(Clock);
        DestroyQueue = new DestroyQueue(Clock);
        Scenes = new Scenes(_application, DestroyQueue, Log);
        Window = new GameWindow(Log);
        Voices = new Voices(Clock, Log);
        Bodies = new Bodies(this);
        Random = new RandomNumbers((ulong)dates.GetUtcNow().Ticks);
        Pointers = new Pointers(Canvases) { Scene = new SceneTargets(Visuals, Colliders) };
        DispatchingInput += _ => Pointers.DispatchEvents();
        Scenes.Loaded += _ => Visuals.EffectLights.Clear();
        Preferences = new Preferences(folder, Clock, Log);

        _application.Bind(Log);
        _application.Bind(Clock);
        _application.Bind(Scenes);
        _application.Bind(Random);
        _application.Bind(Window);
        _application.Bind(Preferences);
        _application.Bind(Assets);
        _application.Bind(Colliders);
        _application.Bind(Bodies);
        _application.Bind(Tweens);
        _application.Bind(Voices);
        _application.Bind(Canvases);
        _application.Bind(Pointers);
        _application.Bind(Keyboard);
        _application.Bind<SignalBus, SignalBus>();
    }

    // Rendering, physics and input run their part of the frame as handlers of these events.

    /// <summary>Raised in each physics step, after the components' hooks.</summary>
    public event Action<Clock>? Simulating;

    /// <summary>Raised before the updates, to handle the clicks and drags of this frame.</summary>
    public event Action<Clock>? DispatchingInput;

    /// <summary>Raised to draw the scene.</summary>
    public event Action<Clock>? Drawing;

    /// <summary>Raised after <see cref="Drawing"/>, to draw the interface over the scene.</summary>
    public event Action<Clock>? DrawingUI;

    /// <summary>The running game, from its constructor to its disposal.</summary>
    public static Game Current => s_current ?? throw new InvalidOperationException("No game is running.");

    public Log Log { get; } = new();
    public Clock Clock { get; }
    public Scenes Scenes { get; }
    public Tweens Tweens { get; } = new();
    public MainThread MainThread { get; }
    public GameWindow Window { get; }
    public Visuals Visuals { get; } = new();
    public Voices Voices { get; }
    public Colliders Colliders { get; } = new();
    public Bodies Bodies { get; }
    public AssetLibrary Assets { get; } = new();
    public Canvases Canvases { get; } = new();
    public Pointers Pointers { get; }
    public Keyboard Keyboard { get; } = new();
    public RandomNumbers Random { get; }
    public Preferences Preferences { get; }

    /// <summary>If false, frames are not drawn.</summary>
    protected bool IsVisible { get; set; } = true;

    internal HookScheduler HookScheduler { get; } = new();
    internal DestroyQueue DestroyQueue { get; }
    internal Routines Routines { get; }

    /// <summary>Binds the services of the application and creates the eager ones. Call this before the first scene is loaded.</summary>
    public void Install(Action<Container> installer)
    {
        Log.Guard("The application's installer", () => installer(_application));
        _application.MakeEager(Log);
    }

    /// <summary>Runs one frame. This method defines the order of everything in it.</summary>
    public void RunFrame(float realSeconds)
    {
        Clock.BeginFrame(realSeconds);
        Keyboard.BeginFrame();
        Scenes.ChangeIfAllowed();
        HookScheduler.RunFirstFrames();

        while (Clock.BeginStep())
        {
            HookScheduler.RunFirstFrames();
            HookScheduler.RunPhysicsSteps();
            Log.Raise(nameof(Simulating), Simulating, Clock);
            Routines.Run(Wait.Kind.PhysicsStep);
        }
        Clock.EndSteps();

        HookScheduler.RunFirstFrames();
        Log.Raise(nameof(DispatchingInput), DispatchingInput, Clock);
        HookScheduler.RunUpdates();
        Tweens.Advance(Clock);
        Routines.Run(Wait.Kind.Frame);
        MainThread.Pump();

        HookScheduler.RunFirstFrames();
        HookScheduler.RunLateUpdates();
        Visuals.Blend.Advance(Clock.RealDelta);
        DestroyQueue.Run();
        HookScheduler.RunFirstFrames(); // for objects that the removal has just created: they are about to be drawn
        HookScheduler.RemoveInactive();
        Colliders.Update();             // or removed colliders would stay referenced until the next query

        if (IsVisible)
        {
            Log.Raise(nameof(Drawing), Drawing, Clock);
            Log.Raise(nameof(DrawingUI), DrawingUI, Clock);
        }
        Routines.Run(Wait.Kind.EndOfFrame);
    }

    public virtual void Dispose()
    {
        GC.SuppressFinalize(this);
        Bodies.Dispose();
        Voices.StopStreams();
        Statics.Reset(Log);
        SynchronizationContext.SetSynchronizationContext(_outerContext);
        s_current = null;
        Preferences.Dispose();
        (_folder as IDisposable)?.Dispose();
    }
}
