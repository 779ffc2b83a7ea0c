using System.Buffers;

namespace Engine.Render;

/// <summary>A particle effect, such as a muzzle flash, explosion, fire, smoke or trail. It runs on game time, also while out of view.</summary>
/// <remarks>
/// It starts when its object is shown, unless it waits for <see cref="Play"/>. After a stop, existing particles live on to
/// their end.
/// </remarks>
public sealed class Particles : Visual
{
    private const int MaxCount = 2000;

    private readonly List<ParticleSource> _sources = [];
    private Particle[] _particles = [];     // from a pool, because the smoke of each rocket would otherwise grow its own array
    private int _count;
    private float _elapsed;
    private Vector3 _lastPosition;
    private bool _isWaiting;            // for the next frame, because the object may still have to be positioned

    public required IReadOnlyList<Emitter> Emitters { get; init; }

    /// <summary>Seconds of emission.</summary>
    public float Duration { get; set; } = 1;

    /// <summary>Repeats the emission until it is stopped.</summary>
    public bool IsLooping { get; init; }

    public bool PlaysWhenShown { get; set; } = true;

    /// <summary>Light at each start of the emission.</summary>
    public Flash? Flash { get; init; }

    /// <summary>Stain on the ground at each start of the emission.</summary>
    public Stain? Stain { get; init; }

    /// <summary>Destroys its object once it has stopped and all particles have ended.</summary>
    public bool DestroysObject { get; set; }

    /// <summary>True while it emits particles.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>True while it emits particles or has any left.</summary>
    public bool IsAlive => IsPlaying || _count > 0;

    /// <summary>Number of living particles.</summary>
    public int Count => _count;

    /// <summary>Longest possible lifetime of a particle in seconds, except for those of an <see cref="Emitter.Wake"/>.</summary>
    public float LongestLife
    {
        get
        {
            float longest = 0;
            foreach (Emitter emitter in Emitters)
                longest = MathF.Max(longest, emitter.Life.Max);
            return longest;
        }
    }

    /// <summary>Starts the emission from the beginning. Existing particles remain.</summary>
    public void Play()
    {
        if (_sources.Count == 0)
            return;                     // never created, because its object is being destroyed
        (IsPlaying, _isWaiting) = (true, false);
        _lastPosition = Transform.Position;
        Begin();
        EmitContinuously(0);
    }

    public void Stop() => IsPlaying = false;

    /// <summary>Removes all particles.</summary>
    public void Clear() => _count = 0;

    /// <summary>Emits one particle of each kind now, for example a spent shell per shot.</summary>
    public void Emit()
    {
        for (int i = 0; i < Emitters.Count; i++)
            Add(i, 1, Transform.Position);
    }

    public override void Draw(IDrawList list)
    {
        BeginIfWaiting();
        Vector3 position = Transform.RenderPosition;
        for (int i = 0; i < _count; i++)
        {
            ParticleSource source = _sources[_particles[i].Source];
            source.Draw(list, _particles[i], source.Emitter.StaysWithObject ? position : default);
        }
    }

    protected override void OnUpdate()
    {
        if (!IsAlive && !DestroysObject)        // most effects are waiting for their start
            return;
        BeginIfWaiting();
        float seconds = Clock.Delta;
        Age(seconds);
        if (IsPlaying)
        {
            _elapsed += seconds;
            EmitContinuously(seconds);
            if (_elapsed >= Duration)
                Finish();
        }
        _lastPosition = Transform.Position;
        if (DestroysObject && !IsAlive)
            Object.Destroy();
    }

    protected override void OnCreated()
    {
        foreach (Emitter emitter in Emitters)
            _sources.Add(new ParticleSource(emitter, -1));
        for (int i = 0; i < Emitters.Count; i++)
        {
            if (Emitters[i].Wake is not { } wake)
                continue;
            _sources[i] = new ParticleSource(Emitters[i], _sources.Count);
            _sources.Add(new ParticleSource(wake, -1));
        }
    }

    protected override void OnShown()
    {
        base.OnShown();
        IsPlaying = _isWaiting = PlaysWhenShown;
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        Stop();
        Clear();
    }

    protected override void OnRemoved()
    {
        Clear();
        MoveTo([]);
    }

    private void MoveTo(Particle[] room)
    {
        Array.Copy(_particles, room, _count);
        ArrayPool<Particle>.Shared.Return(_particles);
        _particles = room;
    }

    private void BeginIfWaiting()
    {
        if (IsPlaying && _isWaiting)
            Play();
    }

    private void Begin()
    {
        _elapsed = 0;
        foreach (ParticleSource source in _sources)
            (source.HasBurst, source.Due) = (false, 0);
        Visuals visuals = Game.Current.Visuals;
        if (Flash is not null)
            visuals.EffectLights.Add(Flash, Transform.Position, Transform.Scale.X, Clock.Now);
        if (Stain is not null)
            visuals.AddStain(Stain, Transform.Position, Transform.Scale.X);
    }

    private void Finish()
    {
        if (IsLooping)
            Begin();
        else
            Stop();
    }

    private void EmitContinuously(float seconds)
    {
        Vector3 position = Transform.Position;
        float way = Vector3.Distance(_lastPosition, position);
        for (int i = 0; i < Emitters.Count; i++)
        {
            (Emitter emitter, ParticleSource source) = (Emitters[i], _sources[i]);
            if (_elapsed < emitter.Delay)
                continue;
            if (!source.HasBurst)
            {
                source.HasBurst = true;
                Add(i, emitter.Burst, position);
            }
            source.Due += (emitter.Rate * seconds) + (emitter.RatePerUnit * way);
            int count = (int)source.Due;
            source.Due -= count;
            for (int n = 0; n < count; n++)         // spread over the movement since the last frame, so that a trail has no gaps
                Add(i, 1, Vector3.Lerp(_lastPosition, position, (n + 1f) / count));
        }
    }

    private void Add(int source, int count, Vector3 position)
    {
        if (_sources[source].Emitter.StaysWithObject)
            position = default;
        for (int i = 0; i < count && _count < MaxCount; i++)
        {
            if (_count == _particles.Length)
                MoveTo(ArrayPool<Particle>.Shared.Rent(_count + 1));
            _particles[_count++] = _sources[source].Make(Game.Current.Visuals.Random, source, position, Transform.Rotation, Transform.Scale.X);
        }
    }

    private void Age(float seconds)
    {
        float floor = Game.Current.Visuals.GroundHeight + 0.05f;
        int before = _count, kept = 0;
        for (int i = 0; i < before; i++)
        {
            _particles[i].Age += seconds;
            if (_particles[i].Age >= _particles[i].Life)
                continue;
            ParticleSource source = _sources[_particles[i].Source];
            source.Move(ref _particles[i], seconds, source.Emitter.StaysWithObject ? float.NegativeInfinity : floor);
            if (source.Wake >= 0)
                LeaveWake(i, source.Wake, seconds);
            _particles[kept++] = _particles[i];         // keeps the order, because smoke would flicker otherwise
        }
        // Particles that were emitted meanwhile follow after all others.
        Array.Copy(_particles, before, _particles, kept, _count - before);
        _count -= before - kept;
    }

    private void LeaveWake(int particle, int wake, float seconds)
    {
        _particles[particle].WakeDue += _sources[wake].Emitter.Rate * seconds;
        while (_particles[particle].WakeDue >= 1)
        {
            _particles[particle].WakeDue--;
            Add(wake, 1, _particles[particle].Position);
        }
    }
}
