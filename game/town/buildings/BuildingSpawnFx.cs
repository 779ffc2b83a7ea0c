/// <summary>Plays the landing and the removal of a building, with dust, sound and a camera shake.</summary>
public sealed class BuildingSpawnFx : Component
{
    /// <summary>States of the building's animation.</summary>
    public const string Spawn = "Spawn", Despawn = "Despawn";

    /// <summary>Events of the building's animation.</summary>
    public const string ParticlesOn = "particles-on", ParticlesOff = "particles-off", Landed = "landed", Raised = "raised";

    public required Animator _animator { get; init; }
    public required AnimatorEventsAdapter _animatorEvents { get; init; }

    /// <summary>Dust at the building's position.</summary>
    public required Template _particles { get; init; }

    public AudioEvent? _landSfx { get; init; }

    private Action? _landed, _raised;

    /// <summary>Plays the removal of the building.</summary>
    /// <param name="callback">Called when the building is no longer visible.</param>
    public void Raise(Action callback)
    {
        _raised = callback;
        _animator.Play(Despawn);
        Shake(1.5f, 0.15f);
    }

    /// <summary>Plays the landing of the building.</summary>
    /// <param name="callback">Called when it touches the ground.</param>
    public void Land(Action callback)
    {
        _landed = callback;
        _animator.Play(Spawn);
    }

    protected override void OnCreated() => _animatorEvents.EventFired += HandleEvent;

    private static void Shake(float duration, float magnitude) => Camera.Main?.Object.Get<CameraShake>()?.Shake(duration, magnitude);

    private void HandleEvent(string key)
    {
        switch (key)
        {
            case ParticlesOn or ParticlesOff:
                Particles dust = _particles.Instantiate(Transform.Position, Quaternion.Identity).Get<Particles>()!;
                dust.DestroysObject = true;
                dust.Play();
                break;
            case Landed:
                _landed?.Invoke();
                Shake(0.2f, 1);
                _landSfx?.Play();
                break;
            case Raised:
                _raised?.Invoke();
                break;
            default:
                throw new NotImplementedException($"{Path}: the animation event {key}");
        }
    }
}
