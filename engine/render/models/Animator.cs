namespace Engine.Render.Models;

/// <summary>Plays the movements of one model: which one, how far, and what it calls out. Disabled, it stands still.</summary>
/// <remarks>It needs no model to be seen: without a window all events come at their time, and nothing is posed.</remarks>
public sealed class Animator : Component, IPoser
{
    private const int MaxChangesAtOnce = 16;

    private static readonly Pose s_before = new();

    private float[] _values = [];
    private List<(int State, StateBehaviour Behaviour)>? _behaviours;
    private RigModel? _model;

    private int _state;
    private float _time;                // in lengths of the clip; a loop counts on
    private int _nextEvent;
    private bool _hasNews;              // a parameter has changed, or what ran once is over
    private bool _isSetUp;

    private int _fadingState;           // what it did before
    private float _fadingTime;
    private float _fade;                // seconds that are left of the change
    private float _fadeLength;

    public required StateMachine Machine { get; init; }

    /// <summary>From 0 up. At 0 nothing happens: a trigger waits.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>The copy's own number from 0 to 1: no two move quite alike.</summary>
    public float Own { get; set; } = 0.5f;

    /// <summary>A clip calls something out.</summary>
    public event Action<string>? EventFired;

    public AnimationState State => Machine[_state];

    /// <summary>How far the state is, in lengths of its clip. A loop counts on.</summary>
    public float StateTime => _time;

    public bool GetBool(string parameter) => Get(parameter) != 0;
    public int GetInt(string parameter) => (int)Get(parameter);
    public float GetFloat(string parameter) => Get(parameter);

    public void SetBool(string parameter, bool value) => Set(parameter, value ? 1 : 0);
    public void SetInt(string parameter, int value) => Set(parameter, value);
    public void SetFloat(string parameter, float value) => Set(parameter, value);
    public void SetTrigger(string parameter) => Set(parameter, 1);
    public void ResetTrigger(string parameter) => Set(parameter, 0);

    /// <summary>Begins a state at once. An unknown name changes nothing.</summary>
    /// <param name="state">Its name.</param>
    /// <param name="time">Where in it, from 0 to 1.</param>
    public void Play(string state, float time = 0) => CrossFade(state, 0, time);

    /// <summary>Begins a state while the movement before it fades out.</summary>
    public void CrossFade(string state, float seconds, float time = 0)
    {
        int index = Machine.FindState(state);
        if (index >= 0)
            Begin(index, time, seconds);
    }

    /// <summary>Tells something of each time that a state begins and ends on this copy.</summary>
    public void Attach(string state, StateBehaviour behaviour) => (_behaviours ??= []).Add((Machine.FindState(state), behaviour));

    /// <summary>Goes on by so many seconds at its speed. However many they are, no event is left out.</summary>
    public void Advance(float seconds)
    {
        seconds *= Speed;
        if (!(seconds > 0))
            return;
        AdvanceFade(seconds);
        bool wasEnabled = IsEnabled;        // a listener may switch it off on the way
        for (int changes = 0; changes < MaxChangesAtOnce && seconds > 0 && Speed > 0 && IsEnabled == wasEnabled; changes++)
        {
            Follow();
            seconds = Run(seconds);
        }
        _model?.Invalidate();
    }

    /// <summary>Poses the parts as they are now.</summary>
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

    /// <summary>Changes the state when the parameters ask for it.</summary>
    private void Follow()
    {
        SetUp();
        if (!_hasNews)
            return;
        _hasNews = false;
        bool isBusy = !State.IsLoop && _time < 1;
        int next = Machine.Choose(_values, onlyTriggered: isBusy);
        if (next >= 0 && (next != _state || Machine.IsTriggered(next)))
            Begin(next, 0, Machine[next].Fade);
    }

    /// <summary>Moves within the state, up to its end at most.</summary>
    /// <returns>The seconds that are left.</returns>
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
            int heard = _nextEvent++;
            _time = MathF.Max(_time, clip.TimeOf(heard));
            float at = _time;
            Game.Current.Log.Raise(nameof(EventFired), EventFired, clip.TextOf(heard));
            if (_state != current || _nextEvent != heard + 1 || Speed <= 0 || !IsEnabled)
                return (wanted - at) / rate;            // a listener has changed what it does
        }

        _hasNews |= isEnding;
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
        _hasNews = true;
    }

    /// <summary>It may be spoken to before its own hooks have run.</summary>
    private void SetUp()
    {
        if (_isSetUp)
            return;
        _isSetUp = true;
        _values = new float[Machine.Parameters.Count];
        _state = Math.Max(0, Machine.Choose(_values, onlyTriggered: false));
    }
}
