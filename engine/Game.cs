using Engine.Assets;
using Engine.Audio;
using Engine.Physics;
using Engine.Input;
using Engine.Platform;
using Engine.Render;
using Engine.UI;

namespace Engine;

/// <summary>One running game: its parts, and the order of a frame.</summary>
public class Game : IDisposable
{
    private static Game? s_current;

    private readonly SynchronizationContext? _outerContext = SynchronizationContext.Current;
    private readonly Container _application = new();
    private readonly IFolder _folder;

    /// <param name="dates">The calendar.</param>
    /// <param name="folder">Where the preferences lie. The game closes it at the end.</param>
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

    // Rooms of the engine that the kernel does not know take their part in the frame through these.

    /// <summary>In a physics step, after the components' hooks.</summary>
    public event Action<Clock>? Simulating;

    /// <summary>Before the updates: clicks and drags of this frame.</summary>
    public event Action<Clock>? DispatchingInput;

    /// <summary>The scene itself.</summary>
    public event Action<Clock>? Drawing;

    /// <summary>After the scene, over it.</summary>
    public event Action<Clock>? DrawingUI;

    /// <summary>The engine's only static state, from the making of a game until it is disposed of.</summary>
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

    /// <summary>A frame that nobody sees need not be drawn.</summary>
    protected bool IsVisible { get; set; } = true;

    internal HookScheduler HookScheduler { get; } = new();
    internal DestroyQueue DestroyQueue { get; }
    internal Routines Routines { get; }

    /// <summary>Binds the services of the application and makes the eager ones. Comes before the first scene.</summary>
    public void Install(Action<Container> installer)
    {
        Log.Guard("The application's installer", () => installer(_application));
        _application.MakeEager(Log);
    }

    /// <summary>The whole frame. Every promise about what comes before what is kept here.</summary>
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
        DestroyQueue.Run();
        HookScheduler.RunFirstFrames();         // of what has just been made in place of what has gone: it is about to be drawn
        HookScheduler.RemoveInactive();
        Colliders.Update();             // or those that have gone would be remembered until the next query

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
        (_folder as IDisposable)?.Dispose();
    }
}
