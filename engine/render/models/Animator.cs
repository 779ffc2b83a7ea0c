namespace Engine.Render.Models;

/// <summary>Plays the animations of one model and raises their events. It is paused while disabled.</summary>
/// <remarks>Events are raised at their time even if the model is not visible.</remarks>
public sealed class Animator : Component, IPoser
{
    private const int MaxChangesAtOnce = 16;

    private static readonly Pose s_before = new();

    private float[] _values = [];
    private List<(int State, StateBehaviour Behaviour)>? _behaviours;
    private RigModel? _model;

    private int _state;
    private float _time;                // in clip lengths; continues above 1 in a loop
    private int _nextEvent;
    private bool _mustChooseState;              // a parameter has changed, or a single clip has ended
    private bool _isSetUp;

    private int _fadingState;           // the previous state
    private float _fadingTime;
    private float _fade;                // seconds left of the blend
    private float _fadeLength;

    public required StateMachine Machine { get; init; }

    /// <summary>Multiplies the speed. At 0 the animation is paused, and triggers wait.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Random number of the copy, from 0 to 1, so that no two move alike.</summary>
    public float Own { get; set; } = 0.5f;

    /// <summary>Raised by the events of a clip.</summary>
    public event Action<string>? EventFired;

    public AnimationState State => Machine[_state];

    /// <summary>Time of the current state in clip lengths. In a loop it continues above 1.</summary>
    public float StateTime => _time;

    public bool GetBool(string parameter) => Get(parameter) != 0;
    public int GetInt(string parameter) => (int)Get(parameter);
    public float GetFloat(string parameter) => Get(parameter);

    public void SetBool(string parameter, bool value) => Set(parameter, value ? 1 : 0);
    public void SetInt(string parameter, int value) => Set(parameter, value);
    public void SetFloat(string parameter, float value) => Set(parameter, value);
    public void SetTrigger(string parameter) => Set(parameter, 1);

    /// <summary>Starts a state immediately. An unknown name has no effect.</summary>
    /// <param name="state">Name of the state.</param>
    /// <param name="time">Start time, from 0 to 1.</param>
    public void Play(string state, float time = 0) => CrossFade(state, 0, time);

    /// <summary>Starts a state and blends from the previous one.</summary>
    public void CrossFade(string state, float seconds, float time = 0)
    {
        int index = Machine.FindState(state);
        if (index >= 0)
            Begin(index, time, seconds);
    }

    /// <summary>Adds an observer for the start and end of a state of this animator.</summary>
    public void Attach(string state, StateBehaviour behaviour) => (_behaviours ??= []).Add((Machine.FindState(state), behaviour));

    /// <summary>Advances the animation. No event is skipped, however many seconds it is.</summary>
    public void Advance(float seconds)
    {
        seconds *= Speed;
        if (!(seconds > 0))
            return;
        AdvanceFade(seconds);
        bool wasEnabled = IsEnabled;        // a handler may disable it
        for (int changes = 0; changes < MaxChangesAtOnce && seconds > 0 && Speed > 0 && IsEnabled == wasEnabled; changes++)
        {
            Follow();
            seconds = Run(seconds);
        }
        _model?.Invalidate();
    }

    /// <summary>Writes the current pose.</summary>
    public void Apply(Pose pose)
    {
        SetUp();
        pose.Reset();
        Machine[_state].Clip.Apply(pose, _time, Own);
        if (_fade <= 0)
            return;
        s_before.Reset();
        Machine[_fadingState].Clip.Apply(s_before, _fadingTime, Own);
        float done = 1 - (_fade / _fadeLength);
        pose.Mix(s_before, pose, done * done * (3 - (2 * done)));
    }

    internal void Drive(RigModel model) => _model = model;

    protected override void OnCreated() => SetUp();

    protected override void OnUpdate() => Advance(Clock.Delta);

    /// <summary>Changes the state if the parameters require it.</summary>
    private void Follow()
    {
        SetUp();
        if (!_mustChooseState)
            return;
        _mustChooseState = false;
        bool isBusy = !State.IsLoop && _time < 1;
        int next = Machine.Choose(_values, onlyTriggered: isBusy);
        if (next >= 0 && (next != _state || Machine.IsTriggered(next)))
            Begin(next, 0, Machine[next].Fade);
    }

    /// <summary>Advances the current state, at most to its end.</summary>
    /// <returns>Seconds that remain.</returns>
    private float Run(float seconds)
    {
        int current = _state;
        bool isLoop = State.IsLoop;
        AnimationClip clip = State.Clip;
        int speed = Machine.SpeedOf(current);
        float rate = (speed < 0 ? 1 : MathF.Max(0, _values[speed])) / clip.Length;
        float wanted = _time + (seconds * rate);
        float goal = isLoop ? wanted : MathF.Min(1, wanted);
        bool isEnding = !isLoop && goal >= 1 && _time < 1;

        while ((isLoop ? clip.EventCount > 0 : _nextEvent < clip.EventCount) && clip.TimeOf(_nextEvent) <= goal)
        {
            int index = _nextEvent++;
            _time = MathF.Max(_time, clip.TimeOf(index));
            float at = _time;
            Game.Current.Log.Raise(nameof(EventFired), EventFired, clip.TextOf(index));
            if (_state != current || _nextEvent != index + 1 || Speed <= 0 || !IsEnabled)
                return (wanted - at) / rate;            // a handler has changed the state
        }

        _mustChooseState |= isEnding;
        _time = goal;
        return isEnding ? (wanted - 1) / rate : 0;
    }

    private void Begin(int state, float time, float fade)
    {
        SetUp();
        (_fadingState, _fadingTime) = (_state, _time);
        _fade = _fadeLength = fade;
        int before = _state;
        (_state, _time) = (state, time);
        _nextEvent = State.Clip.FirstEventFrom(time);
        _model?.Invalidate();
        for (int i = 0; i < _behaviours?.Count; i++)
        {
            if (_behaviours[i].State == before)
                _behaviours[i].Behaviour.OnLeft(this);
        }
        for (int i = 0; i < _behaviours?.Count; i++)
        {
            if (_behaviours[i].State == state)
                _behaviours[i].Behaviour.OnEntered(this);
        }
    }

    private void AdvanceFade(float seconds)
    {
        if (_fade <= 0)
            return;
        _fade -= seconds;
        AnimationState fading = Machine[_fadingState];
        _fadingTime += seconds / fading.Clip.Length;
        if (!fading.IsLoop)
            _fadingTime = MathF.Min(1, _fadingTime);
    }

    private float Get(string parameter)
    {
        SetUp();
        int index = Machine.FindParameter(parameter);
        return index < 0 ? 0 : _values[index];
    }

    private void Set(string parameter, float value)
    {
        SetUp();
        int index = Machine.FindParameter(parameter);
        if (index < 0 || _values[index] == value)
            return;
        _values[index] = value;
        _mustChooseState = true;
    }

    /// <summary>Initialises the animator, which may be used before its own hooks have run.</summary>
    private void SetUp()
    {
        if (_isSetUp)
            return;
        _isSetUp = true;
        _values = new float[Machine.Parameters.Count];
        _state = Math.Max(0, Machine.Choose(_values, onlyTriggered: false));
    }
}
